namespace Lumaren.Game;

/// <summary>A level of the point-and-click mini-games.</summary>
public sealed class ItemMiniGameData
{
    public int ID;
    public int MiniGameLevel;
    public int Rank;
    public List<int> RewardID = [];

    /// <summary>Gems, then coins.</summary>
    public List<int> RewardNum = [];

    public int LevelUnlock;
    public int MapUnlock;
    public string Name = "";
}
