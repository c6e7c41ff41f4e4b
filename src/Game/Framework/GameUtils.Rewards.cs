/*
 * Credits rewards to the player's data and draws random boosts. SaveGameRewardType and
 * SaveListGameRewardItem both end in SaveGameRewardItem, which picks by reward code the store that
 * takes the quantity, such as currency, hearts, fashion or a world map. Counted boosts are
 * translated through the BoostRewards table, since rewards and boosts are numbered differently.
 * RandomBoost only builds a list and credits nothing. Unlocked avatars and frames are kept as JSON
 * lists of ids, one key for each.
 */
namespace Lumaren.Game;

// What rewards do when they are given.
public static partial class GameUtils
{
    /// <summary>
    /// Gives the player one reward. With <paramref name="raiseEvents"/> the counters follow at once; without, whoever shows the
    /// reward lets them follow when its icon lands.
    /// </summary>
    public static void SaveGameRewardItem(GameRewardItem reward, string changeType, TYPE_ECONOMY type, string detail, bool raiseEvents)
    {
        var player = DataManager.GetDataModel();
        var (kind, quantity) = ((REWARD_TYPE)reward.type, reward.quantity);
        // Only coins and keys go to this map; DECO cards go to the current one whatever map_id
        // says.
        var map = reward.map_id == 0 ? GameSetting.IDWorldMap : reward.map_id;
        switch (kind)
        {
            case REWARD_TYPE.NO_ADS:
                player.iap.SetInt("No_ads", 1);
                break;
            case REWARD_TYPE.COIN:
                DataManager.Instance.AddWorldmapCoin(map, quantity, changeType, detail, type, raiseEvents);
                break;
            case REWARD_TYPE.GEM:
                player.currency.AddGem(quantity, type, changeType, detail, raiseEvents);
                break;
            case REWARD_TYPE.HEART:
                HeartController.AddHeart(quantity, raiseEvents);
                break;
            // Must stay above the unguarded case, which would otherwise take these too. Without
            // events the seconds are added to the backup instead: 600 and then 300 wait there as
            // 900.
            case REWARD_TYPE.INFINITY_HEART when raiseEvents:
                HeartController.AddTimeSecondsInfinity(quantity, true);
                break;
            case REWARD_TYPE.INFINITY_HEART:
                HeartController.TimeSecondsInfinityBackup = Amount.Plus(HeartController.TimeSecondsInfinityBackup, quantity);
                break;
            // Here the quantity is the id of the piece, and the part is counted from 1: HEAD (8)
            // gives 1, ACCESSORY (11) gives 4.
            case >= REWARD_TYPE.HEAD and <= REWARD_TYPE.ACCESSORY:
                player.fashion.AddFashion(quantity, kind - REWARD_TYPE.HEAD + 1);
                break;
            case >= REWARD_TYPE.SUPERMACHINE_INFI and <= REWARD_TYPE.ROBOTSERVICE_INFI:
                player.currency.AddBoostInfi(kind, changeType, detail, type, quantity, raiseEvents);
                // Reported under the reward's name, "Change_FREEZE_INFI", while a counted boost
                // goes by its BOOST_TYPE name, "Change_Freeze".
                TrackEventBoost(kind.ToString(), quantity, type, detail);
                break;
            case REWARD_TYPE.SKIP_LEVEL:
                player.iap.SetInt("RewardSkip", quantity);
                break;
            case REWARD_TYPE.NOADS_INF:
                player.currency.AddBoostInfi(kind, changeType, detail, type, quantity, raiseEvents);
                break;
            case REWARD_TYPE.AVATAR:
                SetListUnlockedAvatar(quantity);
                break;
            case REWARD_TYPE.FRAME:
                SetListUnlockedFrame(quantity);
                break;
            case REWARD_TYPE.DECO:
                var cards = DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap);
                cards.TotalCard = Amount.Plus(cards.TotalCard, quantity);
                // Without a top bar only the stored total changes.
                TopbarMapController.Instance?.UpdateCard();
                break;
            case REWARD_TYPE.POINT_SSP:
                player.seasonPass.AddScore(SeasonPassManager.ID, quantity, raiseEvents);
                break;
            case REWARD_TYPE.RANK_SSP:
                player.seasonPass.AddLevel(SeasonPassManager.ID, quantity, raiseEvents);
                break;
            case REWARD_TYPE.EMERALD:
                player.fashionWeek.SetcollectEmerald(quantity);
                break;
            case REWARD_TYPE.DOLA:
                player.currency.AddUSD(quantity, raiseEvents);
                break;
            case REWARD_TYPE.KEY:
                var keys = DataManager.Instance.GetDataWorldmap(map);
                keys.TotalKeys = Amount.Plus(keys.TotalKeys, quantity);
                break;
            default:
                // The check is needed because BoostOf answers Freeze for codes outside its table:
                // without it, SMILE or FASHION would be credited as a Freeze. With it they change
                // nothing.
                if (BoostRewards.IsBoost(kind))
                {
                    var boost = ConvertRewardTypeToBoostType(kind);
                    player.currency.AddBoost(boost, changeType, detail, type, quantity, raiseEvents);
                    TrackEventBoost(boost.ToString(), quantity, type, detail);
                }
                break;
        }
    }

    public static void SaveGameRewardType(REWARD_TYPE rewardType, int quantity, string changeType, TYPE_ECONOMY type, string detail, bool raiseEvents) =>
        SaveGameRewardItem(GameRewardItem.CreateNew(rewardType, quantity), changeType, type, detail, raiseEvents);

    /// <summary>Gives a list of rewards; those without a quantity are passed over.</summary>
    public static void SaveListGameRewardItem(
        IEnumerable<GameRewardItem?>? rewards, string changeType, TYPE_ECONOMY type, string detail, bool raiseEvents)
    {
        foreach (var reward in rewards ?? [])
        {
            // Null entries fail this pattern as well. Even NO_ADS, whose case ignores the
            // quantity, needs at least 1 to be given from a list.
            if (reward is { quantity: > 0 })
            {
                SaveGameRewardItem(reward, changeType, type, detail, raiseEvents);
            }
        }
    }

    public static void TrackEventBoost(string boostName, int quantity, TYPE_ECONOMY type, string detail) =>
        Analytics.TrackBoostChange("Change_" + boostName, detail, type, ("BoostName", boostName), ("ValueChange", Words.Digits(quantity)));

    /// <summary>
    /// A boost that is not in the table gives NONE.
    /// </summary>
    public static REWARD_TYPE ConvertBoostTypeToRewardType(BOOST_TYPE boostType) => BoostRewards.RewardOf(boostType);

    /// <summary>
    /// Ask BoostRewards.IsBoost first, as Freeze can also mean that nothing was found.
    /// </summary>
    public static BOOST_TYPE ConvertRewardTypeToBoostType(REWARD_TYPE rewardType) => BoostRewards.BoostOf(rewardType);

    /// <summary>Draws boosts of the three kinds that a level can use at any moment.</summary>
    public static List<GameRewardItem> RandomBoost(int quantity)
    {
        var drawn = new List<GameRewardItem>();
        for (var i = 0; i < quantity; i++)
        {
            // The numbers 0 to 2 are Freeze, Rocket and RobotService, so the order of BOOST_TYPE
            // decides what can be drawn.
            var boost = (BOOST_TYPE)Chance.Range(0, 3);
            // Equal draws are merged: Freeze, Rocket, Freeze becomes Freeze 2 and Rocket 1. The
            // list has at most three entries, and their quantities add up to the number asked for.
            GameRewards.AddToListReward(drawn, GameRewardItem.CreateNew(ConvertBoostTypeToRewardType(boost), 1));
        }
        return drawn;
    }

    public static void SetListUnlockedAvatar(int idAvatar) => AddUnlocked("unlocked_avatars", idAvatar);

    public static void SetListUnlockedFrame(int idFrame) => AddUnlocked("unlocked_frames", idFrame);

    public static List<int> GetListUnlockedAvatar() => Unlocked("unlocked_avatars");

    public static List<int> GetListUnlockedFrame() => Unlocked("unlocked_frames");

    private static List<int> Unlocked(string key) => DataManager.GetDataModel().common.Read<List<int>>(key);

    /// <summary>
    /// Rewrites the whole list with the id at its end: [1, 4] and 7 become [1, 4, 7].
    /// </summary>
    private static void AddUnlocked(string key, int id) =>
        DataManager.GetDataModel().common.SetString(key, Json.Write(new List<int>([.. Unlocked(key), id])));
}
