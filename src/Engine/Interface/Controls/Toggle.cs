namespace Lumaren.Engine;

/// <summary>A box that a tap switches between yes and no.</summary>
public sealed class Toggle : TapArea
{
    private bool _value;

    public Toggle(bool value = false)
    {
        _value = value;
        Clicked = () => Value = !Value;
    }

    /// <summary>Hears the new value.</summary>
    public Action<bool>? Changed { get; set; }

    /// <summary>Dresses the toggle: called when it appears and after each change.</summary>
    public Action<bool>? Look { get; set; }

    public bool Value
    {
        get => _value;
        set
        {
            if (_value != value)
            {
                Show(value);
                Changed?.Invoke(value);
            }
        }
    }

    /// <summary>Shows a value that the player did not choose; nobody hears it.</summary>
    public void Show(bool value)
    {
        _value = value;
        Look?.Invoke(value);
    }

    protected internal override void OnCreate() => Look?.Invoke(_value);
}
