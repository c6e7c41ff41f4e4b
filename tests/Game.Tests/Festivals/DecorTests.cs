/*
 * Checks which places wear a decoration once the server has named one. Tell puts an answer into
 * the server double and lets DownloadDecor fetch it; a DecorEvent placed before or after that
 * shows in isCheck whether it was decorated. The clock is synced to s_now in the constructor, so
 * the dates in the cases are measured against noon of 25 November 2030.
 */
using Lumaren.Game.Tests.StartUp;

namespace Lumaren.Game.Tests.Festivals;

public sealed class DecorTests : IDisposable
{
    private static readonly DateTime s_now = new(2030, 11, 25, 12, 0, 0, DateTimeKind.Utc);

    private readonly HeadlessGame _game = HeadlessGame.Start();
    private readonly ServerDouble _server = new();

    public DecorTests()
    {
        TimeUtils.SyncServerTime(s_now);
        Connection.Server = _server;
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// An end two seconds after s_now is still open after the 0.1 seconds that Tell runs, but an
    /// end equal to s_now is over. An empty start counts as begun, while an end that is no date,
    /// such as "soon", leaves the place bare.
    /// </summary>
    [Theory]
    [InlineData("11/23/2030 00:00:00", "11/29/2030 23:59:59", 1, true)]
    [InlineData("", "11/29/2030 23:59:59", 1, true)]
    [InlineData("", "11/25/2030 12:00:02", 1, true)]
    [InlineData("", "11/25/2030 12:00:00", 1, false)]
    [InlineData("11/26/2030 00:00:00", "11/29/2030 23:59:59", 1, false)]
    [InlineData("11/23/2030 00:00:00", "soon", 1, false)]
    [InlineData("11/23/2030 00:00:00", "11/29/2030 23:59:59", 2, false)]
    public void What_the_server_names_is_decorated_on_its_days(string start, string end, int remote, bool isDecorated)
    {
        Tell($$"""{ "IDRemote": "{{remote}}", "IDDecorUI": "1", "IDRemoteWeather": 1, "TimeStartUI": "{{start}}", "TimeEndUI": "{{end}}", "TimeStartWeather": "{{start}}", "TimeEndWeather": "{{end}}" }""");
        foreach (var name in (string[])["objShop", DecorEvent.Weather])
        {
            var (place, other) = (new DecorEvent(name), new Box("Brother"));
            World.Place(new ScreenCanvas("Screen") { new Box("Place") { place, other } });
            // The decoration goes in front of the brother, which moves from place 0 to place 1.
            Assert.Equal((isDecorated, isDecorated ? 1 : 0), (place.isCheck, other.Place));
            // Asking again must not add a second decoration, so a decorated place still has two
            // children: the decoration and the brother.
            place.SetDecorEvent();
            Assert.Equal(isDecorated ? 2 : 1, place.Object.Children.Count);
        }
        Assert.False(Decorate("objNowhere").isCheck);
    }

    [Fact]
    public void The_village_is_decorated_however_late_the_server_answers()
    {
        World.Place(new SceneObject("Village") { new DecorateController() });
        var places = DecorateController.Instance!.Object.FindAll<DecorEvent>().ToList();
        Assert.DoesNotContain(places, static place => place.isCheck);
        Tell("""{ "IDRemote": 1, "IDDecorUI": 2, "IDRemoteWeather": 1, "TimeEndUI": "11/29/2030 23:59:59", "TimeEndWeather": "11/29/2030 23:59:59" }""");
        // The checks before and after this one would also pass on an empty list, so the village
        // must be shown to have places.
        Assert.NotEmpty(places);
        Assert.All(places, static place => Assert.True(place.isCheck));
    }

    /// <summary>
    /// The end dates of the first two answers lie ahead, so it is not the date that keeps the place
    /// bare.
    /// </summary>
    [Theory]
    [InlineData("""{ "IDRemote": 1, "IDDecorUI": 1, "FlagDownload": "new", "TimeEndUI": "11/29/2030 23:59:59" }""")]
    [InlineData("""{ "IDRemote": 1, "IDDecorUI": 77, "TimeEndUI": "11/29/2030 23:59:59" }""")]
    [InlineData("<html>")]
    [InlineData(null)]
    public void Without_a_whole_answer_nothing_is_decorated(string? answer)
    {
        Tell(answer);
        Assert.False(Decorate("objShop").isCheck);
    }

    private static DecorEvent Decorate(string name)
    {
        var place = new DecorEvent(name);
        World.Place(new ScreenCanvas("Screen") { new Box("Place") { place } });
        return place;
    }

    private void Tell(string? answer)
    {
        _server.Files[DownloadHandle.Url_FileConfigDecoUi] = answer is null ? ServerDouble.Nothing : ServerDouble.Text(answer);
        World.Place(new SceneObject("Decoration") { new DownloadDecor() });
        _game.Run(seconds: 0.1);
    }
}
