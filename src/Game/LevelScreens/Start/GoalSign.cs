namespace Lumaren.Game;

/// <summary>One thing that a level asks for, as an icon and in a few words. Tapped, it explains itself.</summary>
public sealed class GoalSign : Box
{
    private readonly Caption _text;

    /// <param name="explanation">What it says in a bubble.</param>
    /// <param name="icon">Name of its picture.</param>
    /// <param name="words">A term, where no number belongs to it.</param>
    public GoalSign(Func<string> explanation, string icon = "ui/coin", string words = "") : base("Goal", (196, 160))
    {
        Icon = new Icon(icon, 80, at: (0, 32));
        _text = new Caption(words, Lettering.Small with { Size = 28 }, (168, 62), at: (0, -40));
        Add(new Button
        {
            Tapped = () => UIController.Instance.ShowBubbleReward(
                BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.TEXT, this, Position + new Vector2(0, 0.5f), strContent: explanation()),
        });
        Add(new ClickZoomButton { objImg = [this, Icon] });
        Add(new Frame("ui/tile", (80, 80)));
        Add(Icon);
        Add(_text);
    }

    public Icon Icon { get; }

    public void Show(Picture icon, string text) => (Icon.Image.Picture, _text.Label.Text) = (icon, text);
}
