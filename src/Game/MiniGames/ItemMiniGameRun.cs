namespace Lumaren.Game;

/// <summary>A level of the running mini-game.</summary>
public sealed class ItemMiniGameRun
{
    public int ID;
    public List<int> RewardID = [];
    public List<int> RewardNum = [];
    public int LevelUnlock;
    public int MapUnlock;
}
