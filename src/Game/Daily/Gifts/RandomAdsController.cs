namespace Lumaren.Game;

/// <summary>What villagers carry through the village: three boxes, of which the first opens for nothing once a day, and others for an ad.</summary>
public sealed partial class RandomAdsController : OneScreen<RandomAdsController>
{
    private const float UntilRewards = 1;

    /// <summary>A box is opening; the others wait. Whoever leaves meanwhile still sees what is in it.</summary>
    private bool isClickReward;

    /// <summary>Boxes that can still be opened today; none if the table has lost what is in them.</summary>
    public static int Left => !Table.Skip(1).Any(static row => row.Rate > 0 && row.Rewards.Count > 0) ? 0 : DailyRewardManager.data3.Num + DailyRewardManager.data3.Free - DailyRewardManager.CountAdsRandom;

    protected override bool HasFlyingGifts => isClickReward;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true, showBoost = true };

    protected override bool CoversMap => true;

    private static bool IsFreeLeft => Table is [{ Rewards.Count: > 0 }, ..] && DailyRewardManager.FreeRandomAds == 0 && DailyRewardManager.data3.Free != 0;

    private static List<RewardAdsMap> Table => GameConfigManager.Instance.tableRewardAdsmap.datas;

    protected override void OnDisable()
    {
        base.OnDisable();
        DecorateController.Instance?.CheckShowAds();
    }

    /// <summary>The free box stands anywhere among them.</summary>
    protected override void UpdateUI()
    {
        boxes[0].Place = Chance.Range(0, boxes.Length);
        ReloadUI();
    }

    private void ReloadUI()
    {
        foreach (var box in boxes)
        {
            box.Show(isFree: box == boxes[0] && IsFreeLeft, isLeft: Left > 0);
        }
    }

    private void Open(LuckyBox box, bool isFree)
    {
        if (isClickReward)
        {
            return;
        }
        if (!isFree && (box.IsOpen || Left <= 0))
        {
            UIController.Instance.ShowBubbleReward(
                BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.TEXT, this.Object, box.Position, strContent: Left > 0 ? "Info_NoAdsMap" : "Info_NoAdsMap2");
            return;
        }
        if (isFree)
        {
            SyncMemory.Give(() => Give(box, isFree, [Table[0].Rewards[0]]));
        }
        else
        {
            // Whoever breaks the ad off, or never sees one, can try again.
            Ads.Watch(this, "LuckyBox_Ads", "Click_AdsRewardMapRandom", () => Give(box, isFree, GetRandomReward()?.Rewards ?? []));
        }
    }

    /// <summary>The free gift is not among them.</summary>
    private static RewardAdsMap? GetRandomReward() => GiftDraw.Weighted([.. Table.Skip(1).Where(static row => row.Rewards.Count > 0)], static row => row.Rate);

    /// <summary>The gift is the player's before its box opens.</summary>
    private void Give(LuckyBox box, bool isFree, List<GameRewardItem> rewards)
    {
        isClickReward = true;
        GameUtils.SaveListGameRewardItem(rewards, isFree ? "LuckyBox_Free" : "LuckyBox_Ads", TYPE_ECONOMY.EARN, "Reward_AdsMapRandom", raiseEvents: false);
        DailyRewardManager.CountAdsRandom++;
        DailyRewardManager.FreeRandomAds += isFree ? 1 : 0;
        Analytics.TrackAdsRewardComplete("Reward_AdsMapRandom");
        Run(Reveal(box, isFree, rewards));
    }

    private IEnumerator<Wait> Reveal(LuckyBox box, bool isFree, List<GameRewardItem> rewards)
    {
        box.Open();
        AudioManager.Sound_BoxReward();
        yield return Wait.Seconds(UntilRewards);
        box.Settle(isFree);
        ReloadUI();
        isClickReward = false;
        UIController.Instance.ShowRewards(rewards, GiftsHaveLanded);
    }
}
