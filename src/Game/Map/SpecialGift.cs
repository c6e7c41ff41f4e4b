namespace Lumaren.Game;

/// <summary>The gift for reaching a level.</summary>
public sealed class SpecialGift
{
    public int Level;
    public List<int> ListID = [];
    public List<int> ListQuantiny = [];

    public List<GameRewardItem> Rewards => GameRewardItem.Pair(ListID, ListQuantiny);
}
