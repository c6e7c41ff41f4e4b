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
}
