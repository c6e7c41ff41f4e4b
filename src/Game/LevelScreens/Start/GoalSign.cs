namespace Lumaren.Game;

/// <summary>One thing that a level asks for, as an icon with a number or some words. Tapped, it explains itself.</summary>
public sealed class GoalSign : Box
{
    private readonly Caption _text;

    /// <param name="explanation">What it says in a bubble.</param>
    /// <param name="icon">Name of its picture.</param>
    /// <param name="words">A term, where no number tells what is asked for.</param>
    public GoalSign(Func<string> explanation, string icon = "ui/coin", string? words = null) : base("Goal", (140, 140))
    {
        Icon = words is null ? new Icon(icon, 88, at: (0, 20)) : new Icon(icon, 72, at: (0, 28));
        _text = words is null
            ? new Caption("", Lettering.Number, (130, 44), at: (0, -46))
            : new Caption(words, Lettering.Small, (130, 62), at: (0, -36));
        Add(new Button
        {
            Look = static _ => { },
            Tapped = () => UIController.Instance.ShowBubbleReward(
                BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.TEXT, this, Position + new Vector2(0, 0.5f), strContent: explanation()),
        });
        Add(new Frame("ui/tile", (80, 80)));
        Add(Icon);
        Add(_text);
    }

    public Icon Icon { get; }

    public void Show(Picture icon, string text) => (Icon.Image.Picture, _text.Label.Text) = (icon, text);
}
