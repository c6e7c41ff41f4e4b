/*
 * Spoils one spot of a sound figure text in each case and checks the reader's message.
 * Dummy.FaultsWith swaps the text and returns the faults, which begin with the path of names down
 * to the faulty entry.
 */
namespace Lumaren.Engine.Tests;

public class ReaderTests
{
    [Theory]
    [InlineData("\"on\": \"arm\"", "\"on\": \"leg\"", "skeleton/bones/flag: needs the name of a bone above it: \"on\"")]
    [InlineData("\"shin\", \"foot\"]", "\"foot\"]", "skeleton/legs: a leg needs three bones: [\"upper leg\", \"lower leg\", \"foot\"]")]
    [InlineData("\"tall\": {", "\"tall\": { \"like\": \"small\",", "skins/tall/like: there is no \"small\"")]
    [InlineData("\"tall\": {", "\"tall\": { \"like\": \"tall\",", "skins/tall/like: \"tall\" is like itself")]
    [InlineData("\"pole\": \"long-pole\"", "\"hat\": \"cap\"", "skins/tall/parts/hat: there is no slot \"hat\"")]
    [InlineData("\"arm.angle\"", "\"tail.angle\"", "animations/scout/wave/keys/tail.angle: there is no bone \"tail\"")]
    [InlineData("\"arm.angle\"", "\"arm.colour\"", "animations/scout/wave/keys/arm.colour: \"colour\" is none of angle, x, y, size, wide, tall, skew")]
    [InlineData("[0.5, 10]", "[0, 10]", "animations/scout/wave/keys/arm.angle: the key at 0 s is out of order")]
    [InlineData("[0.5, 10]", "[0.5, 10, \"jumpy\"]", "animations/scout/wave/keys/arm.angle: \"jumpy\" is none of smooth, linear, hold, in, out, over")]
    [InlineData("\"length\": 1,", "", "animations/scout/wave: needs a \"length\" in seconds")]
    [InlineData("\"length\": 1,", "\"length\": 1, \"speed\": 2,", "animations/scout/wave/speed: unknown name")]
    public void Faults_are_told_where_they_are(string old, string other, string fault)
    {
        var faults = Dummy.FaultsWith(old, other);
        // One mistake must make one fault only, without others that follow from it.
        Assert.Single(faults);
        // Only the start is compared, so a message may go on after it. The second key at 0 shows
        // that equal times are out of order too.
        Assert.StartsWith(fault, faults[0]);
    }
}
