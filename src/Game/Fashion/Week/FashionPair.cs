namespace Lumaren.Game;

/// <summary>Two packs that a group of players can buy in a fashion week.</summary>
public abstract class FashionPair
{
    public int ID;
    public string Name = "";
    public int Sale1;
    public int Sale2;
    public float Price1;
    public float Price2;
    public string BundlePack1 = "";
    public string BundlePack2 = "";
    public int Time;

    /// <summary>Puts both on sale.</summary>
    /// <param name="first">What the first one looks like, and what is in it.</param>
    /// <param name="second">The same of the second one.</param>
    protected List<StoreItemData> Sell((string Picture, List<int> Kinds, List<int> Amounts) first, (string Picture, List<int> Kinds, List<int> Amounts) second) =>
    [
        new() { Name = Name, Picture = first.Picture, Sale = Sale1, Price = Price1, Bundle = BundlePack1, ListRewardID = first.Kinds, ListReward = first.Amounts },
        new() { Name = Name, Picture = second.Picture, Sale = Sale2, Price = Price2, Bundle = BundlePack2, ListRewardID = second.Kinds, ListReward = second.Amounts },
    ];
}
