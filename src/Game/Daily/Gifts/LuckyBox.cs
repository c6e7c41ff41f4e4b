namespace Lumaren.Game;

/// <summary>One of the three boxes to choose from, with the button that opens it.</summary>
public sealed class LuckyBox : Box
{
    public const float Width = 280;

    private readonly GiftBox _gift = new(at: (0, -20), look: GiftBox.Lucky);
    private readonly PushButton _free;
    private readonly PushButton _watch;

    /// <param name="open">Opens it; it hears whether that is free.</param>
    public LuckyBox(Action<LuckyBox, bool> open) : base("LuckyBox", (Width, 400))
    {
        _free = new PushButton("Common/Free", size: (220, 84), anchor: Anchor.Bottom) { Name = "OpenFree", Tapped = () => open(this, true) };
        _watch = new PushButton("Reward/Open", ButtonColour.Blue, "ui/ad-white", (240, 84), anchor: Anchor.Bottom) { Name = "OpenForAd", Tapped = () => open(this, false) };
        Add(new Halo(250, at: (0, 40)));
        Add(_gift);
        Add(_free);
        Add(_watch);
    }

    /// <summary>It has been opened for an ad. Another one is closed still.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>Shows what its button does now.</summary>
    /// <param name="isFree">It opens for nothing.</param>
    /// <param name="isLeft">There are boxes left today.</param>
    public void Show(bool isFree, bool isLeft)
    {
        _free.Active = isFree;
        _watch.Active = !isFree;
        _watch.Colour = isLeft && !IsOpen ? ButtonColour.Blue : ButtonColour.Off;
    }

    /// <summary>Its lid jumps off.</summary>
    public void Open() => _gift.OpenBox();

    /// <summary>After a free gift it closes again, and has another one.</summary>
    public void Settle(bool wasFree)
    {
        if (wasFree)
        {
            _gift.ShowBox();
        }
        else
        {
            IsOpen = true;
        }
    }
}
