/*
 * Sizes a fill box from the share set in Value, measured against the bar's width at that moment; a
 * later resize shows only once Value is set again.
 */
namespace Lumaren.Game;

/// <summary>A track that fills up from the left.</summary>
public sealed class ProgressBar : Box
{
    private const float Height = 24;

    private readonly Box _fill;
    private float _value;

    public ProgressBar(float width, (float X, float Y) at = default, Anchor? anchor = null, string fill = "ui/fill-green")
        : base("Progress", (width, Height), at, anchor)
    {
        _fill = new Box("Fill", (Height, Height), anchor: Anchor.Left) { new Frame(fill, (60, Height)) };
        Add(new Frame("ui/track", (60, Height)));
        Add(_fill);
        Value = 0;
    }

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        get => _value;
        set
        {
            _value = Math.Clamp(value, 0, 1);
            // Hidden at zero, as the least width below would still show.
            _fill.Active = _value > 0;
            // Never narrower than high: 388 wide, 0.5 gives 194, but 0.03 gives 24 instead of
            // 11.64.
            _fill.Size = new(Math.Max(Height, _value * Size.X), Height);
        }
    }
}
