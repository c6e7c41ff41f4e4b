using Lumaren.Play.Lives;

namespace Lumaren.Play.Teaching;

/// <summary>Comes to the map when it has something to teach, drags what can be dragged, and clicks whatever is pointed at.</summary>
internal sealed class Visitor : IDisposable
{
    /// <summary>Kinds of lessons that need a season.</summary>
    public const int ToSeason = 11;
    public const int InSeason = 12;

    /// <summary>Kinds of lessons that need a team.</summary>
    public const int ToTeam = 22;
    public const int InChat = 26;

    private const float Frame = 1 / 60f;
    private const float Reaction = 0.9f;
    private const int Longest = 60;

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

    /// <summary>How long the lesson takes; not a number if it never ends.</summary>
    public float Learn()
    {
        var (seconds, hand) = (0f, Reaction);
        for (; seconds < Longest && !TutorialManage.HasTutorial(_lesson.KeySaveTut); seconds += Frame, hand -= Frame)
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

    public void Dispose() => _game.Dispose();

    private void GoOn()
    {
        if (_lesson.TypeShow == InChat)
        {
            if (!SocialManager.Instance.Exists())
            {
                MapButtonController.Instance?.ClickButtonSocial();
            }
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
