namespace Lumaren.Game;

/// <summary>Medals to buy when a season nears its end.</summary>
public static class SpeedUpPackManager
{
    public static readonly TimedOffer Offer = new("SpeedUpPack")
    {
        Item = static () => GameConfigManager.Instance.tableStore.BonusPass.FirstOrDefault(),
        CanShowButton = CanShowButton,
        CanAutoShowPopup = static () => false,
        Event = SeasonPassManager.Event,
        SecondsLeft = static () => SeasonPassManager.Event.SecondsLeft,
        ClosesAtEnd = true,
        AdLeadsOn = false,
        SaveData = static _ => Analytics.TrackSSP(("Type", "SpeedUpPack")),
    };

    /// <summary>Not while the way to the last step is shorter than what it brings: nobody pays for medals that lead nowhere.</summary>
    public static bool CanShowButton() =>
        GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableLevelUnlockFeature.Level_unlock_IAP_SSP)
        && SeasonPassManager.CanShowButton() && SeasonPassManager.Event.SecondsLeft < SeasonPassManager.data.UnlockBonusPoint
        && Offer.Item() is { Rewards: [var medals, ..] } && medals.quantity <= SeasonPassManager.PointsLeft;
}
