namespace Lumaren.Game;

/// <summary>Waits that rest while the level pauses.</summary>
internal static class LevelTime
{
    /// <summary>Some seconds of the running level.</summary>
    public static Wait Seconds(float seconds) =>
        Wait.Until(() => GameSetting.IsRunning && (seconds -= Clock.Delta) < Clock.Delta / 2);
}
