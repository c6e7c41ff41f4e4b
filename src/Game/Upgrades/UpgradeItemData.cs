namespace Lumaren.Game;

/// <summary>Something that can be upgraded, rank by rank.</summary>
public sealed class UpgradeItemData
{
    public string Group = "";
    public int ID;
    public string NameGroup = "";

    /// <summary>The player level from which it can be bought.</summary>
    public int LevelUnlock;

    public int MaxRank;

    /// <summary>Robots and comforts come with their second rank. At the first one there is none.</summary>
    public int EmptyRanks => Group is "AutoDevice" or "Patience" ? 1 : 0;

    /// <summary>First list of values by rank.</summary>
    public List<int> Property1 = [];

    public List<int> Default = [];

    /// <summary>Second list of values by rank.</summary>
    public List<int> Property2 = [];

    /// <summary>Price of the step from each rank to the next.</summary>
    public List<int> Price = [];

    /// <summary>What each further rank costs more, beyond the list.</summary>
    public int PlusPrice;

    public string NameKey = "";
    public string DetailKey = "";
    public string EffectKey1 = "";
    public string EffectKey2 = "";
    public string EffectProperty1 = "";
    public string EffectProperty2 = "";
    public string IconName = "";
    public int ChangeIcon;
    public int ItemType;
    public int DevicesUpgradeImage;

    /// <summary>How warmly it is recommended at each rank.</summary>
    public List<int> IndexRCM = [];

    public int priceAds;
}
