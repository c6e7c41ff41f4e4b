namespace Lumaren.Game;

// What the running level adds to the weekly missions.
public static partial class EventWeekLyManager
{
    /// <summary>One more for this mission: 1 to 5 treatments by sickness, 6 orders, 7 clean beds, 8 stays in bed, 9 weather.</summary>
    public static void Count(int idMission) => GameSetting.MissionPoints[idMission - 1]++;
}
