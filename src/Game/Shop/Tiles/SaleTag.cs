namespace Lumaren.Game;

/// <summary>A seal that says what a product saves, or brings more. Without a text it is not there.</summary>
public sealed class SaleTag : Box
{
    private readonly Label _text;

    /// <param name="text">"-40%"</param>
    /// <param name="picture">The seal.</param>
    /// <param name="size">How large it is.</param>
    /// <param name="at">Where it stands.</param>
    /// <param name="anchor">Where it holds on to its parent.</param>
    public SaleTag(string text, string picture, float size, (float X, float Y) at = default, Anchor? anchor = null) : base("Sale", (size, size), at, anchor)
    {
        Add(new Image(picture) { KeepShape = true });
        Add(new Caption("", Lettering.Tab with { Size = size / 3.4f }, (size * 0.78f, size / 2)).Into(out _text));
        LocalAngle = 8;
        Text = text;
    }

    public string Text
    {
        set
        {
            Active = value.Length > 0;
            _text.Text = value;
        }
    }
}
