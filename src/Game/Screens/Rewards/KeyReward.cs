namespace Lumaren.Game;

/// <summary>What is in the box that the keys of won levels open.</summary>
public static class KeyReward
{
    private const string FirstTimeClaimGift = "FirstTimeClaimGift";

    /// <summary>The boosts that can be drawn, by their rows in the boost table.</summary>
    private static readonly int[] s_boosts = [1, 2, 3, 6, 7, 8, 9, 10, 11, 12];

    /// <summary>Draws the rewards of one box. The very first one always holds the same.</summary>
    public static List<GameRewardItem> Draw()
    {
        var row = DrawRow(GameConfigManager.Instance.tableRewardConfig.KeyReward);
        return row.With(DrawBoosts(row.Boost));
    }

    private static ConfigRewardData DrawRow(List<ConfigRewardData> rows)
    {
        // Whoever signs out takes the mark from the device, but not the boxes that he has opened.
        if (Preferences.GetText(FirstTimeClaimGift) != "OK" && DataManager.GetDataModel().currency.TotalBoxKey == 0)
        {
            Preferences.SetText(FirstTimeClaimGift, "OK");
            return rows[0];
        }
        var hasBoosts = GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableLevelUnlockFeature.Level_UnlockBoost_1);
        var open = rows.FindAll(row => row.Boost == 0 || hasBoosts);
        return open.Count > 0 ? open[Chance.Range(0, open.Count)] : rows[0];
    }

    /// <summary>All different, and only those that the player can use already.</summary>
    private static IEnumerable<GameRewardItem> DrawBoosts(int count)
    {
        var open = s_boosts.Select(static id => ConnectDB.dictBooster[id]).Where(static boost => GameUtils.CheckUnlockFeature(boost.LevelUnlock)).ToList();
        for (; count > 0 && open.Count > 0; count--)
        {
            var boost = open[Chance.Range(0, open.Count)];
            open.Remove(boost);
            yield return GameRewardItem.CreateNew((REWARD_TYPE)boost.ID_Reward, 1);
        }
    }
}
