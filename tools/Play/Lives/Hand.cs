namespace Lumaren.Play.Lives;

/// <summary>The one place that knows what a player taps on the map, and in whatever opens there.</summary>
internal sealed partial class Hand(HeadlessGame game)
{
    /// <summary>Boxes of chance that were left before the last one was opened; the same one does not open twice.</summary>
    private int _left = int.MaxValue;

    /// <summary>Watches every ad that pays.</summary>
    public bool LikesAds { get; init; }

    /// <summary>Answers the question whose progress counts: true for what the server has.</summary>
    public Func<bool> TakesServerCopy { get; init; } = static () => true;

    /// <summary>The screen that asks for something.</summary>
    public static PopWindowsBase? Top =>
        UIController.Instance.OpenPopups.LastOrDefault(static screen => screen.Exists() && screen.Active)?.Get<PopWindowsBase>();

    /// <summary>Nothing waits for the player: he can do what he likes.</summary>
    public static bool IsFree => Top is null && !RewardBox.Instance.Exists() && !UIController.Instance.isLoadingScene
        && !LoadingScreen.Instance.Exists() && !UIController.Instance.imgOverlay.Active && !Ads.IsShowing;

    /// <summary>The player goes to another screen by himself: boxes and quests that he has looked at count as new.</summary>
    public void BeginAgain() => (_left, _hasSeenQuests) = (int.MaxValue, false);

    /// <summary>Taps what the player would tap now, if there is something.</summary>
    public void Tap()
    {
        if (TutorialManage.Instance is { isTutorial: true } lessons && !Ads.IsShowing)
        {
            Follow(lessons);
        }
        else
        {
            TapScreen();
        }
    }

    /// <summary>Taps what the screen in front asks for, whatever a lesson points at.</summary>
    public void TapScreen()
    {
        if (World.Find<AdCard>() is { IsOver: false } ad)
        {
            // Watched to its end.
            Tap(ad.txtTime.Object.ActiveInScene ? null : ad.btnClaim.Object.ActiveInScene ? ad.btnClaim.Object : ad.btnClose.Object);
        }
        else if (RewardBox.Instance is { } box && box.Exists() && !(Top?.orderInLayer > box.Object.Get<Canvas>()!.Order))
        {
            Tap(box.btnTapToContinue.Object);
        }
        else if (Top is { Answers: true } screen)
        {
            Answer(screen);
        }
    }

    private void Answer(PopWindowsBase screen)
    {
        if (Explores && Explore(screen))
        {
            return;
        }
        if (WayOn(screen) is { } way)
        {
            Tap(way);
            return;
        }
        switch (screen)
        {
            case ConfirmLogin question:
                Tap(question.Object.Find(TakesServerCopy() ? "KeepServer" : "KeepLocal"));
                break;
            case UIAccountDeleted:
                game.Tap("Account/NewGame");
                break;
            case UIChooseDoctor choice:
                Tap(new[] { "ChooseDoctor/Choose", "ChooseDoctor/Welcome" }.Select(choice.Object.Find).FirstOrDefault(static button => button is { ActiveInScene: true }));
                break;
            case RateController { objRate.Active: true }:
                game.Tap("RateLater");
                break;
            case SelectOptionController offer:
                Tap(offer.isChangeDecor ? null : offer.btnChange);
                break;
            case PayCard card:
                Tap(card.btnBuy);
                break;
            case DailyRewardController gifts when DailyRewardManager.CanWatchAds() && (DailyRewardManager.CurrentTimes == 0 || LikesAds):
                Tap(DailyRewardManager.CurrentTimes == 0 ? gifts.groupFree : gifts.groupWatch);
                break;
            case RandomAdsController when DailyRewardManager.FreeRandomAds == 0:
                game.Tap("OpenFree");
                break;
            case RandomAdsController when LikesAds && RandomAdsController.Left < _left && RandomAdsController.Left > 0:
                _left = RandomAdsController.Left;
                game.Tap("OpenForAd");
                break;
            case MysteriousGiftController when LikesAds:
                game.Tap("WatchSurprise");
                break;
            case HappinessController board:
                Answer(board);
                break;
            case Mailbox letters:
                Answer(letters);
                break;
            case SSPIntroController:
                game.Tap("Go");
                break;
            case SeasonPassController season:
                Answer(season);
                break;
            case EventRacingController when EventRacingManager.ListItemLeaderBoard.Exists(static row => row.IsOwn) && EventRacingManager.ScoreOld != EventRacingManager.ScoreERCurrent:
                // His marker still rolls to where he is by now, and may find a gift there.
                break;
            case FashionWeekController week:
                Answer(week);
                break;
            case SSPGoldPassController when VillageBank.Purse >= SeasonPassManager.Passes[0].Price && !SeasonPassManager.HasGoldPass:
                game.Tap(SeasonPassManager.Passes[0].Bundle);
                break;
            case RewardPopup rewards:
                Tap(rewards.btnClaim);
                break;
            case { btnClose.Object: { ActiveInScene: true } close }:
                Tap(close);
                break;
            case { } when RewardBox.Instance.Exists():
                // Escape is dead as long as a box waits behind it.
                Tap(Claim(screen));
                break;
            default:
                game.Press(Key.Back);
                break;
        }
    }

    private void Tap(SceneObject? thing)
    {
        if (thing is { ActiveInScene: true })
        {
            TapAt(thing.Position);
        }
    }

    /// <summary>Taps what a lesson points at. Whoever has dragged it out of the window brings it back, if he can.</summary>
    private void Follow(TutorialManage lessons)
    {
        var thing = lessons.tutorialTarget.Shown.FirstOrDefault();
        if (!TapAt(thing is null ? game.World.Camera.Position : TutorialTarget.PointOf(thing)) && !lessons.objBlock.Active)
        {
            ScrollTo(thing!);
        }
    }

    /// <returns>False if that lies beside the window, where nobody can tap.</returns>
    private bool TapAt(Vector2 place)
    {
        var isSeen = game.World.Camera.Sees(place);
        if (isSeen)
        {
            game.TapAt(game.World.Camera.ToWindow(place));
        }
        return isSeen;
    }
}
