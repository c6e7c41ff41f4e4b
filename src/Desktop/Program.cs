using Lumaren.Desktop;
using Lumaren.Engine.MonoGame;
using Lumaren.Server;

Options options;
try
{
    options = Options.Read(args);
}
catch (OptionException wrong)
{
    return Refuse(wrong);
}
if (options.WantsHelp)
{
    Console.WriteLine(Options.Help);
    if (IsUnheard())
    {
        MessageBox.Show("Lumaren", Options.Help);
    }
    return 0;
}

// A second game must not touch the log of the first either.
using var folderLock = options.KeepsProgress ? new FolderLock(options.Folder) : null;
var awaitsPassword = options.Password is { } name && NewPassword.Await(name, options.Folder, isOpen: folderLock!.IsElsewhere());
if (folderLock?.IsElsewhere() is true)
{
    var isAnswered = Doorbell.Ring(options.Folder, isGone: () => !folderLock.IsElsewhere());
    if (isAnswered && awaitsPassword)
    {
        // All is done: the player writes it in the open game.
        return 0;
    }
    if (isAnswered || folderLock.IsElsewhere())
    {
        var alreadyOpen = LastWords.For(new FolderInUseException(options.Folder), "");
        GameLog.Try(() => Console.Error.WriteLine(alreadyOpen));
        if (!isAnswered && options.IsPlayed)
        {
            MessageBox.Show("Lumaren", alreadyOpen);
        }
        return 1;
    }
}

using var log = new GameLog(options.Folder);
PreferenceFile? progress = null;
Task<World>? beginning = null;
string? reason = null;
Task<GameServer>? server = null;
try
{
    if (options.Gallery is { } folder)
    {
        options.CheckPlace();
        Gallery.Save(folder, options.Screen ?? "", options.Hospital ?? 1, options.Language);
    }
    else if (options.Shot is { } file)
    {
        using var world = Begin(new WorldOptions());
        using var window = new HiddenWindow();
        window.SavePicture(world, options.Size ?? (1600, 900), options.After, file);
    }
    else
    {
        // The game and its server begin while the window opens. A ward needs no server: there the first picture comes first.
        var mayServe = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        server = options.Without.Contains("server") || options.Server is not null
            ? null
            : StartServer(options.Level is null ? Task.CompletedTask : mayServe.Task, folderLock is null ? null : options.Folder);
        var settings = new WorldOptions { Background = true, Seed = Environment.TickCount, Date = static () => DateTimeOffset.UtcNow };
        beginning = Task.Run(() => Begin(settings));
        using var window = new DesktopWindow("Lumaren", options.Size, beginning);
        // Whoever starts the game again while this one still ends gets a new one.
        var closing = new CancellationTokenSource();
        window.Exiting += (_, _) => closing.Cancel();
        window.Shown = () =>
        {
            mayServe.SetResult();
            _ = Task.Run(PackedLibraries.LoadRest);
            _ = folderLock is null ? null : Task.Run(() => Doorbell.Answer(options.Folder, window.Call, closing.Token));
        };
        // Windows does so itself.
        Reminders.CallGame = OperatingSystem.IsWindows() ? null : window.Call;
#if DEBUG
        window.FunctionKeyPressed = new Overlays(window).Answer;
#endif
        window.Show();
        reason = beginning.Result.Farewell;
    }
}
catch (OptionException wrong)
{
    return Refuse(wrong);
}
catch (Exception failure)
{
    // It may still be beginning elsewhere, and knows the player's language then.
    Task.WaitAny(beginning ?? Task.CompletedTask);
    reason = log.Tell(failure);
}
finally
{
    try
    {
        if (server is { IsCompletedSuccessfully: true })
        {
            // Not awaited: macOS shows a box only from the thread on which the game has begun.
            server.Result.DisposeAsync().AsTask().Wait();
        }
    }
    finally
    {
        // The last one, as it gives back the folder, where the server writes too.
        progress?.Dispose();
    }
}
if (reason is not null && options.IsPlayed)
{
    MessageBox.Show("Lumaren", reason);
}
return reason is null ? 0 : 1;

int Refuse(OptionException wrong)
{
    GameLog.Try(() => Console.Error.WriteLine($"{wrong.Message}\n\n{Options.Help}"));
    // Parents type this, with one dash or in their own language, and Windows and macOS show them nothing of the above.
    if (Names("passw"))
    {
        MessageBox.Show("Lumaren", $"{wrong.Message}\n\nA name of several words stands in quotes: --password \"Anna Maria\"");
    }
    else if (Names("server") || IsUnheard())
    {
        MessageBox.Show("Lumaren", wrong.Message);
    }
    return 2;

    bool Names(string option) => args.Any(word => word.Contains(option, StringComparison.OrdinalIgnoreCase));
}

// Windows gives the packed game no terminal, not even that in which it is started.
static bool IsUnheard() => Console.OpenStandardError() == Stream.Null;

World Begin(WorldOptions settings)
{
    GameStart.ReadAhead();
    var place = Task.Run(options.CheckPlace);
    progress = folderLock is null ? null : new PreferenceFile(options.Folder, folderLock);
    HttpClient.DefaultProxy = new OutsideProxy(HttpClient.DefaultProxy);
    Connection.Server = server is not null ? new WebServer(AddressOf(server))
        : options.Server is { } elsewhere ? new WebServer(Task.FromResult(elsewhere), elsewhere.Authority)
        : null;
    // The first answer takes long. The game soon waits for one, so a short one goes ahead.
    _ = options.Level is null ? Connection.Server?.Get("/here", CancellationToken.None) : null;
    var world = new World(settings with { Locale = options.IsPlayed ? SystemLocale.Read() : "", Preferences = progress ?? new PreferenceStore(), DataFolder = options.Folder });
    // A place that there is not must change nothing that is kept.
    place.GetAwaiter().GetResult();
    if (options.Language is { } language)
    {
        Words.Language = language;
    }
    if (options.Level is { } level)
    {
        // All hospitals on the way there are open.
        _ = new DataWorldmap(GameSetting.IDWorldMap) { Level = level, HospitalUnlocked = GameSetting.IDHospital = TableHospitals.HospitalOf(level) };
    }
    if (options.Hospital is { } hospital)
    {
        GameSetting.IDHospital = hospital;
    }
    if (options.Screen is { } screen)
    {
        GameStart.PlaceManagers();
        Samples.Show(screen);
    }
    else
    {
        GameStart.ReadRoomAhead(isLevel: options.Level is not null);
        GameStart.Begin(isLevel: options.Level is not null, options.Without);
    }
    return world;
}

static async Task<GameServer> StartServer(Task when, string? folder)
{
    await when;
    try
    {
        return await Task.Run(() => GameServer.Start(new() { Folder = folder, HasVillage = true }));
    }
    catch (Exception failure)
    {
        Log.Error("The server keeps no second copy of progress this time", failure);
        return await GameServer.Start(new() { HasAccounts = false });
    }
}

static async Task<Uri> AddressOf(Task<GameServer> server) => (await server).Address;
