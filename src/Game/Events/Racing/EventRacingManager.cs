namespace Lumaren.Game;

/// <summary>The race for points against other players.</summary>
public static class EventRacingManager
{
    /// <summary>Counts what the running level brings: 1 medicine served, 2 a bed cleaned, 3 a patient healed, 4 coins.</summary>
    public static void AddScore(int idevent, int scoreAdd) => GameSetting.Ward.RacePoints[idevent] += scoreAdd;
}
