namespace Lumaren.Game.Tests.Player.Sync;

/// <summary>A device with a folder of its own, whose game can be started again and again. Only one game runs at a time.</summary>
internal sealed class CloudDevice : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
    private PreferenceStore _progress = new();
    private HeadlessGame? _game;

    public CloudDevice(Uri server) => Server = new(server);

    public PromptServer Server { get; set; }

    /// <summary>The device's date, if it is not that of the game.</summary>
    public Func<DateTimeOffset>? Date { get; set; }

    public HeadlessGame Game => _game!;

    /// <summary>The name of the newest copy that any game has heard of.</summary>
    public string Newest => Server.Newest;

    public static DataWorldmap World => DataManager.Instance.GetDataWorldmap(1);

    public static DataCurrency Purse => DataManager.GetDataModel().currency;

    /// <summary>Starts the game, and waits until the map is there and nothing is left to push.</summary>
    public CloudDevice Start(double seconds = 12)
    {
        Stop();
        _game = HeadlessGame.Start(progress: _progress, date: Date, folder: _folder);
        Connection.Server = Server;
        APIServerManager.Social = new SignInCard.Service();
        GameStart.OpenDownloads();
        _game.Run(seconds);
        return this;
    }

    public void Stop()
    {
        _game?.Dispose();
        _game = null;
    }

    public void LoseSave() => _progress = new();

    public void Dispose()
    {
        Stop();
        Directory.Delete(_folder, recursive: true);
    }
}
