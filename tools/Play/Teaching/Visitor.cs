using Lumaren.Play.Lives;

namespace Lumaren.Play.Teaching;

/// <summary>
/// Comes to the map when it has something to teach, drags what can be dragged, and clicks whatever is pointed at. Or he only
/// wants to play.
/// </summary>
internal sealed class Visitor : IDisposable
{
    /// <summary>Kinds of lessons that need a season.</summary>
    public const int ToSeason = 11;
    public const int InSeason = 12;

    /// <summary>Kinds of lessons that need a team.</summary>
    public const int ToTeam = 22;
    public const int InChat = 26;

    /// <summary>On the way into a level.</summary>
    public const int InUpgrades = 30;

    private const float Frame = 1 / 60f;
    private const float Reaction = 0.9f;
    private const int Longest = 60;

    /// <summary>Whoever has pressed in vain so often gives up.</summary>
    private const int Patience = 5;
    private const float BetweenPresses = 0.5f;

    private readonly HeadlessGame _game = HeadlessGame.Start();
    private readonly DataTutorialMap _lesson;
    private readonly Hand _hand;
    private PopWindowsBase? _screen;

    public Visitor(DataTutorialMap lesson)
    {
        (_lesson, _hand) = (lesson, new(_game));
        _game.World.Resize(1280, 720);
        ConnectDB.LoadTutorial();
        TutorialManage.SetTutorial(lesson.KeySaveTut, 0);
        var map = DataManager.Instance.GetDataWorldmap(1);
        (map.Level, map.TotalCard) = (lesson.Level, 1);
        if (lesson.Level > GameSetting.TotalLevelHos(1))
        {
            // He has seen the next hospital and stayed.
            GameSetting.IDHospital = 1;
            map.HospitalUnlocked = 2;
            DataManager.Instance.GetDataHospital(2).HospitalGift = 1;
        }
        map.AddCoin(2000, false);
        // Tasks of the day wait for him.
        GameSetting.Open_Event_Happines = 1;
        if (lesson.TypeShow is ToSeason or InSeason)
        {
            SeasonPassManager.ShowSeasonPass = true;
            SeasonPassManager.Event.Set(1, "2000/01/01 00:00:00", "2999/01/01 00:00:00");
        }
        if (lesson.TypeShow is ToTeam or InChat)
        {
            SocialDataManager.Instance.teamData = new() { id = 1, name = "Owls", join_status = 0 };
        }
        Come();
    }

    /// <summary>The lesson shows something, and nothing covers the map.</summary>
    private bool IsHinted =>
        Hand.IsFree && TutorialManage.Instance is { hasTutorial: true } lessons && lessons.KeySaveTut == _lesson.KeySaveTut && lessons.tutorialConversation.Object.Active;

    /// <summary>How long the lesson takes; not a number if it never ends.</summary>
    public float Learn() => Follow(() => TutorialManage.HasTutorial(_lesson.KeySaveTut));

    /// <summary>Presses Play when he sees the hint. How often until that leads on; not a number if it never does.</summary>
    public float Hurry()
    {
        if (float.IsNaN(Follow(() => IsHinted)))
        {
            return float.NaN;
        }
        _game.Run(Reaction);
        for (var presses = 1; presses <= Patience; presses++)
        {
            // What was due after the hint may have opened by itself.
            Follow(static () => Hand.IsFree);
            _game.Tap("Play");
            _game.Run(BetweenPresses);
            if (UIController.Instance.isLoadingScene || Hand.Top is UpgradeController or UIInfoMinigame)
            {
                return presses;
            }
        }
        return float.NaN;
    }

    public void Dispose() => _game.Dispose();

    private float Follow(Func<bool> isOver)
    {
        var (seconds, hand) = (0f, Reaction);
        for (; seconds < Longest && !isOver(); seconds += Frame, hand -= Frame)
        {
            _game.Run(Frame);
            if (Hand.Top is { } screen && screen != _screen)
            {
                _screen = screen;
                _hand.DragLists(screen);
            }
            if (MapButtonController.canShowHand && TutorialManage.Instance is { hasTutorial: false })
            {
                GoOn();
            }
            if (hand <= 0)
            {
                _hand.Tap();
                hand = Reaction;
            }
        }
        return seconds < Longest ? seconds : float.NaN;
    }

    private void GoOn()
    {
        if (_lesson.TypeShow == InChat)
        {
            if (!SocialManager.Instance.Exists())
            {
                MapButtonController.Instance?.ClickButtonSocial();
            }
        }
        else if (_lesson.TypeShow == InUpgrades)
        {
            MapButtonController.Instance?.ClickBtnPlay();
        }
        else if (_lesson.TypeShow != InSeason)
        {
            // Something else was due, and lessons can wait for the next visit.
            Come();
        }
        else if (!SeasonPassController.Instance.Exists())
        {
            UIController.Instance.InitUISeasonPass();
        }
    }

    private void Come()
    {
        GameSetting.GetCurrentSceneMap();
        GameSetting.isCheckAutoShowPopup = MapButtonController.canShowHand = false;
        _game.World.Scenes.Load(GameSetting.CurrentSceneMap);
    }
}
