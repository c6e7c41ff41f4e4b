/*
 * Starts the game against a server double and checks which switches and tables it ends up with,
 * how often it fetches them and what it does when the server fails. Start runs one start in the
 * present game and returns how often the tables were asked for. StartAgain first replaces the game
 * by a new one on the same device, taking along progress and data files. The file of switches
 * holds a "db" state, and the tables are fetched when that state is not the one already at hand.
 */
using System.Globalization;
using Lumaren.Game.Tests.Social;

namespace Lumaren.Game.Tests.StartUp;

public sealed class StartUpTests : IDisposable
{
    private const string Flags = DownloadHandle.Url_FileConfigDev;
    private const string Database = DownloadHandle.Url_DatabaseDev;

    private readonly ServerDouble _server = new();
    /// <summary>
    /// Outlives the single game, as the memory of a device does: StartAgain hands the same store to
    /// each new game.
    /// </summary>
    private readonly PreferenceStore _progress = new();
    private HeadlessGame _game = null!;

    public StartUpTests()
    {
        _game = HeadlessGame.Start(progress: _progress);
        _server.Files[Flags] = ServerDouble.Text("""{ "db": "1", "TimeDelayShowHandAnim": 7 }""");
        // An archive with one table and one country, so that a test can tell by the first country
        // which tables are in use.
        _server.Files[Database] = ServerDouble.Zip(("Database/Country.json", """["one"]"""));
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void New_switches_and_tables_come_before_the_map_and_tables_only_when_they_changed()
    {
        Assert.Equal(1, StartAgain());
        Assert.Equal(("one", 7), (ConnectDB.lstCountry[0], GameSetting.TimeDelayShowHandAnim));
        // The state is still "1", so the tables on the device are used and nothing is fetched.
        Assert.Equal(0, StartAgain());

        _server.Files[Flags] = ServerDouble.Text("""{ "db": "2" }""");
        _server.Files[Database] = ServerDouble.Zip(("Database/Country.json", """["two"]"""));
        Assert.Equal(1, StartAgain());
        // The new file does not name the delay, so it is back at the built-in 3 and the earlier 7
        // is not carried over.
        Assert.Equal(("two", 3), (ConnectDB.lstCountry[0], GameSetting.TimeDelayShowHandAnim));
        Assert.Equal(0, StartAgain());
    }

    /// <summary>A stranger may call his tables by the state of those at home.</summary>
    [Fact]
    public void Each_server_has_its_own_tables_and_nothing_is_fetched_twice()
    {
        // Both servers call their tables "1", yet each is asked once, since the state counts per
        // server.
        Assert.Equal((1, 1), VisitBoth());
        Assert.Equal((0, 0), VisitBoth());
        // Whoever signs out gets them anew at home, where they are at hand.
        DataSyncUtils.DeleteAllKeyWithIgnore();
        Assert.Equal((1, 0), VisitBoth());
        // A newer version of the game trusts none that an older one has unpacked.
        foreach (var unpacked in Preferences.Keys.Where(static key => key.StartsWith("VersionApp", StringComparison.Ordinal)).ToList())
        {
            // Writing changes the store whose keys are being walked through, hence the ToList
            // above.
            Preferences.SetText(unpacked, "0.0.1");
        }
        Assert.Equal((1, 1), VisitBoth());
        Assert.Equal((0, 0), VisitBoth());

        (int Home, int School) VisitBoth() => (Visit("", "one"), Visit("school:8080", "school"));

        int Visit(string server, string country)
        {
            (_server.Name, _server.Files[Database]) = (server, ServerDouble.Zip(("Database/Country.json", $"""["{country}"]""")));
            var fetched = StartAgain();
            // Checked also when nothing was fetched, since the tables of the other server may not
            // show through then.
            Assert.Equal([country], ConnectDB.lstCountry);
            return fetched;
        }
    }

    [Fact]
    public void Whoever_comes_home_from_another_server_finds_nothing_of_it_there_although_nobody_answers()
    {
        StartAgain();
        (_server.Name, _server.Files[Database]) = ("school:8080", ServerDouble.Zip(("Database/Country.json", """["school"]""")));
        _server.Files[Flags] = ServerDouble.Text("""{ "db": "1", "State": "ON", "ForceUpdate": "YES", "Version": "99.0" }""");
        // The stranger forces an update, so this start ends in the menu and not on the map.
        StartAgain(mayWait: true);
        Assert.Equal((true, "school"), (MenuController.IsWaiting, ConnectDB.lstCountry[0]));
        _server.Name = "";
        // Takes away every file, the one that tells whether the server is there included, so each
        // request fails.
        _server.Files.Clear();
        StartAgain();
        Assert.Equal(("OFF", false), (GameSetting.strState, ConnectDB.lstCountry.Contains("school")));
    }

    [Fact]
    public void New_prices_and_gifts_count_from_the_start_that_has_fetched_them()
    {
        const string Product = "com.lumaren.new";
        IAPController.Service = new VillageBank();
        _server.Files[Database] = ServerDouble.Zip(("Database/IAPPrice.json", $$"""{ "{{Product}}": 7 }"""));
        // Kept from before the start to compare: both lists have to be built anew from the fetched
        // tables, or the old values would stay in use.
        var (steps, tiers) = (SeasonPassManager.Steps, DataFashionWeek.Tiers);
        // Start and not StartAgain, because the new tables must count in the very game that has
        // fetched them.
        Start();
        Assert.Equal("7", GameSetting.getIAPPriceText(Product));
        Assert.NotSame(steps, SeasonPassManager.Steps);
        Assert.NotSame(tiers, DataFashionWeek.Tiers);
    }

    [Fact]
    public void Whoever_lives_in_a_hospital_that_the_tables_lack_begins_in_the_one_before()
    {
        (DataManager.Instance.GetDataWorldmap(1).Level, DataManager.Instance.GetDataWorldmap(1).HospitalUnlocked, GameSetting.IDHospital) = (120, 3, 3);
        // The tables know hospitals 1 and 2, while the player is in 3, so he begins in 2.
        _server.Files[Database] = ServerDouble.Zip(("Database/Hospital.json", """{ "1": [{ "ID": 1, "TotalLevel": 40 }, { "ID": 2, "UnlockLevel": 40, "TotalLevel": 60 }] }"""));
        Start();
        Assert.Equal("MapHos2", _game.World.Scenes.Shown);
    }

    [Theory]
    [InlineData(Flags, "nothing", 3)]
    [InlineData(Flags, "a login page", 3)]
    [InlineData(Flags, "silence", 12)]
    [InlineData(Database, "nothing", 3)]
    [InlineData(Database, "a login page", 3)]
    [InlineData(Database, "an empty archive", 3)]
    [InlineData(Database, "an archive that writes outside its folder", 3)]
    [InlineData(Database, "an archive that replaces the player's progress", 3)]
    [InlineData(Database, "silence", 32)]
    public void Whatever_the_server_answers_the_map_opens_with_the_last_good_files(string address, string answer, double longest)
    {
        StartAgain();
        // Taken after a good start, as the state that a bad answer must leave behind.
        var before = Files();
        // The new state "2" makes the game ask for the tables. In the rows about the switches the
        // next step replaces this answer.
        _server.Files[Flags] = ServerDouble.Text("""{ "db": "2", "TimeDelayShowHandAnim": 7 }""");
        _server.Files[address] = answer switch
        {
            "a login page" => ServerDouble.Text("<html>Please log in</html>"),
            "silence" => ServerDouble.Silence,
            "an empty archive" => ServerDouble.Zip(),
            "an archive that writes outside its folder" => ServerDouble.Zip(("Database/Country.json", "[]"), ("Database/../../evil.json", "")),
            "an archive that replaces the player's progress" => ServerDouble.Zip(("Database/Country.json", "[]"), ("preferences.db", "")),
            _ => ServerDouble.Nothing,
        };

        // A failure is known at once, so 3 seconds are enough. Silence has to be waited out, and
        // the map must be open after 12 seconds for the switches and 32 for the tables.
        StartAgain(longest);
        Assert.Equal(("one", 7), (ConnectDB.lstCountry[0], GameSetting.TimeDelayShowHandAnim));
        // No file of a refused archive may remain, not even the harmless Country.json that comes
        // before the bad entry.
        Assert.Equal(before, Files());
        // From the data folder, Database/../../evil.json leads to the folder above it.
        Assert.False(File.Exists(Path.Combine(GameFolders.Data, "..", "evil.json")));
    }

    [Fact]
    public void Without_a_server_a_new_player_gets_the_built_in_switches_and_tables()
    {
        // Start would put the server double back, so the steps are done here one by one.
        Connection.Server = null;
        GameStart.OpenDownloads();
        _game.Run(seconds: 3);
        Assert.True(GameUtils.InSceneMap());
        Assert.Equal(6, GameSetting.TimeLoop_AnimButton_Map);
        Assert.NotEmpty(ConnectDB.lstCountry);
    }

    [Fact]
    public void Whoever_tries_again_need_not_wait_until_the_game_asks_for_the_server_by_itself()
    {
        _server.Files["/here"] = ServerDouble.Nothing;
        Start();
        _server.Files["/here"] = ServerDouble.Text("yes");
        _game.Run(seconds: 0.1);
        // The server answers again, but the game has not yet asked a second time.
        // forceReverification makes it ask now.
        Assert.False(Connection.IsThere);
        NetworkWatcher.Instance.forceReverification();
        _game.Run(seconds: 0.1);
        Assert.True(Connection.IsThere);
    }

    [Fact]
    public void A_server_whose_name_is_found_slowly_is_there_and_one_that_never_answers_is_not()
    {
        var late = new TaskCompletionSource<byte[]>();
        _server.Files["/here"] = late.Task;
        Start();
        _game.Run(seconds: 12);
        // The first request has been open for up to 15 seconds, the 3 of Start and these 12, and
        // still counts as a connection.
        Assert.True(Connection.IsThere);
        late.SetResult("yes"u8.ToArray());
        _server.Files["/here"] = ServerDouble.Silence;
        _game.Run(seconds: 0.1);
        // The late answer is in, and the silence put there meanwhile does not count until the next
        // check.
        Assert.True(Connection.IsThere);
        NetworkWatcher.Instance.forceReverification();
        _game.Run(seconds: 22);
        // After 22 seconds without an answer the server is given up.
        Assert.False(Connection.IsThere);
    }

    [Fact]
    public void A_switch_that_cannot_be_read_stops_the_others_and_no_tables_are_fetched()
    {
        GameSetting.Open_Holiday = 5;
        _server.Files[Flags] = ServerDouble.Text("""{ "Open_Holiday": 1, "State": "ON", "TimeDelayShowHandAnim": "soon", "db": "9" }""");
        Assert.Equal(0, Start());
        // The switches are read in the game's own order, not in that of the file: State is taken,
        // "soon" stops the reading, and Open_Holiday stays 5 although it stands first in the file.
        // The "db" is not reached either, so no tables are fetched.
        Assert.Equal(("ON", 3, 5), (GameSetting.strState, GameSetting.TimeDelayShowHandAnim, GameSetting.Open_Holiday));
    }

    [Fact]
    public void An_empty_file_of_switches_changes_nothing()
    {
        GameSetting.Open_Holiday = 5;
        _server.Files[Flags] = ServerDouble.Text("{}");
        // The tuple is evaluated from left to right, so the switch is read after the start.
        Assert.Equal((0, 5), (Start(), GameSetting.Open_Holiday));
    }

    [Theory]
    [InlineData("ON", true, 1, true)]
    [InlineData("ON", false, 2, false)]
    [InlineData("OFF", true, 0, false)]
    public void The_picture_of_an_announced_version_is_fetched_once(string state, bool isThere, int asked, bool isSeen)
    {
        _server.Files[Flags] = ServerDouble.Text($$"""{ "db": "1", "Version": "99.0.0", "State": "{{state}}" }""");
        // The login page arrives like any file but is no picture, so it is not kept and the second
        // start asks again. A real picture is fetched once and shown in both starts.
        _server.Files[DownloadHandle.Url_UpdatePicture] = isThere ? Task.FromResult(Convert.FromBase64String(OwnPictureTests.Png)) : ServerDouble.Text("<html>Please log in</html>");
        var times = 0;
        for (var start = 1; start <= 2; start++)
        {
            StartAgain(mayWait: true);
            // Each start clears the list of requests, so they are added up start by start.
            times += _server.Asked.Count(static address => address == DownloadHandle.Url_UpdatePicture);
            Assert.Equal(isSeen, UIController.Instance.Object.FindAll<UIUpdateVersion>().Any(static told => told.imgContent.IsOn && !told.objEmblem.Active));
        }
        Assert.Equal(asked, times);
    }

    [Fact]
    public void Decimals_are_read_alike_in_every_country()
    {
        var own = CultureInfo.CurrentCulture;
        // Built from the invariant culture, so the test does not depend on the cultures installed
        // on the machine. Read by these rules, 4.5 would become 45, since the point only groups
        // digits.
        var german = (CultureInfo)CultureInfo.InvariantCulture.Clone();
        (german.NumberFormat.NumberDecimalSeparator, german.NumberFormat.NumberGroupSeparator) = (",", ".");
        CultureInfo.CurrentCulture = german;
        _server.Files[Flags] = ServerDouble.Text("""{ "TimeLoop_AnimButton_Map": 4.5 }""");
        Start();
        // Set back before the comparison, so that a failing one does not leave the German rules
        // behind.
        CultureInfo.CurrentCulture = own;
        Assert.Equal(4.5f, GameSetting.TimeLoop_AnimButton_Map);
    }

    /// <summary>Starts the game once more on the same device and returns how often it fetched the tables.</summary>
    private int StartAgain(double longest = 3, bool mayWait = false)
    {
        // The data files wait in a temporary folder while the games change. They are taken out
        // before the old game is disposed and put back once the new one has its own folder, but
        // before its start reads them.
        var folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
        Copy(GameFolders.Data, folder);
        _game.Dispose();
        _game = HeadlessGame.Start(progress: _progress);
        Copy(folder, GameFolders.Data);
        Directory.Delete(folder, recursive: true);
        return Start(longest, mayWait);
    }

    private int Start(double longest = 3, bool mayWait = false)
    {
        Connection.Server = _server;
        // Cleared first, so that the returned number counts the requests of this start alone.
        _server.Asked.Clear();
        GameStart.OpenDownloads();
        _game.Run(longest);
        // Waiting in the menu is accepted just where the caller allows it; otherwise the map has
        // to be open within the given time.
        Assert.True(GameUtils.InSceneMap() || mayWait && MenuController.IsWaiting, "The map has not opened.");
        return _server.Asked.Count(static address => address == Database);
    }

    /// <summary>
    /// Relative and sorted names, so that the lists of two games can be compared although their
    /// folders differ. The contents are not looked at.
    /// </summary>
    private static string[] Files() =>
        [.. Directory.GetFiles(GameFolders.Data, "*", SearchOption.AllDirectories).Select(static file => Path.GetRelativePath(GameFolders.Data, file)).Order()];

    private static void Copy(string from, string to)
    {
        foreach (var file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            // Throws if the file is already there, so the target must not hold any of these files
            // yet.
            File.Copy(file, copy);
        }
    }
}
