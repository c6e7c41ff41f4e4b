using Lumaren.Engine.MonoGame;

namespace Lumaren.Desktop;

/// <summary>Pictures of all screens with examples on them, in the shapes that windows have.</summary>
internal static class Gallery
{
    private const float UntilAllHasOpened = 1.5f;

    private static readonly (string Name, int Width, int Height)[] s_shapes =
        [("16x9", 1778, 1000), ("4x3", 1334, 1000), ("21x9", 2334, 1000)];

    public static void Save(string folder)
    {
        using var window = new HiddenWindow();
        foreach (var path in Templates.Paths)
        {
            foreach (var (shape, width, height) in s_shapes)
            {
                using var game = HeadlessGame.Start();
                game.World.Resize(width, height);
                Samples.Show(path);
                window.SavePicture(game.World, (width, height), UntilAllHasOpened, Path.Combine(folder, $"{path}-{shape}.png"));
            }
        }
    }
}
