namespace Lumaren.Game;

/// <summary>A small paper with an icon in a glow and a text below.</summary>
public sealed class Tile : Box
{
    public static readonly (float Width, float Height) Usual = (116, 132);

    /// <summary>Room between two tiles.</summary>
    public const float Gap = 14;

    private const float AboveNumber = 18;

    private readonly Halo _halo;

    public Tile(Picture? icon, string text = "", (float X, float Y) at = default, Anchor? anchor = null)
        : base("Tile", Usual, at, anchor)
    {
        Icon = new Icon(icon, at: (0, AboveNumber));
        _halo = new Halo(at: (0, AboveNumber));
        Add(new Frame("ui/tile", (80, 80)));
        Add(_halo);
        Add(Icon);
        var caption = new Caption(text, Lettering.Number, (100, 40), at: (0, -41));
        Label = caption.Label;
        Add(caption);
    }

    /// <summary>A reward and how much of it there is.</summary>
    public Tile(REWARD_TYPE reward, int quantity, (float X, float Y) at = default, Anchor? anchor = null)
        : this(null, at: at, anchor: anchor) => Show(reward, quantity);

    public Icon Icon { get; }

    public Label Label { get; }

    public void Show(REWARD_TYPE reward, int quantity)
    {
        Icon.Image.Picture = GameUtils.GetRewardIcon(reward, REWARD_SIZE.LARGE, quantity);
        Icon.Active = Icon.Image.Picture is not null;
        Label.Text = GameUtils.GetRewardQuantityFormat(reward, quantity);
        // A look or a frame is one of its kind: without a number it has the middle for itself.
        _halo.At = Icon.At = new(0, Label.Text.Length > 0 ? AboveNumber : 0);
    }

    /// <summary>Shrinks in its place, as what it shows flies away.</summary>
    /// <returns>Where its picture is seen.</returns>
    public Vector2 TakeDown()
    {
        var place = Icon.Position;
        this.ScaleTo(0, 0.3f).With(Ease.InBack);
        return place;
    }
}
