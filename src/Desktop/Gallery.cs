using Lumaren.Engine.MonoGame;

namespace Lumaren.Desktop;

/// <summary>
/// Pictures of all screens with examples on them, in the shapes that windows have: each in another language, or all in one. Errors on
/// a screen don't keep the others from being drawn, but are a failure in the end.
/// </summary>
internal static class Gallery
{
    private static readonly (string Name, int Width, int Height, string Language)[] s_shapes =
        [("16x9", 1778, 1000, "en"), ("4x3", 1334, 1000, "de"), ("21x9", 2334, 1000, "ja")];

    public static void Save(string folder, string beginning, int hospital, string? only)
    {
        var errors = 0;
        Log.Written += (level, _) => errors += level == "error" ? 1 : 0;
        using var window = new HiddenWindow();
        // Whoever only looks for faults need not see everything twelve times: each screen is drawn once, and shapes take turns.
        var isQuick = Environment.GetEnvironmentVariable("CI") is not null;
        var paths = (isQuick ? Templates.DifferentPaths : Templates.Paths).Where(path => path.StartsWith(beginning, StringComparison.Ordinal)).ToList();
        if (paths.Count == 0)
        {
            throw new ArgumentException($"There is no screen \"{beginning}\".");
        }
        foreach (var (number, path) in paths.Index())
        {
            foreach (var (shape, width, height, language) in isQuick ? [s_shapes[number % s_shapes.Length]] : s_shapes)
            {
                using var game = HeadlessGame.Start();
                game.World.Resize(width, height);
                GameSetting.IDHospital = hospital;
                Words.Language = only ?? language;
                Samples.Show(path);
                window.SavePicture(game.World, (width, height), Samples.SecondsOf(path), Path.Combine(folder, $"{path}-{shape}.png"));
            }
        }
        if (errors > 0)
        {
            throw new InvalidOperationException($"Errors on these screens: {errors}.");
        }
    }
}
