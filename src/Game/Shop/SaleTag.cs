namespace Lumaren.Game;

/// <summary>A seal that says what a product saves. Without a saving it is not there.</summary>
public sealed class SaleTag : Box
{
    private readonly Label _text;

    /// <param name="sale">Per cent.</param>
    /// <param name="size">How large it is.</param>
    /// <param name="at">Where it stands.</param>
    /// <param name="anchor">Where it holds on to its parent.</param>
    public SaleTag(int sale, float size, (float X, float Y) at = default, Anchor? anchor = null) : base("Sale", (size, size), at, anchor)
    {
        Add(new Image("shop/tag-sale") { KeepShape = true });
        Add(new Caption("", Lettering.Tab with { Size = size / 3.4f }, (size * 0.86f, size / 2)).Into(out _text));
        LocalAngle = 8;
        Show(sale);
    }

    public void Show(int sale)
    {
        Active = sale > 0;
        _text.Text = StoreItemData.Saves(sale);
    }
}
