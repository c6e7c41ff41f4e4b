namespace Lumaren.Game;

/// <summary>The race for points against other players.</summary>
public static class EventRacingManager
{
    /// <summary>Points earned in the running level.</summary>
    public static ref int score => ref GameSetting.Ward.RacePoints;

    /// <summary>Whether the player takes part in a race for this: 1 medicine served, 2 a bed cleaned, 3 a patient healed.</summary>
    public static bool Counts(int idevent) => false;

    public static void AddScore(int idevent, int scoreAdd)
    {
        if (Counts(idevent))
        {
            score += scoreAdd;
        }
    }
}
