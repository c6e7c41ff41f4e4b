namespace Lumaren.Game;

/// <summary>What the player has just got, with sparks around it: "+25".</summary>
public sealed class Gain : Box
{
    public Gain(string icon, string text, (float X, float Y) at = default) : this(Pictures.Get(icon), text, at)
    {
    }

    public Gain(Picture? icon, string text, (float X, float Y) at = default) : base("Gain", (Icon.Usual, Icon.Usual), at)
    {
        Add(new Icon(icon));
        var caption = new Caption(text, Lettering.Shout, (160, 60), at: (118, 0), align: Anchor.Left);
        Label = caption.Label;
        Add(caption);
        Add(Spark(1, (-29, 28)));
        Add(Spark(0.7f, (30, 34)));
        Add(Spark(0.6f, (-20, -35)));
    }

    public Label Label { get; }

    private static Box Spark(float size, (float, float) at) => new("Spark", (size * 22, size * 22), at) { new Image("ui/spark") };
}
