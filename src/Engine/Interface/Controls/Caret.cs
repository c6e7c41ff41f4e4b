namespace Lumaren.Engine;

/// <summary>Shows where the next letter goes, and which letters are chosen.</summary>
internal sealed class Caret(Label label, TextField field) : Drawable
{
    private const double Blink = 0.5;
    private static readonly Colour s_colour = Colour.Hex("FF7A6B");
    private static readonly Colour s_chosen = Colour.Hex("4A8FDB50");

    private double _movedAt;

    /// <summary>Where the selection was begun.</summary>
    public int From { get; private set; }

    /// <summary>Where the caret stands.</summary>
    public int To { get; private set; }

    public int First => Math.Min(From, To);

    public int Last => Math.Max(From, To);

    public bool HasSelection => From != To;

    /// <summary>Its top and foot in pixels of the window; it stays before a draft, where the system lists the signs.</summary>
    public (Vector2 Top, Vector2 Foot) InWindow
    {
        get
        {
            var (at, half) = (label.PlaceOf(To), new Vector2(0, Height / 2));
            return (ToWindow(at + half), ToWindow(at - half));

            Vector2 ToWindow(Vector2 place) => World.Current.Camera.ToWindow(Vector2.Transform(place, Object.Matrix));
        }
    }

    private float Height => label.Size * 1.3f;

    /// <summary>Where it is seen: behind the draft.</summary>
    private int End() => To + field.Draft.Length;

    public void Put(int from, int to)
    {
        (From, To) = (from, to);
        _movedAt = World.IsRunning ? Clock.RealTime : 0;
    }

    /// <summary>Moves the line within its field so that the caret is seen.</summary>
    public void KeepInSight()
    {
        var line = (Box)label.Object;
        var width = field.Box.Size.X;
        if (!field.IsWriting || label.ContentSize.X <= width)
        {
            line.At = default;
            return;
        }
        var caret = label.PlaceOf(End()).X - line.Area.Left + line.At.X;
        line.At += new Vector2(Math.Clamp(caret, 0, width) - caret, 0);
    }

    protected internal override void Draw(DrawBatch batch)
    {
        if (!field.IsWriting)
        {
            return;
        }
        var from = label.PlaceOf(First);
        if (HasSelection || field.Draft.Length > 0)
        {
            Bar(from, label.PlaceOf(Math.Max(Last, End())).X - from.X, s_chosen);
        }
        if ((Clock.RealTime - _movedAt) % (2 * Blink) < Blink)
        {
            Bar(label.PlaceOf(End()) - new Vector2(1.5f, 0), 3, s_colour);
        }

        void Bar(Vector2 at, float width, Colour colour) =>
            batch.Fill(new(at.X, at.Y - Height / 2, width, Height), Object.Matrix, colour);
    }
}
