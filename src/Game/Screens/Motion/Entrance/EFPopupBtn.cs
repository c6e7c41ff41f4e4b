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

    /// <summary>The popup gives way a little when a part arrives.</summary>
    public bool AcceptScalePopup { get; init; } = true;

    protected override void OnEnable()
    {
        var rest = _restScale ??= Object.LocalScale;
        if (ScaleWhenShowPopup)
        {
            Object.LocalScale = Vector2.Zero;
            _running.Add(Object.ScaleTo(rest, 0.25f * TimeBack).OnRealTime());
        }
        foreach (var part in Parts)
        {
            part.Rest ??= (part.Thing.LocalPosition, part.Thing.LocalScale, part.Thing.LocalAngle);
            if (part.Thing.ActiveInScene)
            {
                Enter(part, part.Rest.Value);
            }
        }
    }

    protected override void OnDisable()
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
