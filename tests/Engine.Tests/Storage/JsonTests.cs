/*
 * Checks that Json maps texts to fields and back, and that a text it refuses reaches the caller as
 * a JsonException, whether its syntax or its content is at fault. Bed gives its fields starting
 * values, which show what a text left alone.
 */
using System.Text.Json;

namespace Lumaren.Engine.Tests;

public sealed class JsonTests
{
    [Fact]
    public void Keys_are_fields_by_name_and_what_is_missing_keeps_its_default()
    {
        var bed = Json.Read<Bed>("""{ "Speed": 1.5, "Unknown": [1, { "a": 2 }], "Prices": { "zinc": 3, "apple": 1, "milk": 2 } }""");
        Assert.Equal((1.5f, 4, "bed"), (bed.Speed, bed.Places, bed.Name));
        Assert.Equal(["zinc", "apple", "milk"], bed.Prices.Keys);
        Assert.Equal("""{"Speed":1.5,"Places":4,"Name":"bed","Prices":{"zinc":3,"apple":1,"milk":2}}""", Json.Write(bed));
    }

    /// <summary>
    /// ThrowsAny also accepts types derived from JsonException, which System.Text.Json throws for
    /// broken syntax; Throws would demand the exact type.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("""{ "Speed": """)]
    [InlineData("""{ "Speed": "fast" }""")]
    public void A_text_that_does_not_fit_is_refused(string text) => Assert.ThrowsAny<JsonException>(() => Json.Read<Bed>(text));

    /// <summary>
    /// The second Name lies inside Bed, which the callback does not read, so Parse itself has to
    /// notice it. 1e99 is valid JSON and does not fit only once it is to become an int.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("<html>")]
    [InlineData("5")]
    [InlineData("[1]")]
    [InlineData("{}")]
    [InlineData("""{ "Places": null }""")]
    [InlineData("""{ "Places": "many" }""")]
    [InlineData("""{ "Places": 1e99 }""")]
    [InlineData("""{ "Places": 4, "Places": 5 }""")]
    [InlineData("""{ "Places": 4, "Bed": { "Name": "a", "Name": "b" } }""")]
    public void A_text_of_another_shape_is_refused_wherever_that_is_noticed(string text) =>
        Assert.ThrowsAny<JsonException>(() => Json.Parse(text, static all => (int)all["Places"]!));

    private sealed class Bed
    {
        public float Speed = 1;
        public int Places = 4;
        public string Name = "bed";
        public Dictionary<string, int> Prices = [];
    }
}
