namespace Lumaren.Game;

/// <summary>A value between two arrows that change it.</summary>
public sealed class Stepper : Box
{
    private readonly RoundButton _back = new("ui/arrow-white", anchor: Anchor.Left) { Name = "Back" };
    private readonly RoundButton _next = new("ui/arrow-white", anchor: Anchor.Right) { Name = "Next" };

    /// <param name="width">Width with both arrows.</param>
    /// <param name="step">Hears -1 or 1.</param>
    public Stepper(float width, Action<int> step) : base("Stepper", (width, 84))
    {
        _back.Icon.LocalAngle = 180;
        (_back.Tapped, _next.Tapped) = (() => step(-1), () => step(1));
        var value = new Caption("", Lettering.Number, (width - 200, 72));
        Value = value.Label;
        Add(_back);
        Add(value);
        Add(_next);
    }

    public Label Value { get; }

    /// <summary>An arrow that leads nowhere turns grey.</summary>
    public void Allow(bool back, bool next) => (_back.Button.Interactable, _next.Button.Interactable) = (back, next);
}
