using System.Globalization;
using Lumaren.Engine.MonoGame;
using Lumaren.Play.Balancing;
using Lumaren.Play.Players;

namespace Lumaren.Play;

/// <summary>Lets the person play a level and saves what is seen of it, to look at the game with a newcomer's eyes.</summary>
internal static class Watching
{
    public static int Run(PlayOptions options)
    {
        using var window = new HiddenWindow();
        var (first, last) = Balance.FindLevels(options.Hospital);
        var played = options.Level ?? first;
        if (played < first)
        {
            throw new FormatException($"Hospital {options.Hospital} has the levels {first} to {last}, and endless ones after them, but not {played}.");
        }
        // Later hospitals pay better from their first level on.
        var earned = Enumerable.Range(1, Math.Max(0, played - first)).Select(place => 100 + 30 * place + 400 * (options.Hospital - 1));
        using var level = new LevelGame(new LevelRun(options.Hospital, played, Seed: 1, Habits.Person, [.. earned]));
        for (var next = 1f; !level.IsOver; level.Step())
        {
            if (level.Seconds >= next)
            {
                var name = string.Create(CultureInfo.InvariantCulture, $"{played:00}-{(int)level.Seconds:000}.png");
                window.SavePicture(level.Game.World, (1280, 720), 0, Path.GetFullPath(Path.Combine(options.Folder, name)));
                next += options.Every;
            }
        }
        Console.WriteLine(level.Result());
        return 0;
    }
}
