/*
 * Hands the rewards of a letter one by one to the place in the player's data that keeps their
 * kind. The public Apply settles which map is meant, and the private one chooses the place by
 * kind. MailGift.Take calls it only for letters that set values, has left out quantities of zero
 * or less before, and refreshes the top bar afterwards.
 */
namespace Lumaren.Game;

/// <summary>What some letters bring is not added to what the player has, but takes its place: so mistakes are put right.</summary>
public static class ForcedSettings
{
    private const string Why = "Email";
    private const string What = "Email_ForceSet";
    /// <summary>
    /// Goes with boosts, both counted and timed, where coins and gems take Why and What; the
    /// letter's type goes beside it as detail.
    /// </summary>
    private const string Boost = "CLAIM_EMAIL";

    /// <param name="values">What the player has from now on.</param>
    /// <param name="detail">Names the kind of letter in reports.</param>
    public static void Apply(IEnumerable<GameRewardItem> values, string detail)
    {
        // Order counts when a kind comes twice: of two key rewards for the same map, the later one
        // stays.
        foreach (var value in values)
        {
            // A map_id of 0 stands for the map the player is in: if IDWorldMap is 2, coins with
            // map_id 0 go to map 2, and those with map_id 1 to map 1. Only coins and keys make use
            // of it.
            Apply((REWARD_TYPE)value.type, value.quantity, value.map_id == 0 ? GameSetting.IDWorldMap : value.map_id, detail);
        }
    }

    private static void Apply(REWARD_TYPE kind, int quantity, int map, string detail)
    {
        var player = DataManager.GetDataModel();
        switch (kind)
        {
            case REWARD_TYPE.NO_ADS:
                player.iap.SetInt("No_ads", quantity);
                break;
            case REWARD_TYPE.COIN:
                DataManager.Instance.SetWorldmapCoin(map, quantity, Why, What, false);
                break;
            case REWARD_TYPE.GEM:
                player.currency.SetGem(quantity, TYPE_ECONOMY.FORCESET, Why, What, false);
                break;
            case REWARD_TYPE.HEART:
                HeartController.AddHeart(quantity, false);
                break;
            case REWARD_TYPE.INFINITY_HEART:
                HeartController.AddTimeSecondsInfinity(quantity, false);
                break;
            // Catches each kind whose number lies between these two, so a kind put between them in
            // the enum lands here as well. EmailDetail.AmountOf divides the quantities of the same
            // range by 60 to show minutes, so 1800 is half an hour.
            case >= REWARD_TYPE.SUPERMACHINE_INFI and <= REWARD_TYPE.ROBOTSERVICE_INFI:
                player.currency.SetBoostInfi(kind, Boost, detail, quantity, false);
                break;
            case REWARD_TYPE.AVATAR:
                GameUtils.SetListUnlockedAvatar(quantity);
                break;
            case REWARD_TYPE.FRAME:
                GameUtils.SetListUnlockedFrame(quantity);
                break;
            case REWARD_TYPE.POINT_SSP:
                player.seasonPass.AddScore(SeasonPassManager.ID, quantity, false);
                break;
            case REWARD_TYPE.RANK_SSP:
                player.seasonPass.AddLevel(SeasonPassManager.ID, quantity, false);
                break;
            case REWARD_TYPE.DOLA:
                player.currency.SetUSD(quantity, false);
                break;
            case REWARD_TYPE.KEY:
                // Nothing is added here: whoever has 5 keys and gets a quantity of 2 has 2
                // afterwards.
                DataManager.Instance.GetDataWorldmap(map).TotalKeys = quantity;
                break;
            default:
                // A kind that is neither named above nor a boost changes nothing, and the loop
                // goes on with the next reward.
                if (BoostRewards.IsBoost(kind))
                {
                    var boost = GameUtils.ConvertRewardTypeToBoostType(kind);
                    player.currency.SetBoost(boost, Boost, detail, quantity, false);
                    GameUtils.TrackEventBoost(boost.ToString(), quantity, TYPE_ECONOMY.FORCESET, What);
                }
                break;
        }
    }
}
