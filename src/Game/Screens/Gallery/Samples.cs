using System.Reflection;

namespace Lumaren.Game;

/// <summary>Shows any screen as it may look in the middle of the game.</summary>
public static class Samples
{
    private const BindingFlags Statics =
        BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Opens the screen of this path, or places it if it is a part of one, and fills it with its examples.</summary>
    public static void Show(string path)
    {
        if (!Templates.Has(path))
        {
            throw new ArgumentException($"There is no screen \"{path}\".");
        }
        World.Place(new ScreenCanvas("Scene") { new Box("Wall") { new Image(Palette.Mint) } });
        if (Templates.Make(path) is { } screen && screen.Get<PopWindowsBase>() is null)
        {
            World.Place(new ScreenCanvas(path, Layer.Popup) { screen });
            Fill(path, screen);
            return;
        }
        if (path.Contains("/Map/", StringComparison.Ordinal))
        {
            TopbarManager.Instance.ShowTopbarMap();
        }
        UIController.Instance.OpenPopupWindows(path, popup => Fill(path, popup.Object));
    }

    private static void Fill(string path, SceneObject screen)
    {
        foreach (var method in typeof(Samples).Assembly.GetTypes().SelectMany(static type => type.GetMethods(Statics)))
        {
            if (method.GetCustomAttribute<SampleAttribute>()?.Path == path)
            {
                var wanted = method.GetParameters()[0].ParameterType;
                method.Invoke(null, [screen.FindAll<Component>().First(wanted.IsInstanceOfType)]);
            }
        }
    }
}
