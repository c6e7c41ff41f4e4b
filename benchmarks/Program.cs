/*
 * Chooses benchmarks by their names on the command line, runs them and tells by the exit code how
 * it went: 0 when no limit was missed, 1 when one was, 2 when no name fits. A single benchmark is
 * measured in this process and printed as a table. Several are handed one by one to RunAlone,
 * which starts this program again with one name each, so that the child takes the path for a
 * single one. The parent only reads the exit codes.
 */
using System.Diagnostics;
using System.Globalization;
using System.Net;
using Lumaren.Benchmarks;

// StartingTime times a process that is started with this word, so it is handled before anything
// else can add to that time.
if (args is [EmptyWindow.Word])
{
    using var window = new EmptyWindow();
    window.Run();
    return 0;
}

// The servers that are measured are on this computer, where a company's proxy finds none of them.
HttpClient.DefaultProxy = new WebProxy();

const string PackedGame = "--game";
// Cuts the option and its value out, so that only names remain: "start --game x pins" becomes
// "start pins". Without a value it stays among the names, where it fits none.
if (Array.IndexOf(args, PackedGame) is >= 0 and var option && option + 1 < args.Length)
{
    WatchedProgram.Game = Path.GetFullPath(args[option + 1]);
    args = [.. args[..option], .. args[(option + 2)..]];
}

// All of them are constructed even if one is chosen, so costly work belongs in Measure. Names must
// differ: a child that is given a shared name would choose both again and start further children
// without end.
IBenchmark[] all =
[
    new SteadyFrames(),
    new DrawingSpeed(),
    .. Levels.Hospitals.Select(static hospital => new LevelDrawing(hospital)),
    new VillageDrawing(),
    new ScrollDrawing("upgrades", "the upgrades", static () => UIController.Instance.InitUIUpgrade(), static () => UpgradeController.Instance!.scrollRect),
    new ScrollDrawing("season", "the stairs of the season", static () => UIController.Instance.InitUISeasonPass(), static () => SeasonPassController.Instance!.track),
    new ScrollDrawing("shop", "the shop", OpenShop, static () => StoreController.Instance!.scrollRect),
    new ScrollDrawing("chat", "a chat of 300 lines", FullTeam.OpenChat, static () => FullTeam.View),
    new ScrollDrawing("board", "a board of 200 rows", FullTeam.OpenBoard, static () => FullTeam.View),
    new ScrollDrawing("rush", "the board of a rush", FullRush.Open, static () => FullRush.View),
    new MiniGameDrawing("pins", "the fullest pin level", static device => new TumblingPins(device)),
    new MiniGameDrawing("runner", "the runner at its highest rank", static device => new SledgeRun(device)),
    new StartingTime(),
    .. Levels.Hospitals.Select(static hospital => new PlayTime(hospital)),
    new MemoryUse(),
    new PushSpeed(),
    new TalkSpeed(),
    new PlacesSpeed(),
];
// They run in the order of the list, not of the arguments. An unknown name is passed over if
// another one fits.
var chosen = args.Length == 0 ? all : [.. all.Where(benchmark => args.Contains(benchmark.Name))];
if (chosen.Length == 0)
{
    Console.Error.WriteLine($"Name one or more of: {string.Join(", ", all.Select(static benchmark => benchmark.Name))}. Without a name all run. {PackedGame} FILE lets \"start\" and \"memory\" measure a packed game.");
    return 2;
}

// Count goes through all of them, so one that fails does not keep the rest from running.
if (chosen.Length > 1)
{
    if (OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DISPLAY") is null && Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is null)
    {
        Console.WriteLine("There is no screen, so an empty window costs next to nothing and the limits do not hold. Begin with: xvfb-run -a");
    }
    // A process can open only one window soundly.
    return chosen.Count(static benchmark => !RunAlone(benchmark)) == 0 ? 0 : 1;
}

var missed = 0;
Console.WriteLine($"{chosen[0].Name,-62}{"measured",12}{"limit",10}");
// Figures are computed while they are enumerated, so each line appears as soon as its figure is
// yielded.
foreach (var figure in chosen[0].Measure())
{
    var limit = figure.Limit?.ToString("0.##", CultureInfo.InvariantCulture) ?? "-";
    var value = figure.Value.ToString("#,0.##", CultureInfo.InvariantCulture);
    Console.WriteLine($"{figure.Name,-62}{value,12}{limit,10}{(figure.IsMissed ? "  MISSED" : "")}");
    missed += figure.IsMissed ? 1 : 0;
}
return missed == 0 ? 0 : 1;

// The child writes to the same console. It gets the path of the game again, as it knows nothing of
// this process's settings. A crash also gives a code other than 0 and counts as a failure.
static bool RunAlone(IBenchmark benchmark)
{
    using var process = Process.Start(WatchedProgram.Self, [benchmark.Name, PackedGame, WatchedProgram.Game]);
    process.WaitForExit();
    return process.ExitCode == 0;
}

// Everything that it can show is there: offers, gifts and ads, too.
static void OpenShop()
{
    // The bank is in place before DoInit, and the type of user is set before the shop opens.
    IAPController.Service = new VillageBank();
    IAPController.DoInit();
    GameSetting._typeUser = TYPE_USER.IAA;
    UIController.Instance.InitUIStore("");
}
