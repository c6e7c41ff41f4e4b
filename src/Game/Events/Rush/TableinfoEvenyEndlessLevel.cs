/*
 * Plain data without logic; its lists start empty rather than null, and equality compares those
 * lists by reference.
 */
namespace Lumaren.Game;

/// <summary>An emergency rush.</summary>
public sealed record TableinfoEvenyEndlessLevel
{
    public int Event_Mode;
    public int Event_Type;
    public int Event_Condition1;
    public int Event_Condition2;
    public List<int> Event_Goal = [];
    public List<float> Event_TimeInit = [];
    public List<float> Event_TimeWait = [];
    public float Event_TimeFirstCus;
}
