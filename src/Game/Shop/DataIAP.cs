namespace Lumaren.Game;

/// <summary>Purchases and the state of offers.</summary>
public sealed class DataIAP : DataManagerBase
{
    public override string StorageKeyPrefix => "IAP";

    /// <summary>The player's segment; chooses the piggy bank.</summary>
    public string UserType
    {
        get => GetString("user_type", "F0");
        set => SetString("user_type", value);
    }

    /// <summary>Money spent on purchases.</summary>
    public float TotalBuyIAP
    {
        get => GetFloat("TotalBuyIAP", 0);
        set => SetFloat("TotalBuyIAP", value);
    }

    /// <summary>When the next free gem can be had.</summary>
    public string TimeCountDownFreeGem
    {
        get => GetString("TimeCountDownFreeGem", "");
        set => SetString("TimeCountDownFreeGem", value);
    }
}
