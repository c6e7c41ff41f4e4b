namespace Lumaren.Game;

/// <summary>Lets light sweep across a picture, a button or an icon again and again, as long as that is on.</summary>
public sealed class LightUI(TypeUI type = TypeUI.Image, TypeAnim anim = TypeAnim.Move) : Component
{
    private Routine? _sweeps;

    public TypeUI type { get; private set; } = type;

    public TypeAnim anim { get; private set; } = anim;

    /// <summary>A sweep is coming or on its way.</summary>
    public bool isActive => _sweeps is { HasEnded: false };

    /// <summary>The light on the same box.</summary>
    public Shine effect { get; private set; } = null!;

    /// <summary>How it sweeps; set by the type unless that is <see cref="TypeUI.Custom"/>.</summary>
    public LightSweep Sweep { get; set; } = new();

    public void Set_TypeUI(TypeUI value)
    {
        type = value;
        ConfigTypeUI();
    }

    /// <summary>A sweep that is on its way ends first.</summary>
    public void Set_TypeAnim(TypeAnim value)
    {
        anim = value;
        if (IsOn && !isActive)
        {
            ConfigTypeAnim();
        }
    }

    protected override void OnCreate()
    {
        effect = Object.Get<Shine>() ?? AddShine();
        ConfigTypeUI();
    }

    protected override void OnEnable()
    {
        Show(0, 0);
        ConfigTypeAnim();
    }

    /// <summary>No light stays behind.</summary>
    protected override void OnDisable() => effect.Location = 0;

    private Shine AddShine()
    {
        var shine = new Shine();
        Object.Add(shine);
        return shine;
    }

    private void ConfigTypeUI() => Sweep = type switch
    {
        TypeUI.Image => LightSweep.Image,
        TypeUI.Button => LightSweep.Button,
        TypeUI.IconTopbar => LightSweep.IconTopbar,
        _ => Sweep,
    };

    private void ConfigTypeAnim()
    {
        if (anim == TypeAnim.Move)
        {
            _sweeps = Run(Do_Animation());
        }
    }

    private IEnumerator<Wait> Do_Animation()
    {
        yield return Wait.Seconds(Draw(Sweep.Start));
        while (anim == TypeAnim.Move)
        {
            var (begin, pause, duration) = (Clock.GameTime, Draw(Sweep.Pause), Sweep.Duration);
            for (var passed = 0f; passed < pause + duration; passed = (float)(Clock.GameTime - begin))
            {
                // Its qualities change from the beginning of the pause on, not from that of the sweep.
                Show((passed - pause) / duration, passed / duration);
                yield return Wait.Frame;
            }
        }
        effect.Location = 0;
    }

    /// <summary>Before its way, the light waits beside the picture.</summary>
    private void Show(float way, float time)
    {
        effect.Location = Easing.At(Ease.InOutQuad, Math.Clamp(way, 0, 1));
        effect.Width = Sweep.Width.At(time);
        effect.Softness = Sweep.Softness.At(time);
        effect.Brightness = Sweep.Brightness.At(time);
        effect.Rotation = Sweep.Rotation.At(time);
        effect.Highlight = Sweep.Highlight.At(time);
    }

    private static float Draw((float Least, float Most) range) => Chance.ForLooks(range.Least, range.Most);
}
