/*
 * Carries a care level's row, whose ID, level and rank MiniGameStart copies into GameSetting.
 */
namespace Lumaren.Game;

/// <summary>A care level.</summary>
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

    /// <summary>
    /// Types come from this fixed order, not RewardID; swapping them would swap the amounts.
    /// </summary>
    public List<GameRewardItem> Rewards => GameRewardItem.Pair([(int)REWARD_TYPE.GEM, (int)REWARD_TYPE.COIN], RewardNum);
}
