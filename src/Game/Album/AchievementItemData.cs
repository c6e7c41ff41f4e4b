namespace Lumaren.Game;

/// <summary>An achievement and the goals of its levels.</summary>
public sealed class AchievementItemData
{
    public int ID;
    public string Content = "";
    public List<int> ListLevel = [];

    /// <summary>Gems for each level.</summary>
    public List<int> ListGemReward = [];

    public int MaxLevel;
    public float percentDone;

    /// <summary>1 shows it in the list.</summary>
    public int State;
}
