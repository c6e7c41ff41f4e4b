namespace Lumaren.Game;

/// <summary>One of the three quests of a day.</summary>
public sealed class ModelSSPTaskData
{
    public int ID;

    /// <summary>-1 until a quest has been drawn.</summary>
    public int CurrentQuest = -1;

    public int Score;

    /// <summary>Quests drawn before, so that none comes twice.</summary>
    public List<int> ListQuest = [];

    public int RefreshCount;
    public int ClaimState;
}
