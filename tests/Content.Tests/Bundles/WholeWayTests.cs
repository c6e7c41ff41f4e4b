/*
 * Follows new drawings from an SVG to the screen, with a real server and a game without a window.
 * Pack draws a square for each bundle and zips it into the folder that the server hands out; the
 * game then downloads the bundles and is asked for their pictures. The server starts before the
 * test and stops after it. Connection.Server, the progress and the loaded pictures are reached
 * through static members, so the game must be started and connected before its downloads open.
 */
using Lumaren.Game;
using Lumaren.Server;

namespace Lumaren.Content.Tests.Bundles;

/// <summary>Newer art on its whole way: drawn, packed, handed out by a server, fetched by a game and seen there.</summary>
public sealed class WholeWayTests : IAsyncLifetime
{
    /// <summary>By their size the new drawings are known.</summary>
    private const int Size = 6;

    /// <summary>
    /// The server's clock and the game's date both stand still here, so they agree on the day.
    /// </summary>
    private static readonly DateTimeOffset s_day = new(2030, 11, 25, 15, 0, 0, TimeSpan.Zero);

    private readonly string _folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
    private GameServer _server = null!;

    /// <summary>
    /// The server starts before anything is packed, so it has to find bundles that appear later.
    /// </summary>
    public async Task InitializeAsync() => _server = await GameServer.Start(new() { Bundles = Path.Combine(_folder, "bundles"), Time = new Clock() });

    public async Task DisposeAsync()
    {
        // The server goes first, as it may still hold files in the folder open.
        await _server.DisposeAsync();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void Every_kind_of_art_reaches_the_game()
    {
        (string Bundle, string Sheet, string Picture)[] news =
        [
            ("hos4", "pictures/hospitals", "hospital-4"),
            ("fashion", "pictures/outfits", "home-hair"),
            ("fashionweek11", "pictures/fashion-week", "tier"),
            ("seasonpass11", "pictures/season-11", "banner-11"),
            ("decorui1", "rooms/decorui1", "objShop"),
        ];
        // Whoever packs them in the repository has the game's code beside them.
        var code = Directory.CreateDirectory(Path.Combine(_folder, "src")).FullName;
        File.WriteAllText(Path.Combine(code, "AudioType.cs"), "enum AudioType\n{\n    Bell,\n}");
        // No bundle here holds this picture or the sound above. A content build reports such
        // names, but packing must not: Pack expects no errors.
        File.WriteAllText(Path.Combine(code, "Map.cs"), "Pictures.Get(\"hospitals/hospital-1\")");
        foreach (var (bundle, sheet, picture) in news)
        {
            Pack(bundle, sheet, picture);
        }

        using var game = HeadlessGame.Start(date: static () => s_day);
        // Must come before OpenDownloads, or the game would not ask this server.
        Connection.Server = new PromptServer(_server.Address);
        // The player is in hospital 3, one before the hospital that the first bundle draws.
        var progress = DataManager.Instance.GetDataWorldmap(1);
        (progress.Level, progress.HospitalUnlocked, GameSetting.IDHospital) = (140, 3, 3);
        GameStart.OpenDownloads();
        game.Run(seconds: 12);

        foreach (var (bundle, sheet, picture) in news)
        {
            // Picture sheets lose their folder, as in "hospitals/hospital-4"; rooms keep it, as in
            // "rooms/decorui1/objShop".
            var name = sheet.Replace("pictures/", "", StringComparison.Ordinal) + "/" + picture;
            // A width of 6 to 8 passes, which leaves room for a small margin around the square.
            Assert.True(Pictures.Get(name).Bounds.Width is >= Size and <= Size + 2, $"{bundle} has not come.");
        }
        Assert.True(SeasonPassManager.ShowSeasonPass);
        var place = new DecorEvent("objShop");
        World.Place(new ScreenCanvas("Screen") { new Box("Place") { place } });
        Assert.True(place.isCheck);
    }

    /// <summary>Draws a small square and packs it.</summary>
    private void Pack(string bundle, string sheet, string picture)
    {
        var drawn = Path.Combine(_folder, bundle, sheet + ".svg");
        Directory.CreateDirectory(Path.GetDirectoryName(drawn)!);
        var square = $"<g id=\"{picture}\" data-picture=\"\"><path d=\"M0 0H{Size}V{Size}H0Z\"/></g>";
        // In a room, pictures must stand in the group "furniture"; in other sheets they stand at
        // the top.
        File.WriteAllText(drawn, Workshop.Svg(sheet.StartsWith("rooms/", StringComparison.Ordinal) ? $"<g id=\"furniture\">{square}</g>" : square));
        Assert.Empty(Bundle.Pack(Path.Combine(_folder, bundle), Path.Combine(_folder, "bundles", bundle + ".zip")));
    }

    /// <summary>
    /// Only the time of day stands still; timers of a TimeProvider run on.
    /// </summary>
    private sealed class Clock : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => s_day;
    }

    /// <summary>The real server, whose answers are there before the frame ends.</summary>
    private sealed class PromptServer(Uri address) : IServer
    {
        private readonly WebServer _server = new(Task.FromResult(address));

        public string Name => "";

        public Task<byte[]> Get(string file, CancellationToken stop) => Now(_server.Get(file, stop));

        public Task<byte[]> Get(string file, Action<float> progress, CancellationToken stop) => Now(_server.Get(file, progress, stop));

        public Task<ServerAnswer> Post(string path, string form, IReadOnlyDictionary<string, string> headers, CancellationToken stop) =>
            Now(_server.Post(path, form, headers, stop));

        private static Task<T> Now<T>(Task<T> answer)
        {
            // WaitAny blocks until the answer is there but does not throw if it failed, as Wait
            // would. The failure stays in the task, and the game meets it there.
            Task.WaitAny(answer);
            return answer;
        }
    }
}
