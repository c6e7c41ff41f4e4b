namespace Lumaren.Game;

/// <summary>One of the good things that a screen promises before they begin, on a panel in the style of that screen.</summary>
public sealed class Promise : Box
{
    private const float TextStart = 170;

    /// <param name="panel">Name of the picture on which it stands.</param>
    /// <param name="sign">What it is about.</param>
    /// <param name="term">What is said about it; two lines at most.</param>
    /// <param name="width">Width of the panel.</param>
    public Promise(string panel, Picture sign, string term, float width) : base("Promise", (width, 128))
    {
        Add(new Frame(panel, (140, 140)));
        Add(new Halo(104, at: (32, 0), anchor: Anchor.Left));
        Add(new Icon(sign, 92, at: (38, 0), anchor: Anchor.Left));
        Add(new Caption(term, Lettering.Number, (width - TextStart - 32, 100), at: (TextStart, 0), anchor: Anchor.Left, align: Anchor.Left));
    }
}
