/*
 * Runs one of three ways, chosen by the options. With a screen it shows that sample and films it;
 * otherwise it plays a level as a person would, and either films it from a given second on or
 * saves single pictures until the level is over. Films leave early, so only a level played to its
 * end has its result written to the console.
 */
using System.Globalization;
using Lumaren.Engine.MonoGame;
using Lumaren.Play.Balancing;
using Lumaren.Play.Players;

namespace Lumaren.Play;

/// <summary>
/// Saves what is seen of the game: of a level that the person plays, to look at it with a newcomer's eyes, or of two seconds every
/// single picture, to see how something moves.
/// </summary>
internal static class Watching
{
    private const int Sheets = 5;
    private const int Columns = 4;
    private const int Pictures = 24;

    public static int Run(PlayOptions options)
    {
        using var window = new HiddenWindow();
        if (options.Screen is { } screen)
        {
            using var game = HeadlessGame.Start();
            game.World.Resize(1280, 720);
            Samples.Show(screen);
            game.Run(options.Film ?? 0);
            SaveFilm(window, game.World, options.Folder, Path.GetFileName(screen), () => game.Run(0));
            return 0;
        }
        var (first, last) = Balance.FindLevels(options.Hospital);
        var played = options.Level ?? first;
        // Only numbers below the first level are turned away; those above the last are endless
        // levels and pass.
        if (played < first)
        {
            throw new FormatException($"Hospital {options.Hospital} has the levels {first} to {last}, and endless ones after them, but not {played}.");
        }
        // Later hospitals pay better from their first level on.
        var earned = Enumerable.Range(1, Math.Max(0, played - first)).Select(place => 100 + 30 * place + 400 * (options.Hospital - 1));
        // The third level of hospital 2 gets two earlier earnings, 530 and 560; a first level gets
        // none.
        using var level = new LevelGame(new LevelRun(options.Hospital, played, Seed: 1, Habits.Person, [.. earned]));
        for (var next = 1f; !level.IsOver; level.Step())
        {
            if (options.Film is { } begin)
            {
                if (level.Seconds >= begin)
                {
                    SaveFilm(window, level.Game.World, options.Folder, $"{played:00}-{begin:000}", level.Step);
                    return 0;
                }
            }
            else if (level.Seconds >= next)
            {
                var name = string.Create(CultureInfo.InvariantCulture, $"{played:00}-{(int)level.Seconds:000}.png");
                window.SavePicture(level.Game.World, (1280, 720), 0, Path.GetFullPath(Path.Combine(options.Folder, name)));
                next += options.Every;
            }
        }
        Console.WriteLine(Tell(played, level.Result()));
        return 0;
    }

    /// <summary>
    /// The order of the cases matters: a fault hides a loss, and what is neither counts as won.
    /// </summary>
    private static string Tell(int level, LevelResult result) => string.Create(CultureInfo.InvariantCulture, $"Level {level} ") + result switch
    {
        { Fault: { } fault } => fault,
        { LostBy: { } reason } => string.Create(CultureInfo.InvariantCulture, $"was lost after {result.Seconds:0} s: {(result.IsBroken ? "" : "too few ")}{reason}."),
        _ => string.Create(CultureInfo.InvariantCulture, $"was won after {result.Seconds:0} s, with {result.Stars} of 3 stars and {result.Coins} coins."),
    };

    private static void SaveFilm(HiddenWindow window, World world, string folder, string name, Action step)
    {
        using var film = new Film(window, (480, 270), Columns);
        for (var sheet = 1; sheet <= Sheets; sheet++)
        {
            // The step follows every picture, the last of a sheet too, so the next sheet goes on
            // without showing a moment twice: 5 sheets of 24 make 120 pictures.
            for (var picture = 0; picture < Pictures; picture++, step())
            {
                film.Take(world);
            }
            film.Save(Path.Combine(folder, $"{name}-film{sheet}.png"));
        }
    }
}
