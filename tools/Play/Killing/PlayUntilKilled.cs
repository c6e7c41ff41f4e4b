using System.Diagnostics;
using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Killing;

/// <summary>
/// Goes on where the last game on this save has ended, plays one level after the other, and tells each time that something was
/// saved.
/// </summary>
/// <param name="Folder">The player's folder.</param>
/// <param name="Seed">What this game is like.</param>
/// <param name="Accident">What happens meanwhile.</param>
/// <param name="After">So many times the game saves before that.</param>
internal sealed record PlayUntilKilled(string Folder, int Seed, Accident Accident, int After) : IJob<Saved>
{
    /// <summary>So many frames the disk stays full.</summary>
    private const int FullFor = 600;

    public IEnumerable<Saved> Do()
    {
        using var progress = new WitnessedFile(Folder);
        var (told, left, frame) = (progress.Last, After, 0);
        FullDisk? disk = null;
        foreach (var _ in Frames(progress))
        {
            if (disk is not null && ++frame == FullFor)
            {
                disk.Dispose();
            }
            if (progress.Last == told)
            {
                continue;
            }
            yield return told = progress.Last;
            left--;
            switch (Accident)
            {
                case Accident.FullDisk when left == 0:
                    disk = new FullDisk();
                    break;
                case Accident.DeletedFiles when left == 0:
                    Array.ForEach(Directory.GetFiles(Folder), File.Delete);
                    break;
                case Accident.DeletedFiles when left < 0:
                    // Not earlier: what was deleted is only there again once the game has written something.
                    Process.GetCurrentProcess().Kill();
                    break;
                case Accident.DamagedFile when left == 0:
                    // The player leaves, and the damage comes after.
                    yield break;
            }
        }
    }

    private IEnumerable<bool> Frames(WitnessedFile progress)
    {
        for (var evening = 0; ; evening++)
        {
            using var game = HeadlessGame.Start(Seed + evening, progress, folder: Folder);
            game.World.Resize(1280, 720);
            GameStart.PlayLevel();
            foreach (var frame in Level(game))
            {
                yield return frame;
            }
        }
    }

    /// <summary>Plays a level, and looks at what it has brought.</summary>
    private IEnumerable<bool> Level(HeadlessGame game)
    {
        const int Beginning = 60;
        const int End = 600;
        for (var frame = 0; frame < Beginning; frame++)
        {
            game.Run(1 / 60.0);
            yield return true;
        }
        game.Tap("Common/Play");
        var player = new Player(game, Habits.Person, Seed);
        for (var frame = 0; frame < End; frame += GameSetting.IsRunning ? 0 : 1)
        {
            player.Step();
            yield return true;
        }
    }
}
