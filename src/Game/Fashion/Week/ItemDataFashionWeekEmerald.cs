namespace Lumaren.Game;

/// <summary>The emeralds that a group of players can buy.</summary>
public sealed class ItemDataFashionWeekEmerald
{
    public int ID;
    public string Name = "";
    public int Sale1;
    public int Sale2;
    public float Price1;
    public float Price2;
    public string BundlePack1 = "";
    public string BundlePack2 = "";
    public int Bonus1;
    public int Bonus2;
    public int RewardPack1;
    public int RewardPack2;
    public int Time;
}
