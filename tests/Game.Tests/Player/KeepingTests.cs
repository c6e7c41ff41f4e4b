/*
 * Lets a store claim that it can or cannot keep progress while the game runs, and searches the
 * scene for the note that tells the player.
 */
namespace Lumaren.Game.Tests.Player;

public sealed class KeepingTests
{
    [Fact]
    public void Players_are_told_once_each_time_the_disk_takes_nothing_any_more()
    {
        var disk = new Disk();
        using var game = HeadlessGame.Start(progress: disk);
        GameStart.OpenDownloads();
        game.Run(seconds: 5);
        Assert.False(IsTold());
        for (var times = 0; times < 2; times++)
        {
            disk.IsFull = true;
            game.Run(seconds: 1);
            Assert.True(IsTold());
            // The disk is still full, but the note has gone and is not repeated.
            game.Run(seconds: 20);
            Assert.False(IsTold());
            // A second with room again ends this failure, so the next round counts as a new one
            // and brings its own note.
            disk.IsFull = false;
            game.Run(seconds: 1);
        }

        bool IsTold() => game.World.Roots.SelectMany(static root => root.FindAll<NotKeptNote>()).Any();
    }

    private sealed class Disk : PreferenceStore
    {
        public bool IsFull { get; set; }

        public override bool IsKept => !IsFull;
    }
}
