namespace Lumaren.Game;

/// <summary>What ends a level, and what wins it.</summary>
public abstract record LevelRules
{
    /// <summary>What ends it: see <see cref="LevelMode"/>.</summary>
    public int Mode;

    /// <summary>What its goals count: see <see cref="GoalType"/>.</summary>
    public int Type;

    public float Time;
    public int Condition1;
    public int Condition2;
    public int Goal1;
    public int Goal2;
    public int Goal3;
}
