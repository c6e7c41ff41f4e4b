namespace Lumaren.Game;

/// <summary>The outfits that are given as a whole, by their number.</summary>
public static class TableFashionConfigReward
{
    public static Dictionary<int, FashionConfigRewardData> LoadLocalCfg() =>
        TableReader.Read<Dictionary<int, FashionConfigRewardData>>("FashionConfigReward");
}
