namespace Lumaren.Game;

/// <summary>The packs of a fashion week: two to buy and a free one.</summary>
public sealed class ItemDataFashionWeek
{
    public int ID;
    public string Name = "";
    public int Sale1;
    public int Sale2;
    public float Price1;
    public float Price2;
    public string BundlePack1 = "";
    public string BundlePack2 = "";
    public List<int> ListRewardIDPack1 = [];
    public List<int> ListRewardPack1 = [];
    public List<int> ListRewardIDPack2 = [];
    public List<int> ListRewardPack2 = [];
    public List<int> ListRewardIDPack3 = [];
    public List<int> ListRewardPack3 = [];
    public int Time;
    public int Bonus;

    public List<GameRewardItem> RewardsPack1 => GameRewardItem.Pair(ListRewardIDPack1, ListRewardPack1);

    public List<GameRewardItem> RewardsPack2 => GameRewardItem.Pair(ListRewardIDPack2, ListRewardPack2);

    public List<GameRewardItem> RewardsPack3 => GameRewardItem.Pair(ListRewardIDPack3, ListRewardPack3);
}
