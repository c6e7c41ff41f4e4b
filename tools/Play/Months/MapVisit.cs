namespace Lumaren.Play.Months;

/// <summary>Opens the map and answers whatever shows itself there, until the player can do what he wants.</summary>
internal sealed class MapVisit(HeadlessGame game, Way way, Ledger ledger)
{
    private const float Frame = 1 / 15f;
    private const float Reaction = 0.8f;
    private const int Longest = 90;

    private readonly List<string> _popups = [];
    private readonly HashSet<Component> _seen = [];
    private readonly List<string> _others = [];
    private bool _isAsked;

    /// <summary>Boxes that were left before the last one was tapped.</summary>
    private int _left = int.MaxValue;

    /// <summary>What opened by itself.</summary>
    public IReadOnlyList<string> Popups => _popups;

    /// <summary>All that wanted an answer: popups that do not go by themselves, gift boxes and lessons.</summary>
    public IReadOnlyList<string> Asked => [.. _popups.Where(static popup => popup != "UIAchievementNoti"), .. _others];

    /// <summary>What holds the map for ever; nothing if it goes on.</summary>
    public string? StuckAt { get; private set; }

    public void Open()
    {
        GameSetting.GetCurrentSceneMap();
        GameSetting.isCheckAutoShowPopup = MapButtonController.canShowHand = false;
        game.World.Scenes.Load(GameSetting.CurrentSceneMap);
        Answer(static () => MapButtonController.canShowHand);
    }

    /// <summary>Goes to a screen by himself, and answers it.</summary>
    public void Ask(Action open)
    {
        (_isAsked, _left) = (true, int.MaxValue);
        open();
        Answer(static () => true);
        _isAsked = false;
    }

    private static PopWindowsBase? Top => UIController.Instance.OpenPopups.LastOrDefault(static screen => screen.Exists() && screen.Active)?.Get<PopWindowsBase>();

    private void Answer(Func<bool> isOver)
    {
        var hand = Reaction;
        for (var seconds = 0f; seconds < Longest; seconds += Frame)
        {
            game.World.Step(Frame);
            Note();
            if (Top is null && RewardBox.Instance is null && !UIController.Instance.isLoadingScene && isOver())
            {
                return;
            }
            if ((hand -= Frame) < 0)
            {
                hand = Reaction;
                Tap();
            }
        }
        StuckAt = Top?.popupName ?? RewardBox.Instance?.GetType().Name ?? "the map";
    }

    /// <summary>Rewards that follow something belong to it.</summary>
    private void Note()
    {
        foreach (var popup in UIController.Instance.OpenPopups.Select(static screen => screen.Get<PopWindowsBase>()).OfType<PopWindowsBase>())
        {
            if (_seen.Add(popup) && !_isAsked && popup is not RewardPopup)
            {
                _popups.Add(popup.popupName[(popup.popupName.LastIndexOf('/') + 1)..]);
            }
        }
        if (RewardBox.Instance is { } box && _seen.Add(box))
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

    private void Tap()
    {
        if (RewardBox.Instance is { btnTapToContinue.Object.Active: true } box)
        {
            game.TapAt(game.World.Camera.ToWindow(box.btnTapToContinue.Object.Position));
            return;
        }
        switch (Top)
        {
            case { Answers: false }:
                break;
            case UIChooseDoctor doctor:
                doctor.BtnSaveSetDoctor();
                doctor.BtnSaveGenderDoctor();
                break;
            case DailyBonusController calendar when DailyBonusManager.GetTimeDailyBonus():
                // The game does not report lives.
                ledger.Add("Reward_DailyBonus", calendar.itemToday.lstReward.Where(static gift => gift.type == (int)REWARD_TYPE.INFINITY_HEART).Sum(static gift => Ledger.InCoins(REWARD_TYPE.INFINITY_HEART, gift.quantity)));
                calendar.OnBackKey();
                break;
            case SelectOptionController { isChangeDecor: false } offer:
                offer.ChangeDecor();
                break;
            case SelectOptionController:
                break;
            case PayCard:
                game.Tap("Pay/Buy");
                break;
            case DailyRewardController gifts when DailyRewardManager.CanWatchAds() && (DailyRewardManager.CurrentTimes == 0 || way == Way.Ads):
                gifts.OnClickBtnWatch();
                break;
            case RandomAdsController when DailyRewardManager.FreeRandomAds == 0:
                game.Tap("OpenFree");
                break;
            // One for each time that he comes: the same box does not open twice.
            case RandomAdsController when way == Way.Ads && RandomAdsController.Left < _left && RandomAdsController.Left > 0:
                _left = RandomAdsController.Left;
                game.Tap("OpenForAd");
                break;
            case MysteriousGiftController when way == Way.Ads:
                game.Tap("WatchSurprise");
                break;
            case { } popup:
                popup.OnBackKey();
                break;
        }
    }
}
