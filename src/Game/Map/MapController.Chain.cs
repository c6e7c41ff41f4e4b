namespace Lumaren.Game;

// What the map shows by itself: progress and gifts first, then at most one feature that introduces itself, then the others.
public sealed partial class MapController
{
    /// <summary>A feature has introduced itself on this visit; the others wait for the next one.</summary>
    private bool isFirstShowPopup;

    /// <summary>Something has asked for the player's attention on this visit. Whatever can wait does.</summary>
    private bool hasAsked;

    /// <summary>Goes through all that may be due, once a visit.</summary>
    public void CanAutoShowPopupList()
    {
        if (GameSetting.isCheckAutoShowPopup)
        {
            return;
        }
        GameSetting.isCheckAutoShowPopup = true;
        if (GameSetting.isGameWin && MapButtonController.Instance is { } buttons)
        {
            buttons.isGameWin = GameSetting.ModeGameplay == PlayKind.Level && !buttons.isPlayMiniGame;
        }
        new PopupChain([.. Steps().SelectMany(step => (ChainStep[])[WaitForPlayer, step])]).GoOn();
    }

    /// <summary>Tells of goals that have been reached, if there are any.</summary>
    public static void CheckshowNotiAchievement()
    {
        if (MapFeatures.AchievementNoti.CanAutoShowPopup!())
        {
            MapFeatures.AchievementNoti.Open();
        }
    }

    /// <summary>No other feature opens by itself on this visit.</summary>
    public void BeQuiet() => isFirstShowPopup = true;

    private List<ChainStep> Steps() =>
    [
        .. Asking(
        [
            static next => MapButtonController.Instance?.CheckShowAnimAddScoreSSP(next) ?? false,
            static next => MapButtonController.Instance?.CheckShowAnimAddScoreEventWeekly(next) ?? false,
            ShowNewHospital,
            Due(MapFeatures.ThankUpdate),
            Due(MapFeatures.WelcomeBack),
            FirstStar,
            static next => DecorateController.Instance?.OfferNew(next) ?? false,
        ]),
        static next => DecorateController.Instance?.AnnounceNew(next) ?? false,
        .. Asking(
        [
            GiveStars,
            ShowHospitalDone,
            ShowLevelGift,
            OpenKeyBox,
            Due(MapFeatures.NewAvatar),
            Due(MapFeatures.DailyBonus),
            CheckShowChooseDoctor,
            Tutorial(3),
            .. MapFeatures.All.Select(Introduction),
            DueAlone(MapFeatures.AchievementNoti),
            .. MapFeatures.All.SelectMany(feature => (ChainStep[])[LeadTo(feature), DueAlone(feature)]),
            TeamLesson,
            ShowComingSoon,
            UpgradeLesson,
            EndlessLesson,
            PinLesson,
            ShopLesson,
            TaskLesson,
            // What is there to be discovered can wait for a visit on which nothing else asks for anything.
            Patient(LateTutorial(28)),
            Patient(DrawingLesson),
        ]),
        End,
    ];

    /// <summary>
    /// Nothing shows itself over what the player has opened meanwhile, nor over the question whose progress counts: with the
    /// other one, other things may be due.
    /// </summary>
    private bool WaitForPlayer(Action next)
    {
        if (!IsHere || IsFree())
        {
            return false;
        }
        Run(GoOnWhenFree(next));
        return true;
    }

    /// <summary>Nothing is open, or about to be, and nothing is celebrated.</summary>
    internal static bool IsFree() =>
        UIController.Instance.IsNoActivePopup() && !UIController.IsWaiting && !RewardBox.Instance.Exists() && !UIController.Instance.isLoadingScene && !Pointer.IsDown
        && MapButtonController.Instance is not { IsCelebrating: true };

    private static IEnumerator<Wait> GoOnWhenFree(Action next)
    {
        do
        {
            yield return Wait.Until(IsFree);
            // A click that has just ended may open something.
            yield return Wait.Frame;
        }
        while (!IsFree());
        next();
    }

    /// <summary>Takes note of steps that keep the player. The others only tell something, and go by themselves.</summary>
    private IEnumerable<ChainStep> Asking(IEnumerable<ChainStep> steps) => steps.Select(step => (ChainStep)(next =>
    {
        var isOver = false;
        var isShown = step(() =>
        {
            isOver = true;
            next();
        });
        hasAsked |= isShown && !isOver;
        return isShown;
    }));

    private ChainStep Patient(ChainStep step) => next => !hasAsked && step(next);

    private ChainStep Due(MapFeature feature) => next => IsHere && feature.CanAutoShowPopup is { } isDue && isDue() && Open(feature, next);

    /// <summary>Shows the way to something new, unless something else has introduced itself.</summary>
    private ChainStep LeadTo(MapFeature feature) => next =>
    {
        if (isFirstShowPopup || feature is not { Lesson: { } lesson, IsThere: true })
        {
            return false;
        }
        return LateTutorial(lesson)(() =>
        {
            MapButtonController.Instance?.GoToTop();
            next();
        });
    };

    /// <summary>Not on a visit on which something else has introduced itself.</summary>
    private ChainStep DueAlone(MapFeature feature) => next =>
        (feature.IntroducesItselfWhenDue || !isFirstShowPopup) && IsHere && feature.CanAutoShowPopup is { } isDue && isDue() && !isFirstShowPopup
        && (feature is { FirstShow: null, FirstShowKey.Length: > 0 } ? OpenLate(feature, next) : Open(feature, next));

    /// <summary>Without a time of its own to introduce itself, the first time that it opens is its introduction.</summary>
    private bool OpenLate(MapFeature feature, Action next)
    {
        isFirstShowPopup = !feature.IsIntroduced;
        feature.Introduce();
        return Open(feature, next);
    }

    /// <summary>The first time that a feature shows itself; it is noted only when it really does.</summary>
    private ChainStep Introduction(MapFeature feature) => next =>
    {
        if (!IsHere || isFirstShowPopup || feature.FirstShow is not { } isDue || feature.IsIntroduced || !isDue())
        {
            return false;
        }
        feature.Introduce();
        isFirstShowPopup = true;
        return Open(feature, next);
    };

    /// <summary>The player may have left the map while something was open.</summary>
    private bool IsHere => Instance == this;

    private static bool Open(MapFeature feature, Action next)
    {
        feature.Open(next, location: feature.OpensAt);
        return true;
    }

    /// <summary>The gifts for all decorations so far, if any are due.</summary>
    private static bool GiveStars(Action next)
    {
        TopbarMapController.Instance?.CheckShowRewardStars(next);
        return TopbarMapController.Instance is not null;
    }

    private static bool OpenKeyBox(Action next)
    {
        TopbarMapController.Instance?.CheckShowRewardKey(next);
        return TopbarMapController.Instance is not null;
    }

    private bool ShowComingSoon(Action next)
    {
        if (!CanShowCoomingSoon())
        {
            return false;
        }
        UIController.Instance.InitUIComingSoon(next);
        return true;
    }

    /// <summary>Everything has been shown: the number of a won level goes up, and the play button may ask to be tapped.</summary>
    private static bool End(Action next)
    {
        MapButtonController.canShowHand = true;
        MapButtonController.Instance?.CallEffectLevel();
        EventDispatcher.instance.Dispatch(EventName.ShowHandPlay);
        return false;
    }
}
