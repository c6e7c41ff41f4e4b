using System.IO.Pipes;

namespace Lumaren.Desktop.Tests;

public sealed class GameLogTests
{
    [Fact]
    public void A_file_that_cannot_be_written_does_not_stop_the_game()
    {
        var folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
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
        pipe.DisposeLocalCopyOfClientHandle();
        Console.SetOut(new StreamWriter(pipe) { AutoFlush = true });
        try
        {
            using var log = new GameLog(folder);
            Assert.Throws<IOException>(static () => Console.WriteLine("Nobody hears this."));
            Log.Info("The map is open.");
        }
        finally
        {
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
                Log.Error("The nurse stumbled", new InvalidOperationException("She cannot walk.", new IOException("The floor is missing.")));
            }
        }
        var text = File.ReadAllText(Path.Combine(folder, "lumaren.log"));
        Directory.Delete(folder, recursive: true);
        Assert.Equal(2, text.Split("The floor is missing.").Length);
    }
}
