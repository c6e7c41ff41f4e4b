namespace Lumaren.Game;

/// <summary>
/// Stands on a popup, or on a part of it, and lets it pop in whenever it is switched on; its parts follow, each in its way:
/// <code>
/// new EFPopupBtn { Parts = { new(ok, MoveType.MoveDownToUp), new(picture, MoveType.Show, 0.2f) } }
/// </code>
/// Switched off, everything is back at its place for the next time.
/// </summary>
public sealed partial class EFPopupBtn : Component
{
    private readonly List<Tween> _running = [];
    private Vector2? _restScale;

    public List<EntrancePart> Parts { get; } = [];

    /// <summary>Seconds for which parts stay hidden at first.</summary>
    public float TimeWaitBeforeShowBtn { get; init; } = 0.1f;

    /// <summary>All steps take shares of this time.</summary>
    public float TimeBack { get; init; } = 0.4f;

    /// <summary>How far away parts begin; pages begin five times as far.</summary>
    public float Range { get; init; } = 50;

    /// <summary>How far they slide beyond their place.</summary>
    public float Rangesmall { get; init; } = 10;

    /// <summary>The popup itself grows out of nothing.</summary>
    public bool ScaleWhenShowPopup { get; init; } = true;

    /// <summary>It takes its time for that, and breathes when a part slides in that keeps its size.</summary>
    public bool ScalePopupSlow { get; init; }

    /// <summary>It grows, shrinks a little and grows again.</summary>
    public bool ScalePopupGradenScape { get; init; }

    /// <summary>It only breathes once, and no part is hidden first.</summary>
    public bool popuptaty { get; init; }

    /// <summary>The popup gives way a little when a part arrives.</summary>
    public bool AcceptScalePopup { get; init; } = true;

    /// <summary>Lets parts and light come in once more; those that fade take the time for somebody who has seen them.</summary>
    public void ReCallShowPopup()
    {
        Rest();
        ShowPageFull = true;
        MoveBtnAndAddEvent();
        LightbtnEF();
    }

    protected override void OnEnable()
    {
        ShowPageFull = false;
        EventDispatcher.instance.AddListener(EventName.HideCombo, RunEffectClose);
        ScalePopup(_restScale ??= Object.LocalScale);
        MoveBtnAndAddEvent();
        if (LightBtn.Count > 0)
        {
            Run(RunLight());
        }
    }

    protected override void OnDisable()
    {
        EventDispatcher.instance.RemoveListener(EventName.HideCombo, RunEffectClose);
        Rest();
    }

    private void MoveBtnAndAddEvent()
    {
        foreach (var part in Parts)
        {
            part.Rest ??= (part.Thing.LocalPosition, part.Thing.LocalScale, part.Thing.LocalAngle);
            if (part.Thing.ActiveInScene)
            {
                Enter(part, part.Rest.Value);
            }
        }
    }

    private void Rest()
    {
        _running.ForEach(static tween => tween.Stop());
        _running.Clear();
        Object.LocalScale = _restScale ?? Object.LocalScale;
        foreach (var part in Parts)
        {
            if (part is { Thing: var thing, Rest: var (place, scale, angle) } && thing.Exists())
            {
                (thing.LocalPosition, thing.LocalScale, thing.LocalAngle) = (place, scale, angle);
                if (thing.Get<Group>() is { } group)
                {
                    group.Opacity = 1;
                }
            }
        }
    }
}
