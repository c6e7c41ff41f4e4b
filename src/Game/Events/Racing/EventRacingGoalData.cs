namespace Lumaren.Game;

/// <summary>The points that the three milestones of a race take.</summary>
public sealed class EventRacingGoalData
{
    public string NameEvent = "";
    public int Milestones_1;
    public int Milestones_2;
    public int Milestones_3;
}
