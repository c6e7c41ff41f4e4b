using System.Diagnostics;

namespace Lumaren.Benchmarks;

/// <summary>From the last click on a play button to the first picture of the ward, in a window.</summary>
/// <param name="hospital">Whose last level is played.</param>
internal sealed class PlayTime(int hospital) : IBenchmark
{
    public string Name => $"play{hospital}";

    public IEnumerable<Figure> Measure()
    {
        var folder = Directory.CreateTempSubdirectory("lumaren-").FullName;
        var player = new Player();
        using (var window = new DesktopWindow("Lumaren", (1600, 900), Task.Run(() => Begin(folder, player))))
        {
            window.Run();
        }
        Directory.Delete(folder, recursive: true);
        yield return new("Play to the ward, beyond the curtain's motion, milliseconds", (player.Seconds - LoadingController.Motion) * 1000, Limit: 700);
    }

    private World Begin(string folder, Player player)
    {
        var world = new World(new WorldOptions { Background = true, DataFolder = folder });
        GameStart.ReadAhead();
        GameSetting.IDHospital = hospital;
        _ = new DataWorldmap(GameSetting.IDWorldMap) { Level = Levels.LastOf(hospital) };
        // Nothing shows itself on the map before its play button.
        GameSetting.isCheckAutoShowPopup = true;
        GameStart.Begin();
        World.Place(new SceneObject("player") { player }).Keep();
        return world;
    }

    /// <summary>Clicks on the play button as soon as it is there, and closes the game when the ward has been seen.</summary>
    private sealed class Player : Component
    {
        private readonly Stopwatch _watch = new();

        public double Seconds { get; private set; } = double.NaN;

        protected override void OnStart() => Run(Play());

        private IEnumerator<Wait> Play()
        {
            yield return Wait.Until(static () => GameUtils.InSceneMap() && !UIController.Instance.imgOverlay.Active);
            yield return Wait.Seconds(1);
            Click(MapButtonController.Instance!.Object.FindAll<TapTarget>().First(static target => target.Object.Name == "Play").Object);
            // The upgrades come first, with a button of their own.
            yield return Wait.Until(static () => UpgradeController.Instance.Exists());
            yield return Wait.Seconds(1);
            _watch.Start();
            Click(UpgradeController.Instance!.btnPlay);
            yield return Wait.Until(GameUtils.InSceneGameplay);
            // One frame later it has been drawn.
            yield return Wait.Frame;
            Seconds = _watch.Elapsed.TotalSeconds;
            World.Current.Close();
        }

        private static void Click(SceneObject button)
        {
            var place = World.Current.Camera.ToWindow(button.Position);
            World.Current.Input.Post(new PointerEvent(PointerAction.Press, place));
            World.Current.Input.Post(new PointerEvent(PointerAction.Release, place));
        }
    }
}
