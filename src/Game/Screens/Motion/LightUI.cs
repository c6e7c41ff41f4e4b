namespace Lumaren.Game;

/// <summary>Lets light sweep across a picture, a button or an icon again and again.</summary>
public sealed class LightUI(TypeUI type = TypeUI.Image, TypeAnim anim = TypeAnim.Move) : Component
{
    private readonly List<Tween> _tweens = [];

    public TypeUI type { get; private set; } = type;

    public TypeAnim anim { get; private set; } = anim;

    /// <summary>A sweep is coming or on its way.</summary>
    public bool isActive { get; private set; }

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
        if (!isActive)
        {
            ConfigTypeAnim();
        }
    }

    protected override void OnStart()
    {
        effect = Object.Get<Shine>() ?? AddShine();
        ConfigTypeUI();
        Reference();
        ConfigTypeAnim();
    }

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

    /// <summary>The light waits before the picture.</summary>
    private void Reference()
    {
        effect.Location = 0;
        effect.Width = Sweep.Width.Start;
        effect.Softness = Sweep.Softness.Start;
        effect.Brightness = Sweep.Brightness.Start;
        effect.Rotation = Sweep.Rotation.Start;
        effect.Highlight = Sweep.Highlight.Start;
    }

    private void ConfigTypeAnim()
    {
        isActive = anim == TypeAnim.Move;
        if (isActive)
        {
            this.Count(0, 0, Draw(Sweep.Start), static _ => { }).Then(Do_Animation);
        }
    }

    private void Do_Animation()
    {
        if (anim == TypeAnim.None)
        {
            isActive = false;
            return;
        }
        Reference();
        _tweens.ForEach(static tween => tween.Stop());
        _tweens.Clear();
        Change(Sweep.Width, value => effect.Width = value);
        Change(Sweep.Softness, value => effect.Softness = value);
        Change(Sweep.Brightness, value => effect.Brightness = value);
        Change(Sweep.Rotation, value => effect.Rotation = value);
        Change(Sweep.Highlight, value => effect.Highlight = value);
        this.Count(0, 1, Sweep.Duration, value => effect.Location = value)
            .With(Ease.InOutQuad).After(Draw(Sweep.Pause)).Then(Do_Animation);
    }

    /// <summary>These changes count from the beginning of the pause, not from that of the sweep.</summary>
    private void Change(LightChange change, Action<float> show)
    {
        var seconds = Sweep.Duration * (change.To - change.From);
        if (seconds > 0 && change.Start != change.End)
        {
            _tweens.Add(this.Count(change.Start, change.End, seconds, show).With(Ease.InOutQuad).After(Sweep.Duration * change.From));
        }
    }

    private static float Draw((float Least, float Most) range) => Chance.Range(range.Least, range.Most);
}
