/*
 * Keeps a gift's contents in two lists, which Rewards hands to GameRewardItem.Pair again on every
 * read.
 */
namespace Lumaren.Game;

/// <summary>A gift of the wardrobe collection.</summary>
public sealed class TableRewardFashion
{
    public int ID;
    public int Piece;
    public List<int> ListIDReward = [];
    public List<int> ListReward = [];

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(ListIDReward, ListReward);
}
