namespace Lumaren.Game;

// What the running level adds to the weekly missions.
public static partial class EventWeekLyManager
{
    /// <summary>One more for this mission: 1 to 5 treatments by sickness, 6 orders, 7 clean beds, 8 stays in bed, 9 weather.</summary>
    public static void Count(int idMission) => Points(idMission)++;

    /// <summary>A new level begins.</summary>
    public static void ClearPoints()
    {
        for (var mission = 1; mission <= 9; mission++)
        {
            Points(mission) = 0;
        }
    }

    private static ref int Points(int idMission)
    {
        switch (idMission)
        {
            case 1: return ref GameSetting.point1;
            case 2: return ref GameSetting.point2;
            case 3: return ref GameSetting.point3;
            case 4: return ref GameSetting.point4;
            case 5: return ref GameSetting.point5;
            case 6: return ref GameSetting.point6;
            case 7: return ref GameSetting.point7;
            case 8: return ref GameSetting.point8;
            default: return ref GameSetting.point9;
        }
    }
}
