namespace Lumaren.Game;

// What is offered, and for what.
public sealed partial class NeedMoreController
{
    /// <summary>So many ads a day for all chances together. The table can give another number to whoever has bought something.</summary>
    private int NumAds => GameSetting._typeUser == TYPE_USER.IAA || GameSetting._typeUser == TYPE_USER.ORGANIC && Player.currency.TotalBuyIAP == 0
        ? Table.NMT.NumAdsNonePurchaser + Table.Patient.NumAdsNonePurchaser + Table.NMC.NumAdsNonePurchaser + Table.NSC.NumAdsNonePurchaser
        : data.NumAdsPurchaser;

    /// <summary>A run of the rush counts, unless the player gives it up.</summary>
    private static bool IsSafe =>
        GameSetting.ModeGameplay == PlayKind.Rush && EventEmergencyRushManager.Event.Runs && GameSetting._CoinCusFinish > 0;

    private void ShowChance()
    {
        var kind = dguType.ToString();
        txtHeader.SetTextI18n("Rescue/Title_" + kind);
        imgIcon1.Image.Picture = GameUtils.GetRewardIcon(
            dguType == DGU_TYPE.PATIENCE ? REWARD_TYPE.PATIENCE : BoostRewards.RewardOf(Boost), REWARD_SIZE.LARGE);
        objTrash.Active = dguType == DGU_TYPE.NSC;
        var missing = GameSetting.GoalLevel - GameSetting.Reached;
        txtContent1.SetTextI18n(
            dguType is DGU_TYPE.NMT or DGU_TYPE.NMC ? "Rescue/Missing" + GameSetting.Type : "Rescue/Content_" + kind, I18nExtension.Number(missing));
        if (IsSafe)
        {
            txtContent1.SetTextI18n("Rescue/Safe", I18nExtension.Number(GameSetting._CoinCusFinish));
        }
        if (dguType == DGU_TYPE.PATIENCE && CusController.Instance._ListCus.Find(static cus => cus.timeCus <= 0) is { } leaving
            && PatientData.GetPatientData(leaving.idPatient) is { } look)
        {
            figure.Show(look.skinName + PatientTemplate.ClothesHere, "Angry");
        }
        txtEffect1.SetTextI18n("Rescue/Effect_" + kind, I18nExtension.Number(data.indexGem));
    }

    /// <summary>A boost that the player has is free; then gems; whoever is short of them can watch an ad.</summary>
    private void ReLoadUI()
    {
        var owned = Player.currency.GetBoost(Boost);
        btnBuyBoost.Icon!.Image.Picture = owned > 0
            ? GameUtils.GetRewardIcon(BoostRewards.RewardOf(Boost), REWARD_SIZE.SMALL)
            : Pictures.Get("ui/gem");
        btnBuyBoost.Label.SetTextI18n(owned > 0 ? "Rescue/Use" : GameSetting.GetExactFormat(data.PriceGem));
        txtOwned.SetTextI18n("Rescue/Owned", I18nExtension.Number(owned));
        txtOwned.Object.Parent!.Active = owned > 0;
        btnWatchAds.Active = owned == 0 && !GameUtils.CheckEnoughGem(data.PriceGem, out _) && Player.common.GetInt(AdsToday) < NumAds && Ads.IsReady;
        btnWatchAds.Label.SetTextI18n("Rescue/Ad_" + dguType, I18nExtension.Number(data.AdsIndex));
        btnBuyBoost.At = btnBuyBoost.At with { X = btnWatchAds.Active ? 160 : 0 };
    }
}
