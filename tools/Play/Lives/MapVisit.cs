namespace Lumaren.Play.Lives;

/// <summary>One time on the map: answers whatever shows itself there, until the player can do what he likes, and remembers it.</summary>
internal sealed class MapVisit(HeadlessGame game, Hand hand, Ledger ledger)
{
    private const float Frame = 1 / 15f;
    private const float Reaction = 0.8f;
    private const int Longest = 150;
    private const int MostBoxes = 10;

    private readonly List<string> _popups = [];
    private readonly HashSet<Component> _seen = [];
    private readonly List<string> _others = [];
    private bool _isAsked;

    /// <summary>What opened by itself.</summary>
    public IReadOnlyList<string> Popups => _popups;

    /// <summary>All that wanted an answer: popups, gift boxes and lessons.</summary>
    public IReadOnlyList<string> Asked => [.. _popups, .. _others];

    /// <summary>What holds the map for ever; nothing if it goes on.</summary>
    public string? StuckAt { get; private set; }

    /// <summary>Villagers carry boxes that he would open.</summary>
    private bool HasBoxes => GameUtils.CheckUnlockFeature(DailyRewardManager.data3.LevelUnlock) && RandomAdsController.Left > 0
        && (DailyRewardManager.FreeRandomAds == 0 || hand.LikesAds);

    /// <summary>Waits until the map has shown all that was due.</summary>
    public void Arrive() => Answer(static () => MapButtonController.canShowHand);

    /// <summary>Stays for so many seconds, and answers whatever comes.</summary>
    public void Stay(float seconds)
    {
        var end = Clock.RealTime + seconds;
        Answer(() => Clock.RealTime >= end && MapButtonController.canShowHand);
    }

    /// <summary>Goes to a screen by himself, and answers it.</summary>
    public void Ask(Action open)
    {
        _isAsked = true;
        hand.BeginAgain();
        open();
        Answer(static () => true);
        _isAsked = false;
    }

    /// <summary>Takes the gifts of the day, those for ads too if he likes them. Nobody forgets what is free.</summary>
    public void TakeWhatIsFree()
    {
        if (DailyRewardManager.CanWatchAds() && (DailyRewardManager.CurrentTimes == 0 || hand.LikesAds))
        {
            Ask(static () => MapFeatures.Get("DailyReward").Open(typeShow: TYPE_POPUP.CLICK_OPEN));
        }
        for (var times = 0; times < MostBoxes && HasBoxes; times++)
        {
            Ask(static () => UIController.Instance.OpenPopupWindows("Prefabs/UI/Map/UIAdsRandom"));
        }
        while (hand.LikesAds && AdsFreeManager.CanshowAdsFreeGem())
        {
            AdsFreeManager.Give();
        }
    }

    /// <summary>Looks at the tasks of the day and at the season: takes what waits there, and begins what can be begun.</summary>
    public void LookAtBoards()
    {
        if (HappinessManager.CanShowButton() && !HappinessManager.CheckAllTaskCompleted())
        {
            Ask(static () => UIController.Instance.InitUIHappiness());
        }
        if (SeasonPassManager.CanShowButton())
        {
            Ask(static () => MapButtonController.Instance!.ClickSeasonPass());
        }
    }

    private void Answer(Func<bool> isOver)
    {
        var pause = Reaction;
        for (var seconds = 0f; seconds < Longest; seconds += Frame)
        {
            game.World.Step(Frame);
            Note();
            if (Hand.IsFree && isOver())
            {
                return;
            }
            if ((pause -= Frame) < 0)
            {
                pause = Reaction;
                hand.Tap();
            }
        }
        StuckAt = Hand.Top?.popupName ?? RewardBox.Instance?.GetType().Name
            ?? (UIController.Instance.isLoadingScene ? "the curtain" : UIController.Instance.imgOverlay.Active ? "something that keeps taps away" : "the map");
    }

    /// <summary>Rewards that follow something belong to it.</summary>
    private void Note()
    {
        foreach (var popup in UIController.Instance.OpenPopups.Select(static screen => screen.Get<PopWindowsBase>()).OfType<PopWindowsBase>())
        {
            if (!_seen.Add(popup))
            {
                continue;
            }
            if (popup is ConfirmLogin || !_isAsked && popup is not RewardPopup)
            {
                _popups.Add(popup.popupName[(popup.popupName.LastIndexOf('/') + 1)..]);
            }
            if (popup is DailyBonusController && DailyBonusManager.GetTimeDailyBonus())
            {
                ledger.AddLives("Reward_DailyBonus", ((DailyBonusController)popup).itemToday.lstReward);
            }
        }
        // A star of the village opens its box as soon as the last decoration stands.
        if (RewardBox.Instance is { } box && _seen.Add(box) && !_isAsked && !(box is UIRewardBox && _popups.Contains("UISelectDecor")))
        {
            _others.Add(box.GetType().Name);
        }
        if (TutorialManage.Instance is { hasTutorial: true, isTutorial: true } lessons)
        {
            // He has understood.
            _others.Add(lessons.KeySaveTut);
            TutorialManage.SetTutorial(lessons.KeySaveTut, 1);
            lessons.StopOnTutorials();
        }
    }
}
