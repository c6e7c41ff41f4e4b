namespace Lumaren.Engine;

/// <summary>
/// A box that does something when it is clicked. What it shows is up to its pictures; without a look of its own it turns
/// grey when it is off.
/// </summary>
public sealed class Button : TapArea, ITint
{
    private static readonly Colour s_off = Colour.Hex("B4ACBC");
    private ButtonLook? _shown;

    public Button(Action? clicked = null) => Clicked = clicked;

    /// <summary>Dresses the button: called when it appears and whenever it goes down, up or off.</summary>
    public Action<ButtonLook>? Look { get; set; }

    Colour ITint.Tint => Interactable || Look is not null ? Colour.White : s_off;

    public override void Click()
    {
        if (Clicked is null)
        {
            Log.Warning($"The button {Object} was tapped, but nobody has said what it does.");
        }
        base.Click();
    }

    protected internal override void OnCreate() => OnLookChange();

    protected override void OnLookChange()
    {
        var look = !Interactable ? ButtonLook.Off : IsPressed && IsUnderPointer ? ButtonLook.Down : ButtonLook.Up;
        if (look != _shown)
        {
            _shown = look;
            Look?.Invoke(look);
        }
    }
}
