namespace Lumaren.Game;

/// <summary>What the player has just got, with sparks around it: "+25".</summary>
public sealed class Gain : Box
{
    /// <param name="icon">What it is.</param>
    /// <param name="text">How much of it.</param>
    /// <param name="at">Where it stands.</param>
    /// <param name="isOnPaper">It stands on a card, where white letters would hardly be read.</param>
    public Gain(string icon, string text, (float X, float Y) at = default, bool isOnPaper = false) : this(Pictures.Get(icon), text, at, isOnPaper)
    {
    }

    public Gain(Picture? icon, string text, (float X, float Y) at = default, bool isOnPaper = false) : base("Gain", (Icon.Usual, Icon.Usual), at)
    {
        Add(new Icon(icon));
        var caption = new Caption(text, isOnPaper ? Lettering.Number with { Size = Lettering.Shout.Size } : Lettering.Shout, (160, 60), at: (118, 0), align: Anchor.Left);
        Label = caption.Label;
        Add(caption);
        Add(Spark(1, (-29, 28)));
        Add(Spark(0.7f, (30, 34)));
        Add(Spark(0.6f, (-20, -35)));
    }

    public Label Label { get; }

    /// <summary>Shows itself on the way to the player, and fades.</summary>
    /// <param name="over">What it comes from.</param>
    /// <param name="from">Where it begins there.</param>
    /// <param name="way">How far it goes.</param>
    public void PassBy(Box over, Vector2 from, Vector2 way)
    {
        Add(new SelfDestruction(1.2f));
        Add(new Group());
        over.Add(this);
        At = from;
        this.MoveTo(LocalPosition + way, 1.1f).With(Ease.OutCubic).OnRealTime();
        new Sequence(this).Wait(0.6f).Append(this.FadeTo(0, 0.5f));
    }

    private static Box Spark(float size, (float, float) at) => new("Spark", (size * 22, size * 22), at) { new Image("ui/spark") };
}
