namespace Lumaren.Game;

/// <summary>Where the outfits are downloaded from.</summary>
public static class TableFashions
{
    public static FashionData LoadLocalCfg() => TableReader.Read<FashionData>("FashionDownload");
}
