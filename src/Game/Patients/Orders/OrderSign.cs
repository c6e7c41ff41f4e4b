namespace Lumaren.Game;

/// <summary>An upright sign beside a patient with up to three pictures, one over the other. It can be tapped.</summary>
public sealed class OrderSign : Box
{
    private const int MostItems = 3;
    private const float Width = 64;

    /// <summary>Height of the sign and size of its pictures, by how many there are.</summary>
    private static readonly (float Height, float Item)[] s_sizes = [(74, 50), (74, 50), (110, 48), (110, 34)];

    private readonly Frame _paper = new("orders/sign", (Width, 110));
    private readonly Icon[] _items = [.. Enumerable.Range(0, MostItems).Select(static _ => new Icon((Picture?)null))];
    private readonly Icon _clock = new("ui/clock", 34, at: (30, 4), anchor: Anchor.Point(0.5f, 1)) { Active = false };
    private readonly TapArea _taps = new() { Margin = 4 };

    public OrderSign(string name) : base(name, (Width, s_sizes[0].Height), anchor: Anchor.Bottom)
    {
        Pivot = new(0.1f, 0);
        Add(_paper);
        Add(_taps);
        foreach (var item in _items)
        {
            Add(item);
        }
        Add(_clock);
        Active = false;
    }

    public Action Pressed
    {
        set => _taps.Pressed = value;
    }

    public Action Clicked
    {
        set => _taps.Clicked = value;
    }

    /// <summary>What the sign shows now, and where in the world.</summary>
    public IEnumerable<(Picture Picture, Vector2 Place)> Wanted =>
        ActiveInScene ? _items.Where(static item => item.Active).Select(static item => (item.Image.Picture!, item.Position)) : [];

    /// <summary>The machine that is wanted has somebody else.</summary>
    public bool IsBusy
    {
        set => _clock.Active = value;
    }

    /// <summary>Says that all this cannot be had now.</summary>
    public bool IsGrey
    {
        set => _paper.Picture = Pictures.Get(value ? "orders/sign-off" : "orders/sign");
    }

    /// <summary>Says what is wanted, from top to bottom.</summary>
    public void Say(params ReadOnlySpan<Picture> wanted)
    {
        var (height, size) = s_sizes[Math.Min(wanted.Length, MostItems)];
        Size = new(Width, height);
        var pitch = (height - 10) / Math.Max(1, wanted.Length);
        for (var i = 0; i < MostItems; i++)
        {
            var item = _items[i];
            item.Active = i < wanted.Length;
            if (item.Active)
            {
                item.Image.Picture = wanted[i];
                item.Size = new(size);
                item.At = new(0, ((wanted.Length - 1) / 2f - i) * pitch);
            }
        }
    }

    /// <summary>Grows out of the patient.</summary>
    public void Appear()
    {
        this.StopTweens();
        Active = true;
        (LocalScale, LocalAngle) = (new(0.3f), 0);
        this.ScaleTo(1, 0.25f).With(Ease.OutBack);
    }

    /// <summary>Shrinks and is gone.</summary>
    public void Leave()
    {
        this.StopTweens();
        this.ScaleTo(0, 0.15f).With(Ease.InQuad).Then(() => Active = false);
    }

    /// <summary>Gone at once.</summary>
    public void Hide()
    {
        this.StopTweens();
        Active = false;
    }

    /// <summary>Shakes its head.</summary>
    public void Refuse()
    {
        this.StopTweens(atEnd: true);
        this.ShakeAngle(12, 0.4f, 5);
    }
}
