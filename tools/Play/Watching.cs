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
        using var level = new LevelGame(new LevelRun(options.Hospital, options.Level ?? 1, Seed: 1, Habits.Person, [.. Enumerable.Range(1, (options.Level ?? 1) - 1).Select(static level => 100 + 30 * level)]));
        for (var next = 1f; !level.IsOver; level.Step())
        {
            if (level.Seconds >= next)
            {
                var name = string.Create(CultureInfo.InvariantCulture, $"{options.Level ?? 1:00}-{(int)level.Seconds:000}.png");
                window.SavePicture(level.Game.World, (1280, 720), 0, Path.GetFullPath(Path.Combine(options.Folder, name)));
                next += options.Every;
            }
        }
        Console.WriteLine(level.Result());
        return 0;
    }
}
