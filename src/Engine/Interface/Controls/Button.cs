namespace Lumaren.Engine;

/// <summary>A box that does something when it is clicked. What it shows is up to its pictures.</summary>
public sealed class Button : TapArea
{
    private ButtonLook? _shown;

    public Button(Action? clicked = null) => Clicked = clicked;

    /// <summary>Dresses the button: called when it appears and whenever it goes down, up or off.</summary>
    public Action<ButtonLook>? Look { get; set; }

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
