namespace Lumaren.Game;

/// <summary>Builds the ward of the present hospital and fits it to the shape of the window.</summary>
public sealed class ManagerHospital : Component
{
    private const float UsualHeight = 5;

    /// <summary>Half the width of the ward that every window shows: whoever waits at its left edge, and all beds.</summary>
    private const float LeastWidth = 8.75f;

    /// <summary>Seconds since the present attempt began.</summary>
    public static int timePlayLevel { get; private set; }

    private SceneObject? _layout;
    private Routine? _count;

    public static ManagerHospital? Instance { get; private set; }

    /// <summary>Another room than that of the hospital.</summary>
    public Scenery? Room { get; init; }

    /// <summary>Builds the ward for a new attempt.</summary>
    public void InsHos()
    {
        var hospital = GameSetting.IDHospital;
        _layout = World.Place(HospitalLayout.Build(hospital, Room ?? Scenery.Load("hospital" + hospital)), Object);
        Fit();
        CountTimePlayLevel();
        // Where no upgrades come before a level, goals and boosts are there from the first look into the ward.
        if (GameConfigManager.Instance.tableGameConfig.ControlUpgrade_ABTest == 0)
        {
            UIController.Instance.InitUIGameplay();
        }
    }

    /// <summary>Takes the ward of the last attempt away.</summary>
    public void RemoveHos() => _layout?.Destroy();

    /// <summary>Counts the seconds of this attempt from now on, pauses included.</summary>
    public void CountTimePlayLevel()
    {
        _count?.Stop();
        timePlayLevel = 0;
        _count = this.InvokeRepeatingSafe(static () => timePlayLevel++, Wait.RealSeconds(0), Wait.RealSeconds(1));
    }

    protected override void OnEnable()
    {
        Instance ??= this;
        InsHos();
        AudioManager.Instance.UnPauseAllMusic(isResumePause: true);
    }

    protected override void OnFrame() => Fit();

    protected override void OnDisable() => World.Current.Camera.HalfHeight = UsualHeight;

    protected override void OnDestroy() => Instance = Instance == this ? null : Instance;

    /// <summary>The size of the ward in windows of this shape: narrow ones see it smaller, very wide ones a little larger.</summary>
    private static float ScaleFor(float aspect) => aspect switch
    {
        < 1.3f => 0.6f,
        < 1.65f => 0.77f,
        < 2 => 1,
        _ => 1.06f,
    };

    private void Fit()
    {
        if (_layout.Exists())
        {
            var camera = World.Current.Camera;
            var scale = ScaleFor(camera.Aspect);
            _layout.LocalScale = new Vector2(scale);
            // The steps leave some windows too narrow for the whole ward. The camera moves back there.
            camera.HalfHeight = Math.Max(UsualHeight, LeastWidth * scale / camera.Aspect);
        }
    }
}
