namespace Lumaren.Game;

/// <summary>One way to save a level that is all but lost.</summary>
public sealed class DontGiveUpData
{
    public string Name = "";
    public int PriceGem;

    /// <summary>How much it helps when it is paid for.</summary>
    public int indexGem;

    /// <summary>How much it helps for an ad.</summary>
    public int AdsIndex;

    public int NumAdsPurchaser;
    public int NumAdsNonePurchaser;
    public string EffectKey = "";
    public int LevelUnlock;
}
