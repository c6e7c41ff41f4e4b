namespace Lumaren.Game;

/// <summary>When a reward box is offered and what it takes to open it.</summary>
public sealed class ConfigBoxRewardData
{
    public int LevelUnlock;
    public int Free;
    public int Num;
    public int ResetTime;
    public float Index;
    public List<int> Goal = [];
    public int Condition;
    public int ShowBubble;
    public int Status;
}
