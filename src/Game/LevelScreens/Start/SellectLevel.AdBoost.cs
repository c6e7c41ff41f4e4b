/*
 * Offers one boost for an ad on the start card. OfferAdBoost decides whether the button shows and
 * which boost it names; a watched ad sets _isWatched and refreshes the offer. ClickPlay then calls
 * GiveAdBoost, which puts the boost into the purse, and chooses it before the chosen boosts are
 * paid for.
 */
namespace Lumaren.Game;

// Whoever lives on ads and keeps losing can have a boost for one.
public sealed partial class SellectLevel
{
    private BOOST_TYPE boostType;

    /// <summary>The ad has been watched; the boost comes with Play, for this level.</summary>
    private bool _isWatched;

    private static DataCurrency Purse => DataManager.GetDataModel().currency;

    private void OfferAdBoost()
    {
        var offer = GameConfigManager.Instance.tableConfigAdsReward.AdsBoostLose;
        // A watched ad is enough by itself. Watching sets CountGameLose to 0, so with a Goal of 1
        // or more the second half would hide the button again.
        btnAdsBoost.Active = _isWatched
            || GameSetting._typeUser == TYPE_USER.IAA && GameUtils.CheckUnlockFeature(offer.LevelUnlock) && GameSetting.CountGameLose >= offer.Goal;
        btnAdsBoost.Button.Interactable = !_isWatched;
        _adSign.Image.Picture = Pictures.Get(_isWatched ? "ui/check" : "ui/ad-white");
        btnPlay.At = btnPlay.At with { X = btnAdsBoost.Active ? 165 : 0 };
        // Worked out anew at each call from the last loss and the purse. After PatientLeft, a
        // player with a Rocket and no DoctorSkill is offered DoctorSkill; one with both, or with
        // neither, is offered Rocket.
        boostType = Suggest();
        btnAdsBoost.Icon!.Image.Picture = GameUtils.GetRewardIcon(BoostRewards.RewardOf(boostType), REWARD_SIZE.SMALL);
    }

    /// <summary>What would have helped in the level that was lost last.</summary>
    private static BOOST_TYPE Suggest() => GameSetting.TypeGameLose switch
    {
        LoseKind.ThingThrownAway => BOOST_TYPE.DoctorSkill,
        LoseKind.PatientLeft when Has(BOOST_TYPE.Rocket) && !Has(BOOST_TYPE.DoctorSkill) => BOOST_TYPE.DoctorSkill,
        LoseKind.TooFewCoins => BOOST_TYPE.DoubleRevenue,
        LoseKind.TooFewPatients when Has(BOOST_TYPE.Rocket) && !Has(BOOST_TYPE.SuperMachine) => BOOST_TYPE.SuperMachine,
        LoseKind.TooFewPatients when Has(BOOST_TYPE.Rocket) && !Has(BOOST_TYPE.DoctorSkill) => BOOST_TYPE.DoctorSkill,
        _ => BOOST_TYPE.Rocket,
    };

    private static bool Has(BOOST_TYPE boost) => Purse.GetBoost(boost) > 0;

    private void OnClickBtnWatch()
    {
        Ads.Watch(this, "AdsBuyBoost", "AdsBuyBoost", () =>
        {
            _isWatched = true;
            GameSetting.CountGameLose = 0;
            OfferAdBoost();
            Analytics.TrackAdsRewardComplete("AdsBoostLose");
        });
    }

    private bool GiveAdBoost()
    {
        if (!_isWatched)
        {
            return false;
        }
        // Cleared first, so one ad gives one boost; a further call returns false.
        _isWatched = false;
        Purse.AddBoost(boostType, "AdsBoostLose", "AdsBoostLose_" + boostType, TYPE_ECONOMY.BOUGHTGEM, 1, raiseEvents: true);
        return true;
    }
}
