namespace Lumaren.Game;

/// <summary>
/// Encourages, once, whoever loses again and again while there are coins to spend. Nothing asks for it yet: the pack waits behind
/// a button that the map does not show.
/// </summary>
public static class NeverGiveUpManager
{
    private const string Purchased = "NeverGiveUp_purchased";
    private const string Showed = "NeverGiveUp_showed";
    private const int Losses = 3;
    private const int Coins = 101;

    public static readonly OfferTime Time = new("NeverGiveUp_time");

    public static readonly TimedOffer Offer = new("NeverGiveUp")
    {
        Item = static () => GameConfigManager.Instance.tableStore.NeverGiveUp.FirstOrDefault(),
        CanShowButton = CanShowButton,
        CanAutoShowPopup = CanAutoShowPopup,
        SecondsLeft = static () => Time.SecondsLeft,
        SaveData = static _ => Store.SetInt(Purchased, 1),
        Purchase = static item => new(item, "NeverGiveUp", "NeverGive", "Buy_NeverGive"),
        AdLeadsOn = false,
    };

    private static DataIAP Store => DataManager.GetDataModel().iap;

    /// <summary>It can be had, and the player was not cheered up after his first loss.</summary>
    private static bool IsFor => Offer.Item() is not null && Store.GetInt(Purchased) != 1 && Store.GetInt("DontGiveUp_showed") == 0
        && GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableLevelUnlockFeature.Level_unlock_NeverGiveUp);

    /// <summary>Whether it stands.</summary>
    public static bool CanShowButton() => IsFor && Time.IsRunning;

    /// <summary>It opens by itself once in a player's life, after some losses without a win between them.</summary>
    public static bool CanAutoShowPopup()
    {
        if (!IsFor || Time.IsOver || Store.GetInt(Showed) != 0
            || DataManager.Instance.GetWorldmapCoin(GameSetting.IDWorldMap) < Coins || GameSetting.streakLoseNeverGiveUp < Losses)
        {
            return false;
        }
        Store.SetInt("NeverGiveUp_first_show", 1);
        Store.SetInt(Showed, 1);
        GameSetting.streakLoseNeverGiveUp = 0;
        Time.RunsOrStarts(Offer.Item()!.Time);
        return true;
    }
}
