using Lumaren.Engine.MonoGame;

namespace Lumaren.Desktop;

/// <summary>
/// Pictures of all screens with examples on them, in the shapes that windows have: each in another language, or all in one.
/// </summary>
internal static class Gallery
{
    private static readonly (string Name, int Width, int Height, string Language)[] s_shapes =
        [("16x9", 1778, 1000, "en"), ("4x3", 1334, 1000, "de"), ("21x9", 2334, 1000, "ja")];

    public static void Save(string folder, string beginning, int hospital, string? only)
    {
        using var window = new HiddenWindow();
        // Whoever only looks for faults need not see everything twelve times.
        var all = Environment.GetEnvironmentVariable("CI") is null ? Templates.Paths : Templates.DifferentPaths;
        var paths = all.Where(path => path.StartsWith(beginning, StringComparison.Ordinal)).ToList();
        if (paths.Count == 0)
        {
            throw new ArgumentException($"There is no screen \"{beginning}\".");
        }
        foreach (var path in paths)
        {
            foreach (var (shape, width, height, language) in s_shapes)
            {
                using var game = HeadlessGame.Start();
                game.World.Resize(width, height);
                GameSetting.IDHospital = hospital;
                Words.Language = only ?? language;
                Samples.Show(path);
                window.SavePicture(game.World, (width, height), Samples.SecondsOf(path), Path.Combine(folder, $"{path}-{shape}.png"));
            }
        }
    }
}
