/*
 * Checks that the log holds what matters and that its own troubles do not reach the game. Each
 * test gives a GameLog a fresh folder, speaks through the static Log or through Tell, and disposes
 * of the log before it reads or deletes the files.
 */
using System.IO.Pipes;

namespace Lumaren.Desktop.Tests;

public sealed class GameLogTests
{
    [Fact]
    public void A_file_that_cannot_be_written_does_not_stop_the_game()
    {
        var folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
        // A folder with the name of the log file makes it impossible to open that file for
        // writing.
        Directory.CreateDirectory(Path.Combine(folder, "lumaren.log"));
        using (new GameLog(folder))
        {
            Log.Info("The map is open.");
        }
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_terminal_that_is_closed_does_not_stop_the_game()
    {
        var (folder, terminal) = (Directory.CreateTempSubdirectory("lumaren-").FullName, Console.Out);
        using var pipe = new AnonymousPipeServerStream(PipeDirection.Out);
        // This closes the reading end, so writing to the pipe fails from now on. AutoFlush makes
        // it fail at once and not at some later flush.
        pipe.DisposeLocalCopyOfClientHandle();
        Console.SetOut(new StreamWriter(pipe) { AutoFlush = true });
        try
        {
            using var log = new GameLog(folder);
            // Proves that the terminal is really broken; otherwise the rest would show nothing.
            Assert.Throws<IOException>(static () => Console.WriteLine("Nobody hears this."));
            Log.Info("The map is open.");
        }
        finally
        {
            // Console.Out belongs to the whole process, so it has to be put back even when the
            // test fails.
            Console.SetOut(terminal);
        }
        Assert.Contains("The map is open.", File.ReadAllText(Path.Combine(folder, "lumaren.log")));
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_failure_that_comes_back_in_each_frame_is_told_once_with_its_cause()
    {
        var folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
        using (new GameLog(folder))
        {
            for (var frame = 0; frame < 3; frame++)
            {
                // The exceptions are new objects each time, so a repeated failure must be known by
                // what it says.
                Log.Error("The nurse stumbled", new InvalidOperationException("She cannot walk.", new IOException("The floor is missing.")));
            }
        }
        var text = File.ReadAllText(Path.Combine(folder, "lumaren.log"));
        Directory.Delete(folder, recursive: true);
        // Split gives one piece more than there are matches, so 2 means that the cause is written
        // exactly once.
        Assert.Equal(2, text.Split("The floor is missing.").Length);
    }

    [Fact]
    public void What_has_stopped_the_game_can_still_be_read_after_its_next_start()
    {
        var folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
        var kept = Path.Combine(folder, "stopped.log");
        using var world = new World();
        using (var log = new GameLog(folder))
        {
            Assert.EndsWith(kept, log.Tell(new IOException("The floor is missing.")));
        }
        // Stands for the next start, which must leave the kept file as it is.
        new GameLog(folder).Dispose();
        var text = File.ReadAllText(kept);
        Directory.Delete(folder, recursive: true);
        Assert.Contains("The floor is missing.", text);
    }
}
