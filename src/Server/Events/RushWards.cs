namespace Lumaren.Server.Events;

/// <summary>From which level on a rush can take place in which hospital, as games know it too.</summary>
internal sealed class RushWards(ContentStore content)
{
    /// <summary>The newest one for somebody who has come to this level.</summary>
    public int Of(int level) => 2 + Array.FindLastIndex((content.Table<Row>("Game_config") ?? new()).Later, from => from <= level);

    private sealed class Row
    {
        public int LevelShowEventEmergencyRushHos2 = int.MaxValue;
        public int LevelShowEventEmergencyRushHos3 = int.MaxValue;
        public int LevelShowEventEmergencyRushHos4 = int.MaxValue;

        /// <summary>The second hospital, and those after it.</summary>
        public int[] Later => [LevelShowEventEmergencyRushHos2, LevelShowEventEmergencyRushHos3, LevelShowEventEmergencyRushHos4];
    }
}
