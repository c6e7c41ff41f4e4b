namespace Lumaren.Game;

/// <summary>The road through the snow, and everything around it.</summary>
public sealed class RunnerScene : OneInScene<RunnerScene>
{
    public const float UsualHeight = 5;

    /// <summary>Followed by the number of its country.</summary>
    internal const string Road = "Prefabs/MiniGameRun/Road";

    /// <summary>Half the width that every window shows.</summary>
    private const float LeastWidth = 6.6f;

    /// <summary>The edge of the window that never moves: the near side of the road.</summary>
    private const float Foot = -5;

    private const float SkyWidth = 26;
    private const float SkyHeight = 7.4f;
    private const float RoadLength = 8;
    private const float LandLength = 16;
    private const float RimLength = 24;

    private static readonly (string Sky, string Land, string Road, string Rim)[] RankGame =
    [
        ("runner-day/sky", "runner-day/strip", "runner-day/road", "runner-day/rim"), ("runner-night/sky", "runner-night/strip", "runner-night/road", "runner-night/rim"),
    ];

    private readonly Sprite _sky = new() { Order = -100 };
    private readonly RunnerStrip _land = new(-90, static () => MiniGameRunController.Instance!.speedBg);
    private readonly RunnerStrip _road = new(-80, static () => MiniGameRunController.Instance!.speedItem);

    /// <summary>Spectators and lamps on both sides of the road.</summary>
    private readonly RunnerStrip _rim = new(-75, static () => MiniGameRunController.Instance!.speedItem);

    private readonly SceneObject _weather = new("Weather") { new Snowfall { Order = RunnerRoad.Order + 10 } };

    private RunnerScene() { }

    /// <summary>Hides the scene between two runs; it fades when there is something to see.</summary>
    public Image Veil { get; } = new(Palette.Ink);

    public StartSigns Start { get; private set; } = null!;

    public ItemEndGame Finish { get; private set; } = null!;

    /// <summary>Half the height that is seen; less of it comes nearer.</summary>
    public float Height { get; set; } = UsualHeight;

    /// <summary>Shows a run through one of the countries as it looks in the middle.</summary>
    internal static void Show(int background)
    {
        GameSetting.BackGroundMiniGameRunner = background;
        TutorialManage.SetTutorial(MiniGameRunController.Lesson, 1);
        Instance?.Object.Destroy();
        World.Place(Make(background));
        MiniGameRunController.Instance!.CallLater(nameof(Show), 0.6f, MiniGameRunController.Instance.StartGame);
    }

    [Template(Road, Last = 2)]
    internal static SceneObject Make(int background) => Build();

    public static SceneObject Build()
    {
        var scene = new RunnerScene();
        var start = StartSigns.Make(out var signs);
        var finish = ItemEndGame.Make();
        (scene.Start, scene.Finish) = (signs, finish.Get<ItemEndGame>()!);
        return new SceneObject(SceneName.SCENE_RUNNER)
        {
            new StateGameControl(StateGame.MINIGAME),
            scene,
            new SceneObject("Sky") { scene._sky }.At(0, RunnerRoad.Horizon),
            new SceneObject("Land") { scene._land }.At(0, RunnerRoad.Horizon),
            new SceneObject("Road") { scene._road }.At(0, RunnerRoad.Middle),
            new SceneObject("Rim") { scene._rim }.At(0, RunnerRoad.Middle),
            scene._weather,
            new SceneObject("Lane1") { new MoveCusMinigame(1) }.At(0, RunnerRoad.Lane(1)),
            new SceneObject("Lane2") { new MoveCusMinigame(2) }.At(0, RunnerRoad.Lane(2)),
            new SceneObject("Lane3") { new MoveCusMinigame(3) }.At(0, RunnerRoad.Lane(3)),
            finish,
            CusMinigameRun.Make(),
            new SceneObject("Items") { new SpawnItemMinigameRun() },
            start,
            TopbarMinigameRun.Make(),
            new SceneObject("Game") { new MiniGameRunController() },
            new ScreenCanvas("Veil", Layer.Gameplay, 300) { new Box("Veil") { scene.Veil } },
            TutorialManage.Template(),
        };
    }

    public void Darken(float depth) => Veil.Colour = Palette.Ink.WithOpacity(depth);

    /// <summary>Each won run leads through another country.</summary>
    public void SetBackground()
    {
        var (sky, land, road, rim) = RankGame[GameSetting.BackGroundMiniGameRunner == 1 ? 0 : 1];
        _sky.Picture = Pictures.Get(sky);
        _land.Show(land, LandLength);
        _road.Show(road, RoadLength);
        _rim.Show(rim, RimLength);
    }

    /// <summary>The camera comes nearer to see who waits there.</summary>
    public void Approach(float time) =>
        this.Count(Height, GameUtils.IsScreenIpad() ? 4 : 3.5f, time, height => Height = height).With(Ease.OutSine).OnRealTime();

    protected override void OnEnable() => Fit();

    /// <summary>Flakes stay behind, though not as fast as the road.</summary>
    protected override void OnFrame()
    {
        if (MiniGameRunController.Instance is { IsStill: false } run)
        {
            _weather.LocalPosition -= new Vector2(run.speedItem * Clock.Delta / 2, 0);
        }
    }

    protected override void OnLateFrame() => Fit();

    protected override void OnDisable()
    {
        World.Current.Camera.HalfHeight = UsualHeight;
        World.Current.Camera.Position = Vector2.Zero;
    }

    private void Fit()
    {
        var camera = World.Current.Camera;
        camera.HalfHeight = Height * Math.Max(1, LeastWidth / (UsualHeight * camera.Aspect));
        camera.Position = new(0, Foot + camera.HalfHeight);
        // A very high or wide window shows more sky than is drawn.
        _sky.Object.LocalScale = new(Math.Max(1, Math.Max(
            (camera.Position.Y + camera.HalfHeight - RunnerRoad.Horizon) / SkyHeight, 2 * camera.HalfHeight * camera.Aspect / SkyWidth)));
    }
}
