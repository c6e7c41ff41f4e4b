namespace Lumaren.Game;

/// <summary>A small picture that keeps its place around its middle: 64 high, or 52 on round buttons.</summary>
public sealed class Icon : Box
{
    public const float Usual = 64;
    public const float OnButton = 52;

    public Icon(Picture? picture, float size = Usual, (float X, float Y) at = default, Anchor? anchor = null)
        : base("Icon", (size, size), at, anchor)
    {
        Image = new Image(picture) { DrawnFor = new(Usual) };
        Add(Image);
    }

    public Icon(string picture, float size = Usual, (float X, float Y) at = default, Anchor? anchor = null)
        : this(Pictures.Get(picture), size, at, anchor)
    {
    }

    public Image Image { get; }
}
