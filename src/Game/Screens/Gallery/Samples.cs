using System.Reflection;

namespace Lumaren.Game;

/// <summary>Shows any screen as it may look in the middle of the game.</summary>
public static class Samples
{
    private const BindingFlags Statics =
        BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Lazy<ILookup<string, (MethodInfo Method, SampleAttribute Sample)>> s_fillers = new(static () =>
        (from type in typeof(Samples).Assembly.GetTypes()
         from method in type.GetMethods(Statics)
         from sample in method.GetCustomAttributes<SampleAttribute>()
         select (method, sample)).ToLookup(static each => each.sample.Path));

    internal const float UsualSeconds = 1.5f;

    /// <summary>How long the screen of this path takes until there is everything to see.</summary>
    public static float SecondsOf(string path) => MiniGameScenes.HasLevel(path) ? MiniGameScenes.UntilSeen : Fillers(path).Select(static filler => filler.Sample.Seconds).DefaultIfEmpty(UsualSeconds).Max();

    /// <summary>Opens the screen of this path, or places it if it is a part of one, and fills it with its examples.</summary>
    public static void Show(string path)
    {
        if (!Templates.Has(path))
        {
            throw new ArgumentException($"There is no screen \"{path}\".");
        }
        if (MiniGameScenes.ShowLevel(path))
        {
            return;
        }
        World.Place(Scene(path));
        if (Templates.Make(path) is { } screen && screen.Get<PopWindowsBase>() is null)
        {
            World.Place(new ScreenCanvas(path, Layer.Popup) { screen });
            Fill(path, screen);
            return;
        }
        if (path.Contains("/Map/", StringComparison.Ordinal) || path == UIController.UpgradePopup)
        {
            TopbarManager.Instance.ShowTopbarMap();
        }
        UIController.Instance.OpenPopupWindows(path, popup => Fill(path, popup.Object));
    }

    /// <summary>What players see behind it: the ward or the village, or a plain wall behind the parts of which screens are made.</summary>
    private static SceneObject Scene(string path)
    {
        if (path.StartsWith("Gallery/", StringComparison.Ordinal) && !path.Contains("Village", StringComparison.Ordinal))
        {
            return new ScreenCanvas("Scene") { new Box("Wall") { new Image(Palette.Mint) } };
        }
        var scene = new SceneObject("Scene");
        if (!path.Contains("/Gameplay/", StringComparison.Ordinal))
        {
            scene.Add(new CameraController());
            scene.Add(new DecorateController());
            return scene;
        }
        // All stations have come, so nothing stands in their places any more.
        foreach (var piece in Scenery.Load("hospital" + GameSetting.IDHospital).Pieces.Where(static piece => !piece.Data.GetValueOrDefault("part", "").StartsWith(StationLook.Before, StringComparison.Ordinal)))
        {
            scene.Add(piece.Make());
        }
        return scene;
    }

    private static void Fill(string path, SceneObject screen)
    {
        foreach (var (method, _) in Fillers(path))
        {
            var wanted = method.GetParameters()[0].ParameterType;
            method.Invoke(null, [screen.FindAll<Component>().First(wanted.IsInstanceOfType)]);
        }
    }

    private static IEnumerable<(MethodInfo Method, SampleAttribute Sample)> Fillers(string path) => s_fillers.Value[path];
}
