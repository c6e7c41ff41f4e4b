namespace Lumaren.Game;

/// <summary>A surprise for an ad: now and then after some won or some lost levels, or when a task of the day leads to it.</summary>
public sealed partial class MysteriousGiftController : OneScreen<MysteriousGiftController>
{
    private const float UntilRewards = 0.6f;

    // The occasions, as the player's progress counts them.
    private const string OpenGame = "opengame";
    private const string Won = "win";
    private const string Lost = "lose";

    /// <summary>What has brought the surprise that is open.</summary>
    private static string s_occasion = OpenGame;

    private static bool isShowOpenGame;

    private bool _isOpening;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true, showHeart = true };

    protected override bool CoversMap => true;

    private static DataCommon Store => DataManager.GetDataModel().common;

    private static TableConfigBoxReward Rules => GameConfigManager.Instance.tableConfigBoxReward;

    /// <summary>Whether there is an occasion now. Each is used up by asking; while there is no ad to open the surprise with, they wait.</summary>
    public static bool CanAutoShowPopup()
    {
        if (!Ads.IsReady)
        {
            return false;
        }
        if (!isShowOpenGame && Rules.MySteryOpenGame.Condition == 1 && IsOpen(Rules.MySteryOpenGame, OpenGame))
        {
            isShowOpenGame = true;
            return true;
        }
        if (GameSetting.streakWinMysteriousGift >= Rules.MysteryWin.Condition && IsOpen(Rules.MysteryWin, Won))
        {
            GameSetting.streakWinMysteriousGift = 0;
            s_occasion = Won;
            return true;
        }
        if (GameSetting.streakLoseMysteriousGift >= Rules.MysteryLose.Condition && IsOpen(Rules.MysteryLose, Lost))
        {
            GameSetting.streakLoseMysteriousGift = 0;
            s_occasion = Lost;
            return true;
        }
        return false;
    }

    /// <summary>With a new day the gifts for runs of wins and losses can be had again.</summary>
    public static void ResetData()
    {
        foreach (var counter in (ReadOnlySpan<string>)[Taken(Won), Taken(Lost), Dismissed(Lost), Dismissed(Won), Dismissed(OpenGame)])
        {
            Store.SetInt(counter, 0);
        }
    }

    public override void OnClickBtnClose()
    {
        if (!_isOpening)
        {
            DataSyncUtils.ByItself(static () => Count(Dismissed(s_occasion)));
            base.OnClickBtnClose();
        }
    }

    /// <summary>Whoever taps beside it may have meant the box.</summary>
    public override void OnClickBtnOutside() { }

    protected override void OnStart() => gift.ShowBox();

    protected override void OnDisable()
    {
        base.OnDisable();
        s_occasion = OpenGame;
    }

    private static string Taken(string occasion) => $"mysterious_{occasion}_count";

    private static string Dismissed(string occasion) => $"mysterious_showbubble_{occasion}_count";

    private static void Count(string key) => Store.SetInt(key, Store.GetInt(key) + 1);

    private static bool IsOpen(ConfigBoxRewardData rules, string occasion) =>
        GameConfigManager.Instance.tableRewardConfig.Mystery.Count > 0 && GameUtils.CheckUnlockFeature(rules.LevelUnlock) && Store.GetInt(Taken(occasion)) < rules.Num;

    private static List<GameRewardItem> RandomReward()
    {
        var rows = GameConfigManager.Instance.tableRewardConfig.Mystery;
        var row = rows[Chance.Range(0, rows.Count)];
        return row.With(GameUtils.RandomBoost(row.Boost));
    }

    private void OnClickBtnWatch()
    {
        if (!_isOpening)
        {
            Ads.Watch(this, "MysteriousGift", "Click_MysteriousGift", Give);
        }
    }

    /// <summary>The gift is the player's before its box opens.</summary>
    private void Give()
    {
        _isOpening = true;
        Count(Taken(s_occasion));
        var rewards = RandomReward();
        GameUtils.SaveListGameRewardItem(rewards, "AdsMyster", TYPE_ECONOMY.EARN, "Reward_AdsMyster", raiseEvents: false);
        Analytics.TrackAdsRewardComplete("Click_MysteriousGift");
        Deeds.SurpriseTaken();
        Run(Open(rewards));
    }

    private IEnumerator<Wait> Open(List<GameRewardItem> rewards)
    {
        gift.OpenBox();
        AudioManager.Sound_BoxReward();
        yield return Wait.Seconds(UntilRewards);
        var closed = onHideCallBack;
        OnHide(false);
        UIController.Instance.ShowRewards(rewards, closed);
    }
}
