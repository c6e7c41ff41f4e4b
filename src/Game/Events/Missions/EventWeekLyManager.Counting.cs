namespace Lumaren.Game;

// What the running level adds to the mission of the week.
public static partial class EventWeekLyManager
{
    /// <summary>One more for this mission.</summary>
    public static void Count(int idMission)
    {
        GameSetting.MissionPoints[idMission - 1]++;
        UIGameplay.Instance?.UpdateTextEventWeekly(idMission, GameSetting.MissionPoints[idMission - 1]);
    }

    /// <summary>The level is won, and what was counted in it brings points.</summary>
    public static void LevelWon()
    {
        for (var mission = 1; mission <= MissionKind.Count; mission++)
        {
            AddScore(mission, GameSetting.MissionPoints[mission - 1]);
        }
    }
}
