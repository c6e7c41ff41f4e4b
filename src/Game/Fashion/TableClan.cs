namespace Lumaren.Game;

/// <summary>The bonuses of complete outfit sets.</summary>
public sealed class TableClan
{
    public int ID;
    public string Name = "";
    public List<float> Reward1 = [];
    public List<float> Reward2 = [];
    public List<float> Reward3 = [];
    public List<float> Reward4 = [];
}
