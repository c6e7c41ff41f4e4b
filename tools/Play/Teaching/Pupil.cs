using Lumaren.Play.Balancing;
using Lumaren.Play.Players;

namespace Lumaren.Play.Teaching;

/// <summary>
/// Plays a level in which there is something to learn. A newcomer taps what the hand points at, and otherwise only kinds of
/// things that a hand has pointed at before; everybody else plays as always, and waits for nothing.
/// </summary>
internal sealed partial class Pupil : IDisposable
{
    private const float Frame = 1 / 60f;
    private const int Longest = 400;

    /// <summary>A lesson may let a moment pass before somebody comes.</summary>
    private const float LongestAlone = 5;

    private const float Reaction = 0.9f;

    private readonly HeadlessGame _game;
    private readonly Player _player;
    private readonly HashSet<string>? _known;
    private float _hand = Reaction;
    private int _taps;
    private bool _isSwallowed;
    private float _alone;

    /// <param name="earned">What its levels before have paid.</param>
    /// <param name="seed">The same seed gives the same game.</param>
    /// <param name="known">The kinds of things that a newcomer has been shown; null for whoever knows them all.</param>
    public Pupil(int hospital, int level, IReadOnlyList<int> earned, int seed, HashSet<string>? known)
    {
        _known = known;
        _game = HeadlessGame.Start(seed);
        _game.World.Resize(1280, 720);
        GameSetting.IDHospital = hospital;
        DataManager.Instance.GetDataWorldmap(1).Level = level;
        Shopping.Spend(level - earned.Count, earned);
        ConnectDB.LoadTutorial();
        Forget(hospital, level);
        GameStart.PlayLevel();
        _game.Run(1);
        _player = new Player(_game, Habits.Person, seed) { MayTap = IsKnown };
        if (known is not null)
        {
            FollowUntil(static () => !IsTaught, seconds: 10);
        }
        _game.Tap("Common/Play");
        while (!GameSetting.IsRunning)
        {
            _game.Run(0.1);
        }
    }

    /// <summary>For how long nothing could be done: taps were swallowed, or nobody came though nobody was left.</summary>
    public float Kept { get; private set; }

    public static bool IsWon => UIController.Instance.IsActivePopup("Prefabs/UI/Gameplay/UIGameWin");

    private static bool IsTaught => TutorialManage.Instance is { isTutorial: true, hasTutorial: true };

    /// <summary>What a ward teaches.</summary>
    public static List<DataTutorialGamePlay> LessonsOf(int hospital) => TableReader.Read<List<DataTutorialGamePlay>>($"Tutorials{hospital}");

    /// <summary>Plays the level to its end.</summary>
    /// <returns>What went wrong, if anything did.</returns>
    public string? Play()
    {
        for (var seconds = 0f; UIController.Instance.OpenPopups.Count == 0; seconds += Frame)
        {
            if (seconds > Longest)
            {
                return $"never ends: {_player.Describe()}";
            }
            if (_alone > LongestAlone)
            {
                return $"lets nobody come: the lesson \"{TutorialManage.Instance!.KeySaveTut}\" waits at step {TutorialManage.Instance.idStep + 1}.";
            }
            Step();
        }
        return null;
    }

    public void Dispose() => _game.Dispose();

    /// <summary>Opens the lessons of a level again.</summary>
    private static void Forget(int hospital, int level)
    {
        IEnumerable<DataTutorial> ward = LessonsOf(hospital);
        foreach (var lesson in ward.Concat(TutorialManage.TutorialMap).Where(lesson => lesson.Level == level))
        {
            TutorialManage.SetTutorial(lesson.KeySaveTut, 0);
        }
    }

    private void Step()
    {
        _player.Step();
        // Whoever is in a hurry listens only when there is nothing else to do.
        if (IsTaught && (_known is not null || !GameSetting.IsRunning))
        {
            Follow();
        }
        var lessons = TutorialManage.Instance!;
        _isSwallowed = lessons.objBlock.Active && (_isSwallowed || _player.Taps > _taps);
        _taps = _player.Taps;
        var isAlone = TutorialManage.HoldsLevel && WardView.Patients.Count == 0 && GameSetting.IsRunning;
        _alone = isAlone ? _alone + Frame : 0;
        if (_isSwallowed || isAlone)
        {
            Kept += Frame;
        }
    }

    private void FollowUntil(Func<bool> isDone, float seconds)
    {
        for (; seconds > 0 && !isDone(); seconds -= Frame)
        {
            _game.Run(Frame);
            Follow();
        }
    }

    /// <summary>Looks where the hand points, remembers what that is, and taps it.</summary>
    private void Follow()
    {
        var target = TutorialManage.Instance!.tutorialTarget;
        foreach (var thing in target.Shown)
        {
            _known?.Add(KindOf(thing));
        }
        if ((_hand -= Frame) <= 0)
        {
            _hand = Reaction;
            var place = target.Shown.FirstOrDefault() is { } thing ? TutorialTarget.PointOf(thing) : _game.World.Camera.Position;
            _game.TapAt(_game.World.Camera.ToWindow(place));
        }
    }
}
