namespace Lumaren.Engine;

/// <summary>A track on which a knob is moved from 0, left, to 1, right.</summary>
public sealed class Slider : TapArea
{
    private float _value;

    public Slider(float value = 0) => _value = Math.Clamp(value, 0, 1);

    /// <summary>Hears the new value.</summary>
    public Action<float>? Changed { get; set; }

    /// <summary>Stands on the track at the value.</summary>
    public Box? Knob { get; set; }

    /// <summary>Fills the track up to the value.</summary>
    public Image? Bar { get; set; }

    public float Value
    {
        get => _value;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (_value != value)
            {
                Show(value);
                Changed?.Invoke(value);
            }
        }
    }

    /// <summary>Shows a value that the player did not choose; nobody hears it.</summary>
    public void Show(float value)
    {
        _value = Math.Clamp(value, 0, 1);
        if (Knob is not null)
        {
            Knob.Anchor = Anchor.Point(_value, 0.5f);
            Knob.At = new((_value - 0.5f) * Knob.Size.X, Knob.At.Y);
        }
        if (Bar is not null)
        {
            Bar.Amount = _value;
        }
    }

    protected internal override void OnCreate() => Show(_value);

    protected internal override bool TakesDrag(Vector2 way) => IsPressed;

    protected internal override void OnDrag()
    {
        var area = Box.Area;
        Value = (Box.ToLocal(Pointer.WorldPosition).X - area.Left) / area.Width;
    }

    /// <summary>A tap on the track brings the knob there.</summary>
    protected override void OnPress() => OnDrag();
}
