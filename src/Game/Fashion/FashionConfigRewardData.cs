namespace Lumaren.Game;

/// <summary>The parts of an outfit that is given as a whole.</summary>
public sealed class FashionConfigRewardData
{
    public int Reward;
    public List<int> List_id = [];
}
