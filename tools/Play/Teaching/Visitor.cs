namespace Lumaren.Play.Teaching;

/// <summary>Comes to the map when it has something to teach, and clicks whatever is pointed at.</summary>
internal sealed class Visitor : IDisposable
{
    private const float Frame = 1 / 60f;
    private const float Reaction = 0.9f;
    private const int Longest = 60;

    private readonly HeadlessGame _game = HeadlessGame.Start();
    private readonly DataTutorialMap _lesson;

    public Visitor(DataTutorialMap lesson)
    {
        _lesson = lesson;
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
        Come();
    }

    /// <summary>How long the lesson takes; not a number if it never ends.</summary>
    public float Learn()
    {
        var (seconds, hand) = (0f, Reaction);
        for (; seconds < Longest && !TutorialManage.HasTutorial(_lesson.KeySaveTut); seconds += Frame, hand -= Frame)
        {
            _game.Run(Frame);
            if (MapButtonController.canShowHand && TutorialManage.Instance is { hasTutorial: false })
            {
                // Something else was due, and lessons can wait for the next visit.
                Come();
            }
            if (hand <= 0 && Place() is { } place)
            {
                _game.TapAt(_game.World.Camera.ToWindow(place));
                hand = Reaction;
            }
        }
        return seconds < Longest ? seconds : float.NaN;
    }

    public void Dispose() => _game.Dispose();

    private void Come()
    {
        GameSetting.GetCurrentSceneMap();
        GameSetting.isCheckAutoShowPopup = MapButtonController.canShowHand = false;
        _game.World.Scenes.Load(GameSetting.CurrentSceneMap);
    }

    /// <summary>What the player would click now: where the lesson or a screen points, or what has to be opened first.</summary>
    private Vector2? Place() =>
        TutorialManage.Instance is { isTutorial: true } lessons
            ? lessons.tutorialTarget.Shown.FirstOrDefault() is { } thing ? TutorialTarget.PointOf(thing) : _game.World.Camera.Position
            : SelectOptionController.Instance is { isChangeDecor: false } offer ? offer.btnChange.Position
            : RewardBox.Instance is { } gift && gift.Exists() ? gift.btnTapToContinue.Object.Position
            : UIController.Instance.OpenPopups.LastOrDefault(static screen => screen.Exists() && screen.Active)?.Get<PopWindowsBase>() switch
            {
                // Gifts and offers come first, and then the lesson.
                RewardPopup rewards => rewards.btnClaim.Position,
                UIChooseDoctor choice => new[] { "ChooseDoctor/Choose", "ChooseDoctor/Welcome" }.Select(choice.Object.Find).First(static button => button is { ActiveInScene: true })!.Position,
                RateController rating => rating.objRate.Find("RateLater")!.Position,
                { btnClose: { } close } => close.Object.Position,
                _ => null,
            };
}
