using Lumaren.Play.Players;

namespace Lumaren.Play.Balancing;

/// <summary>The level that comes next for somebody, ready to be played.</summary>
internal sealed class LevelGame : IDisposable
{
    /// <summary>No level may last longer, so something is stuck.</summary>
    private const int Longest = 400;

    private readonly Player _player;
    private int? _outside;

    public LevelGame(LevelRun run, PreferenceStore? progress = null) : this(Prepare(run, progress), run.Habits, run.Seed) { }

    /// <param name="habits">How he plays.</param>
    /// <param name="seed">The same seed gives the same game.</param>
    /// <param name="boosts">What he takes along.</param>
    public LevelGame(HeadlessGame game, Habits habits, int seed, params IEnumerable<BOOST_TYPE> boosts)
    {
        Game = game;
        Game.World.Resize(1280, 720);
        GameStart.PlayLevel();
        Game.Run(0.5);
        foreach (var boost in boosts)
        {
            Game.Tap("Boost " + boost);
        }
        Game.Tap("Common/Play");
        _player = new Player(Game, habits, seed);
        while (!GameSetting.IsRunning)
        {
            Game.Run(0.1);
        }
        Deeds.Diary = [];
    }

    public HeadlessGame Game { get; }

    private static bool HasLeft => GameSetting.Condition1 == 1 && GameSetting._CusOut;

    private static bool HasThrownAway => GameSetting.Condition2 == 1 && GameSetting._CusTrash;

    public float Seconds { get; private set; }

    /// <summary>The level has ended, or never will.</summary>
    public bool IsOver => UIController.Instance.OpenPopups.Count > 0 || Seconds > Longest;

    /// <summary>Plays on to the end. Whoever has lost takes no rescue.</summary>
    public LevelResult Finish()
    {
        while (!IsOver)
        {
            Step();
        }
        var result = Result();
        if (!result.IsWon)
        {
            NeedMoreController.Instance?.OnClickBtnClose();
            Game.Run(1);
        }
        return result;
    }

    public void Step()
    {
        _player.Step();
        if (_outside is null && GameSetting.Reached >= GameSetting.Goal3 && GameSetting.Mode == LevelMode.Patients)
        {
            var inBed = DevicesController.Instance._Devices_Bed.Count(static bed => bed is { isStart_Bed: true });
            _outside = 100 * (GameSetting.Cus - GameSetting._CusFinishOrder - GameSetting._CusOutOrder - inBed) / GameSetting.Cus;
        }
        Seconds += 1 / 60f;
    }

    public LevelResult Result() => new(
        UIController.Instance.IsActivePopup("Prefabs/UI/Gameplay/UIGameWin") ? null : LostBy(),
        Seconds,
        GameSetting._CoinCusFinish,
        GameSetting._CusOutOrder,
        new[] { GameSetting.Goal1, GameSetting.Goal2, GameSetting.Goal3 }.Count(static goal => GameSetting.Reached >= goal),
        (int)GameSetting.Reached,
        _outside ?? 0,
        Fault: Seconds > Longest ? $"never ends: {_player.Describe()}" : null)
    {
        IsBroken = HasLeft || HasThrownAway,
        Deeds = [.. Deeds.Diary!.Select(static each => new DoneDeed(each.Key.Deed, each.Key.What, each.Value))],
    };

    public void Dispose() => Game.Dispose();

    /// <summary>A game whose player has reached the level and bought what he could.</summary>
    /// <param name="run">Which level, and what he has earned before it.</param>
    /// <param name="progress">Where his progress is kept, if it is needed afterwards.</param>
    /// <param name="date">When it is played, if that counts.</param>
    public static HeadlessGame Prepare(LevelRun run, PreferenceStore? progress = null, Func<DateTimeOffset>? date = null)
    {
        var game = HeadlessGame.Start(run.Seed, progress, date);
        GameSetting.IDHospital = run.Hospital;
        var map = DataManager.Instance.GetDataWorldmap(1);
        (map.Level, map.TypeDB) = (run.Level, run.HasHarderGoals ? 1 : 0);
        Shopping.Spend(run.Level - run.Earned.Count, run.Earned);
        for (var endless = 1; endless <= run.Endless; endless++)
        {
            // Each one grows out of the one before.
            DataManager.GetDataModel().tableEndLess.SetInt("Level_EndLessNew" + run.Hospital, endless);
            UIController.LoadLevel();
        }
        return game;
    }

    private static string LostBy() =>
        HasLeft ? "somebody left"
        : HasThrownAway ? "a thing thrown away"
        : GameSetting.Type switch { GoalType.Coins => "coins", GoalType.PatientsHealed => "patients", _ => "smiles" };
}
