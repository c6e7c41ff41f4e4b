/*
 * Checks how newer art is announced, fetched from up to three addresses, stored on disk and
 * opened, and what the game does when any of that fails. Announce writes the state and addresses
 * into the table row of the fourth hospital, a ServerDouble answers and records what it was asked,
 * and Fetch or the chooser starts the download. Which art is in use shows in the width of one
 * picture: 7 or 9 for the made bundles, more for the game's own. Row, Connection.Server and the
 * opened bundles are shared state, so the setup has to come before the download starts.
 */
using Lumaren.Game.Tests.Map;
using Lumaren.Game.Tests.StartUp;

namespace Lumaren.Game.Tests.Downloads;

public sealed class BundleTests : IDisposable
{
    private const string Picture = "hospitals/hospital-4";
    private const int New = 7;
    private const int Newer = 9;

    private readonly PreferenceStore _progress = new();
    private readonly ServerDouble _server = new();
    private MapFixture _map;

    public BundleTests()
    {
        // The player stands in the third hospital, and the fourth, whose art is fetched, is the
        // next one.
        _map = new(level: 170, progress: _progress, isRevealed: true, hospital: 3);
        Connection.Server = _server;
        MapFixture.Progress.HospitalUnlocked = 4;
        // The tests tell the art apart by width alone, which only works while the game's own
        // picture is wider than both made ones.
        Assert.True(WidthOfArt > Newer);
    }

    private static float WidthOfArt => Pictures.Get(Picture).Bounds.Width;

    /// <summary>
    /// The index counts from zero, so 3 is the fourth hospital. This is the table's own row, and
    /// changes to it reach the game.
    /// </summary>
    private static HospitalItemData Row => GameConfigManager.Instance.tableHospitals[1][3];

    private static MapNavigationController Chooser => MapNavigationController.Instance!;

    public void Dispose() => _map.Dispose();

    [Fact]
    public void A_hospital_with_newer_art_is_fetched_in_the_chooser_and_then_opens()
    {
        // Only the second address has a file. The first fails, the second answers, and the third
        // must not be asked any more.
        Announce("1", "/one", "/two", "/three");
        _server.Files["/two"] = Task.FromResult(MadeBundle.Of(Picture, New));
        OpenChooser();
        // While newer art is announced and missing, the hospital can be downloaded but not chosen.
        Assert.Null(Chooser.lstHos[3].btnSelect);

        _map.Game.Tap("MapNavigation/Download");
        _map.Game.Run(seconds: 0.5);
        Assert.Equal(["/one", "/two"], _server.Asked);
        // The announced state is stored after success. Comparing the two later tells whether the
        // art is up to date.
        Assert.Equal((New, "1", false), (WidthOfArt, Preferences.GetText("DownloadBundleHos4"), Chooser.objLock.Active));
        Chooser.lstHos[3].OnClickBtnSelect();
        _map.Game.Run(MapFixture.Curtain);
        Assert.Equal("MapHos4", _map.Game.World.Scenes.Shown);
    }

    [Fact]
    public void After_the_last_address_has_failed_the_chooser_can_be_used_again()
    {
        Announce("1", "/one", "/two", "/three");
        OpenChooser();
        // The second round shows that the failure has released the lock and that the button begins
        // again at the first address: 3 requests, then 6.
        for (var time = 1; time <= 2; time++)
        {
            _map.Game.Tap("MapNavigation/Download");
            _map.Game.Run(seconds: 0.5);
            Assert.Equal(3 * time, _server.Asked.Count);
            // Nothing may be stored after a failure, or the missing art would count as present.
            Assert.False(Chooser.objLock.Active || Preferences.Has("DownloadBundleHos4"));
        }
    }

    [Fact]
    public void A_hospital_whose_art_lies_nowhere_leaves_the_chooser_open()
    {
        // All three addresses are empty, so no request can end the download. The lock has to go
        // all the same.
        Announce("1", "");
        OpenChooser();
        _map.Game.Tap("MapNavigation/Download");
        _map.Game.Run(seconds: 0.5);
        Assert.False(Chooser.objLock.Active);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, false)]
    [InlineData(1, true)]
    public void Whoever_needs_the_next_hospital_is_led_to_where_he_can_fetch_it(int hasBeenThere, bool comesAtOnce)
    {
        DataManager.Instance.GetDataHospital(4).HospitalGift = 1;
        DataManager.Instance.GetDataHospital(4).OpenMap = hasBeenThere;
        Announce("1", "/one");
        GameSetting.isCheckAutoShowPopup = false;
        var art = Task.FromResult(MadeBundle.Of(Picture, New));
        // With the file there before the map loads, the download that the map starts succeeds
        // without a tap. Otherwise that one fails, and the player has to ask for it in the
        // chooser.
        if (comesAtOnce)
        {
            _server.Files["/one"] = art;
        }
        _map.Game.World.Scenes.Load("MapHos3");
        _map.Game.Run(seconds: 3);
        if (!comesAtOnce)
        {
            _server.Files["/one"] = art;
            _map.Game.Tap("MapNavigation/Download");
            _map.Game.Run(seconds: 0.5);
        }
        Assert.NotNull(Chooser.lstHos[3].btnSelect);
    }

    [Fact]
    public void What_has_failed_does_not_keep_others_waiting()
    {
        _server.Files["/good"] = Task.FromResult(MadeBundle.Of(Picture, New));
        var queue = DownloadBundleFashionWeek.Instance;
        queue.Queue(new(1, "fashionweek1", "1", "a", "/bad"));
        _map.Game.Run(seconds: 0.1);
        queue.Queue(new(2, "fashionweek2", "1", "b", "/good"));
        _map.Game.Run(seconds: 0.1);
        Assert.Equal(("", "1", New), (Preferences.GetText("a"), Preferences.GetText("b"), WidthOfArt));
        // The failed item goes behind the waiting one and is tried again after it: bad, good, bad.
        Assert.Equal(["/bad", "/good", "/bad"], _server.Asked);
    }

    [Fact]
    public void A_download_that_has_lost_its_connection_goes_on_when_that_is_back()
    {
        Announce("1", "/one");
        // This answer never comes, so only the time limit can end the request.
        _server.Files["/one"] = ServerDouble.Silence;
        DownloadBundleHospital.Instance.Fetch(Row);
        Connection.IsThere = false;
        _map.Game.Run(Row.TimeOut + 1);
        // One second past the limit the item is given up. If it stayed here, the later tap could
        // not start a new download.
        Assert.Null(DownloadBundleHospital.Instance.itemDownloading);

        _server.Files["/one"] = Task.FromResult(MadeBundle.Of(Picture, New));
        OpenChooser();
        Connection.IsThere = true;
        _map.Game.Tap("MapNavigation/Download");
        _map.Game.Run(seconds: 0.5);
        Assert.Equal(New, WidthOfArt);
    }

    [Theory]
    [InlineData("", "MapHos4")]
    [InlineData("1", "MapHos3")]
    public void Whoever_lacks_newer_art_of_his_hospital_begins_in_the_one_before(string state, string map)
    {
        // With an empty state nothing newer is announced and the player begins in hospital 4. With
        // "1" its art is missing and he is sent to hospital 3.
        Announce(state, "/one");
        (GameSetting.ModeGameplay, GameSetting.IDHospital) = (PlayKind.Level, 4);
        UIController.Instance.ClearAllPopWindows();
        _map.Game.World.Scenes.Load(SceneName.SCENE_MAINMENU);
        World.Place(Templates.Make("Prefabs/UI/Map/UIStart")!, UIController.Instance.Object);
        _map.Game.Run(seconds: 4);
        Assert.Equal(map, _map.Game.World.Scenes.Shown);
    }

    [Fact]
    public void Outfits_are_tried_again_after_pauses_that_grow_at_one_address_after_the_other()
    {
        var table = GameConfigManager.Instance.tableFashions;
        (table.flagDownload, table.Link1And, table.Link2And) = ("1", "/one", "/two");
        var moments = new List<double>();
        DownloadBundleFashion.Instance.CanDownLoadFashion();
        // Steps of one second, so that each request can be given the second in which it was made.
        for (var second = 0; second < 80; second++)
        {
            var before = _server.Asked.Count;
            _map.Game.Run(seconds: 1);
            // Each map looks for them, and must not shorten the pause.
            DownloadBundleFashion.Instance.CanDownLoadFashion();
            moments.AddRange(Enumerable.Repeat((double)second, _server.Asked.Count - before));
        }
        Assert.Equal(["/one", "/two", "/one", "/two", "/one"], _server.Asked);
        // Takes three moments in a row and wants the second pause longer than the first. Requests
        // at 0, 5 and 15 would pass with 10 over 5; at 0, 5 and 10 they would fail.
        Assert.All(moments.Zip(moments.Skip(1)).Zip(moments.Skip(2)), static three => Assert.True(three.Second - three.First.Second > three.First.Second - three.First.First));
    }

    /// <summary>
    /// Nearly all are built with the width Newer, so one that was wrongly accepted would show as 9.
    /// The text is the message if files have changed.
    /// </summary>
    public static TheoryData<string, byte[]> Damaged => new()
    {
        { "cut off", MadeBundle.Of(Picture, Newer)[..^40] },
        { "writes elsewhere", MadeBundle.Of(Picture, Newer, more: "../../../evil") },
        { "reads elsewhere", MadeBundle.Of(Picture, Newer, page: "../a.page") },
        { "lacks what it names", MadeBundle.Of(Picture, Newer, page: "b.page") },
        { "is far too large once it is unpacked", MadeBundle.Swollen(MadeBundle.Of(Picture, Newer)) },
        { "has a page without pixels", MadeBundle.Of(Picture, Newer, side: 0) },
        { "has a page that no graphics card takes", MadeBundle.Of(Picture, Newer, side: 60000) },
        { "is something else", "<html>"u8.ToArray() },
    };

    [Theory]
    [MemberData(nameof(Damaged))]
    public void What_is_wrong_with_a_bundle_changes_nothing(string fault, byte[] bundle)
    {
        Fetch("1", MadeBundle.Of(Picture, New));
        // Good art is in place first, so the test can see that a bad bundle neither replaces it
        // nor leaves files behind.
        var before = Files();
        Fetch("2", bundle);
        Assert.Equal((New, "1"), (WidthOfArt, Preferences.GetText("DownloadBundleHos4")));
        Assert.True(before.SequenceEqual(Files()), fault);

        // A later good bundle still gets through, so the refused one has not blocked the way.
        Fetch("3", MadeBundle.Of(Picture, Newer));
        Assert.Equal(Newer, WidthOfArt);
    }

    [Fact]
    public void Bundles_stay_until_they_are_damaged_or_there_is_a_newer_game()
    {
        Fetch("1", MadeBundle.Of(Picture, New));
        Fetch("2", MadeBundle.Of(Picture, Newer));
        var folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
        // Moved out of the game's folder before the map is disposed, so that the bundles outlive
        // it and the next starts find them.
        Directory.Move(Path.Combine(GameFolders.Data, "Bundles"), Path.Combine(folder, "Bundles"));
        _map.Dispose();

        var own = Path.Combine(folder, "Bundles", GameVersion.Text);
        using (HeadlessGame.Start(folder: folder))
        {
            // A single folder is left: the newer bundle has replaced the older one on disk as
            // well.
            Assert.Equal((Newer, 1), (WidthOfArt, Directory.GetDirectories(own).Length));
            var index = Directory.GetFiles(own, ContentIndex.FileName, SearchOption.AllDirectories).Single();
            // The first 8 bytes stay as they were and what follows is nonsense, so the file still
            // begins like an index and fails only while it is read.
            File.WriteAllBytes(index, [.. File.ReadAllBytes(index)[..8], 0xFF, 0xFF, 0xFF, 0xFF, 0xFF, 0xFF]);
        }
        using (HeadlessGame.Start(folder: folder))
        {
            // The damaged bundle is passed over and the game starts with its own art.
            Assert.True(WidthOfArt > Newer);
            // Under another version's name the bundles count as those of an older game, and the
            // next start has to remove them.
            Directory.Move(own, Path.Combine(folder, "Bundles", "0.0.1"));
        }
        using (HeadlessGame.Start(folder: folder))
        {
            Assert.True(WidthOfArt > Newer);
            Assert.Empty(Directory.GetDirectories(Path.Combine(folder, "Bundles")));
        }
        Directory.Delete(folder, recursive: true);
        // Dispose ends whatever this field holds, and the first map is already gone.
        _map = new();
    }

    [Fact]
    public void Art_of_another_server_is_seen_only_there_also_after_signing_out()
    {
        Fetch("1", MadeBundle.Of(Picture, Newer));
        _server.Name = "school:8080";
        // Opens the bundles again for the server now named. The art of the first one must not show
        // here.
        ArtBundles.OpenAll();
        Assert.True(WidthOfArt > Newer);
        Fetch("2", MadeBundle.Of(Picture, New));
        // Signing out clears stored keys. The loop then checks that the art and the notes about it
        // have survived for both servers.
        DataSyncUtils.DeleteAllKeyWithIgnore();
        foreach (var (name, state, width) in new[] { ("", "1", Newer), ("school:8080", "2", New) })
        {
            (_server.Name, Row.flagDownload) = (name, state);
            ArtBundles.OpenAll();
            Assert.Equal((width, true), (WidthOfArt, DownloadBundleHospital.IsCurrent(Row)));
        }
    }

    /// <summary>A power cut may leave files that are missing, empty or cut off.</summary>
    [Theory]
    [InlineData(null)]
    [InlineData(0)]
    [InlineData(20)]
    public void Art_that_has_lost_its_files_is_fetched_again(int? left)
    {
        Fetch("1", MadeBundle.Of(Picture, New));
        var page = Directory.GetFiles(GameFolders.Data, "a.page", SearchOption.AllDirectories).Single();
        // Null removes the file, 0 leaves it empty, and 20 keeps its first 20 bytes.
        if (left is { } length)
        {
            File.WriteAllBytes(page, File.ReadAllBytes(page)[..length]);
        }
        else
        {
            File.Delete(page);
        }
        ArtBundles.OpenAll();
        Assert.True(WidthOfArt > Newer);
        // The stored state still matches the announced one, so this answer has to come from the
        // files. Otherwise the art would never be fetched again.
        Assert.False(DownloadBundleHospital.IsCurrent(Row));

        Fetch("1", MadeBundle.Of(Picture, New));
        Assert.Equal((New, true), (WidthOfArt, DownloadBundleHospital.IsCurrent(Row)));
    }

    /// <summary>
    /// Needs at least one address. Those left out become empty, which also clears what an earlier
    /// call has set. The time limit is 20 seconds.
    /// </summary>
    private static void Announce(string state, params string[] links)
    {
        (Row.flagDownload, Row.TimeOut) = (state, 20);
        (Row.Link1And, Row.Link2And, Row.Link3And) = (links[0], links.ElementAtOrDefault(1) ?? "", links.ElementAtOrDefault(2) ?? "");
    }

    /// <summary>
    /// Sorted, because the order in which a folder lists its files is not fixed. Only the paths are
    /// compared, not the contents.
    /// </summary>
    private static string[] Files() => [.. Directory.GetFiles(GameFolders.Data, "*", SearchOption.AllDirectories).Order()];

    /// <summary>
    /// The address is made from the state, so each announced state has a bundle of its own. The
    /// answer is already complete, and a moment of game time is enough to unpack it.
    /// </summary>
    private void Fetch(string state, byte[] bundle)
    {
        Announce(state, "/" + state);
        _server.Files["/" + state] = Task.FromResult(bundle);
        DownloadBundleHospital.Instance.Fetch(Row);
        _map.Game.Run(seconds: 0.2);
    }

    private void OpenChooser()
    {
        UIController.Instance.ClearAllPopWindows();
        UIController.Instance.InitUIMapNavigation();
        _map.Game.Run(seconds: 1);
        // Requests made before or during the opening are forgotten, so a test counts only what its
        // own taps cause.
        _server.Asked.Clear();
    }
}
