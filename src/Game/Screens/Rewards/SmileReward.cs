namespace Lumaren.Game;

/// <summary>What is in the box that smiles open.</summary>
public static class SmileReward
{
    /// <summary>The first box is always the same; later ones hold no boosts by chance.</summary>
    public static List<GameRewardItem> Draw()
    {
        var rows = GameConfigManager.Instance.tableRewardConfig.SmileReward;
        var plain = rows.FindAll(static row => row.Boost == 0);
        var row = DataManager.GetDataModel().currency.currentStepSmile == 0 ? rows[0] : plain[Chance.Range(0, plain.Count)];
        return row.With(GameUtils.RandomBoost(row.Boost));
    }
}
