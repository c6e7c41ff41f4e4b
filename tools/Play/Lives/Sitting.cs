using Lumaren.Play.Balancing;
using Lumaren.Play.Sharing;

namespace Lumaren.Play.Lives;

/// <summary>The game is open, from its start until it is closed.</summary>
internal sealed class Sitting : IDisposable
{
    /// <summary>Seconds around a level: its goal, its boosts, its result.</summary>
    private const int AroundLevel = 30;

    private const double Hour = 3600;
    private const double BetweenNews = 20;

    /// <summary>By then it is clear whose progress counts.</summary>
    private const float UntilSignedIn = 10;

    private const int MostTries = 10;

    private readonly Life _life;
    private readonly Device _device;
    private readonly QuickAds _ads = new();
    private int _wins;
    private int _losses;
    private bool _isKilled;

    public Sitting(Life life, int wins)
    {
        (_life, _device, _wins) = (life, life.Device, wins);
        Game = life.OpenGame(_ads);
        Hand = new(Game) { LikesAds = life.LikesAds };
        APIServerManager.Social = life.Name is { } name ? new SameName(name) : null;
        GameStart.OpenDownloads();
        Arrive("start");
        // An answer may be lost, or the device be offline.
        for (var tries = life.Name is null || _device.Line.IsAway ? 0 : MostTries; tries > 0 && DataLoginUtils.SyncLoginType != 1; tries--)
        {
            APIServerManager.Instance.LoginByFacebook();
            Visit.Stay(UntilSignedIn);
        }
    }

    public HeadlessGame Game { get; }

    public Hand Hand { get; }

    /// <summary>The present time on the map.</summary>
    public MapVisit Visit { get; private set; } = null!;

    /// <summary>Seconds in which he did not play, but waited for lives.</summary>
    public double Waited { get; private set; }

    /// <summary>He has won what he wanted to.</summary>
    public bool IsOver => _wins <= 0;

    private static DataWorldmap Map => DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap);

    /// <summary>Plays the level that comes next, won or lost, and returns to the map.</summary>
    public void Play()
    {
        WaitForLife();
        UIController.LoadLevel();
        Shopping.Buy(Buyer.Advised, _life.Chance);
        var endless = DataManager.GetDataModel().tableEndLess.GetInt("Level_EndLessNew" + GameSetting.IDHospital, 1);
        var level = _life.Levels.Next(Map.Level, endless, _losses, _life.Chance);
        var before = _ads.Interruptions;
        Pass(level.Seconds + AroundLevel);
        LevelReplay.Live(level, _life);
        if (Map.TotalKeys >= BoxGoals.Keys)
        {
            // Beside the level's result, before the map is seen again.
            Visit.Ask(static () => TopbarMapController.Instance!.CheckShowRewardKey(null));
        }
        (_wins, _losses) = level.IsWon ? (_wins - 1, 0) : (_wins, _losses + 1);
        UIController.Instance.OpenMap();
        Arrive(level.IsWon ? "won" : "lost", _ads.Interruptions > before);
    }

    /// <summary>Goes from the map into the rush, as it was really played once, and returns to the map.</summary>
    public void Rush(PlayedLevel run)
    {
        RushRun.Start();
        while (UIController.Instance.isLoadingScene)
        {
            Game.World.Step(0.1);
        }
        Pass(run.Seconds + AroundLevel);
        GameSetting.AutoEmergencyRush = true;
        LevelReplay.Live(run, _life);
        UIController.Instance.OpenMap();
        Arrive("rushed");
    }

    /// <summary>Leaves the game open for so many seconds, and does nothing. An hour is a frame, unless there is somebody to listen to.</summary>
    public void Pass(double seconds)
    {
        var frame = _life.Village.IsAtHome ? BetweenNews : Hour;
        for (; seconds > 0; seconds -= frame)
        {
            Game.World.Step(Math.Min(seconds, frame));
        }
    }

    /// <summary>The game ends without a word.</summary>
    public void Kill() => _isKilled = true;

    /// <summary>Closes the game.</summary>
    public void Dispose()
    {
        _life.CloseGame(Game, _isKilled);
    }

    /// <summary>Whoever has lost all lives comes back when there is one again.</summary>
    private void WaitForLife()
    {
        while (!HeartController.CheckHasTimeInfinity() && HeartController.GetCurrentHeart() < 1)
        {
            var seconds = Math.Max(1, HeartController.GetTimeRemainHeart());
            Waited += seconds;
            Pass(seconds);
            HeartController.RestoreHeart();
        }
    }

    private void Arrive(string came, bool hasAd = false)
    {
        Visit = new(Game, Hand, _life.Ledger);
        Visit.Arrive();
        _life.Visits.Add(new(_life.Village.Now, GameSetting.IDHospital, Map.Level, came, Visit.Popups, hasAd, Visit.StuckAt));
    }
}
