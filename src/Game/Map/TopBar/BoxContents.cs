namespace Lumaren.Game;

/// <summary>What is in the boxes that smiles and keys open.</summary>
public static class BoxContents
{
    /// <summary>The boosts that a box can hold, by their row in the table.</summary>
    private static readonly int[] s_boosts = [1, 2, 3, 6, 7, 8, 9, 10, 11, 12];

    private static TableRewardConfig Table => GameConfigManager.Instance.tableRewardConfig;

    private static bool IsFirstKeyBox => Preferences.GetText("FirstTimeClaimGift") != "OK";

    /// <summary>The first box is always the same; later ones hold no boosts by chance.</summary>
    public static List<GameRewardItem> DrawSmiles()
    {
        var row = DataManager.GetDataModel().currency.currentStepSmile == 0 ? Table.SmileReward[0] : Draw(Table.SmileReward, withBoosts: false);
        return Contents(row, GameUtils.RandomBoost(row.Boost));
    }

    /// <summary>The first box is always the same; later ones hold boosts once the player knows them.</summary>
    public static List<GameRewardItem> DrawKeys()
    {
        var knowsBoosts = GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableLevelUnlockFeature.Level_UnlockBoost_1);
        var row = IsFirstKeyBox ? Table.KeyReward[0] : Draw(Table.KeyReward, knowsBoosts);
        Preferences.SetText("FirstTimeClaimGift", "OK");
        return Contents(row, DrawBoosts(row.Boost));
    }

    private static ConfigRewardData Draw(List<ConfigRewardData> rows, bool withBoosts)
    {
        var open = withBoosts ? rows : rows.FindAll(static row => row.Boost == 0);
        return open[Chance.Range(0, open.Count)];
    }

    /// <summary>So many different ones of those that the player can use already.</summary>
    private static List<GameRewardItem> DrawBoosts(int count)
    {
        var open = s_boosts.Select(static id => ConnectDB.dictBooster[id])
            .Where(static boost => GameUtils.CheckUnlockFeature(boost.LevelUnlock)).ToList();
        var drawn = new List<GameRewardItem>();
        while (drawn.Count < count && open.Count > 0)
        {
            var place = Chance.Range(0, open.Count);
            drawn.Add(GameRewardItem.CreateNew((REWARD_TYPE)open[place].ID_Reward, 1));
            open.RemoveAt(place);
        }
        return drawn;
    }

    private static List<GameRewardItem> Contents(ConfigRewardData row, List<GameRewardItem> boosts)
    {
        var money = GameRewardItem.Pair([(int)REWARD_TYPE.COIN, (int)REWARD_TYPE.GEM], [row.Coin, row.Gem]);
        return [.. money.Where(static reward => reward.quantity > 0), .. boosts, .. row.Rewards];
    }
}
