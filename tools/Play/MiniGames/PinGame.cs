namespace Lumaren.Play.MiniGames;

/// <summary>A pin level without a window, played by taps on its pins.</summary>
internal sealed class PinGame : IDisposable
{
    /// <summary>What moves less than this in so many seconds lies still, and what has landed has been counted.</summary>
    private const float Still = 0.02f;
    private const float Look = 0.8f;

    /// <summary>No level may last longer, so something is stuck.</summary>
    private const int Longest = 120;

    private readonly HeadlessGame _game;
    private readonly Random _frames;

    public PinGame(int level, int seed) : this(Open(level, seed), seed) { }

    /// <param name="game">A game in which a pin level has just opened.</param>
    /// <param name="seed">The same seed gives the same frames.</param>
    public PinGame(HeadlessGame game, int seed)
    {
        (_game, _frames) = (game, new Random(seed));
        while (PullPinGameController.Instance is not { isPLay: true })
        {
            Step();
        }
        Pins = [.. PullPinBase.Instance!.lstPin];
    }

    public IReadOnlyList<PullPinCrossbar> Pins { get; }

    public float Seconds { get; private set; }

    public bool IsWon => UIGameWinPullPin.Instance is not null;

    public bool IsOver => IsWon || UIGameLosePullPin.Instance is not null || Seconds > Longest;

    /// <summary>No tap changes anything any more.</summary>
    public bool IsDecided => IsOver || PullPinGameController.Instance is { isWin: true } or { isLose: true };

    /// <summary>Taps a pin where its pearl is. One that was pulled is gone.</summary>
    public void Tap(int pin)
    {
        if (!Pins[pin].isStart)
        {
            _game.TapAt(_game.World.Camera.ToWindow(Pins[pin].Object.Position));
        }
    }

    public void Wait(float seconds)
    {
        for (var until = Seconds + seconds; Seconds < until && !IsOver;)
        {
            Step();
        }
    }

    /// <summary>Waits until nothing tumbles any more.</summary>
    public void WaitUntilStill()
    {
        for (var (before, now) = (Places(), Array.Empty<System.Numerics.Vector2>()); !IsDecided; before = now)
        {
            Wait(Look);
            now = Places();
            if (before.Length == now.Length && before.Zip(now).All(static pair => System.Numerics.Vector2.Distance(pair.First, pair.Second) < Still))
            {
                return;
            }
        }
    }

    public void WaitForEnd()
    {
        while (!IsOver)
        {
            Step();
        }
    }

    public void Dispose() => _game.Dispose();

    private static HeadlessGame Open(int level, int seed)
    {
        var game = HeadlessGame.Start(seed);
        game.World.Resize(1280, 720);
        var row = GameConfigManager.Instance.tableGamePullPin.datas.First(row => row.ModePin == 1 && row.LevelMode == level);
        ConnectDB.LoadInfoMiniGamePullPin(row.Level);
        GameSetting.isCompleted = true;
        game.World.Scenes.Load(SceneName.SCENE_MINIGAME);
        return game;
    }

    private static System.Numerics.Vector2[] Places() =>
        [.. PullPinBase.Instance?._gp.FindAll<PullPinItem>().Select(static item => item.Object.Position) ?? []];

    /// <summary>Frames are as uneven as on a busy machine.</summary>
    private void Step()
    {
        var frame = _frames.Next(8, 34) / 1000.0;
        _game.World.Step(frame);
        Seconds += (float)frame;
    }
}
