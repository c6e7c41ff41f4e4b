namespace Lumaren.Game;

/// <summary>One thing that a level asks for, as an icon with a number. Tapped, it explains itself.</summary>
public sealed class GoalSign : Box
{
    private readonly Caption _text = new("", Lettering.Number, (130, 44), at: (0, -46));

    public GoalSign(string icon = "ui/coin") : base("Goal", (140, 140))
    {
        Icon = new Icon(icon, 88);
        Button = new Button { Look = static _ => { } };
        Add(Button);
        Add(new Frame("ui/tile", (80, 80)));
        Add(Icon);
        Add(_text);
    }

    public Button Button { get; }

    public Icon Icon { get; }

    public void Show(Picture icon, string text)
    {
        (Icon.Image.Picture, _text.Label.Text) = (icon, text);
        Icon.At = new(0, text.Length > 0 ? 20 : 0);
    }
}
