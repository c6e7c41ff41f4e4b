namespace Lumaren.Game;

/// <summary>A button with a text, an icon, or both side by side: "Play", or a gem and its price.</summary>
public sealed class PushButton : ChunkyButton
{
    public static readonly (float, float) Medium = (196, 84);
    public static readonly (float, float) Large = (260, 100);

    private const float Edge = 20;
    private const float EdgeOfLarge = 28;
    private const float EdgeBesideIcon = 12;
    private const float Gap = 8;

    /// <summary>Icons have some air around them; so much at the other end looks even.</summary>
    private const float Air = 8;

    private readonly FitText _fit;
    private readonly Row _row;
    private readonly float _air;
    private readonly float _iconWidth;

    /// <param name="term">What it says: a term, or a text that is none.</param>
    /// <param name="colour">What it is about.</param>
    /// <param name="icon">Name of the picture left of the text.</param>
    /// <param name="size">Any size; from 100 high on it has the larger letters.</param>
    /// <param name="at">Where it stands.</param>
    /// <param name="anchor">Where it holds on to its parent.</param>
    public PushButton(
        string term, ButtonColour colour = ButtonColour.Green, string? icon = null,
        (float X, float Y)? size = null, (float X, float Y) at = default, Anchor? anchor = null)
        : base(term, colour, size ?? Medium, at, anchor)
    {
        var (width, height) = size ?? Medium;
        var isLarge = height >= 100;
        _air = icon is null ? 0 : isLarge ? 3 * Air : Air;
        var gap = isLarge ? 2 * Gap : Gap;
        _row = new Row(gap) { Padding = new(0, 0, _air, 0) };
        var row = new Box("Row") { _row };
        if (icon is not null)
        {
            Icon = new Icon(icon);
            row.Add(Icon);
            _iconWidth = Lumaren.Game.Icon.Usual + gap + _air / 2;
        }
        Label = (isLarge ? Lettering.Shout : Lettering.Button).Write(term);
        _fit = new(width - _iconWidth - 2 * (icon is not null ? EdgeBesideIcon : isLarge ? EdgeOfLarge : Edge));
        row.Add(new Box("Text", size: (0, height - Edge)) { Label, _fit });
        Face.Add(row);
    }

    public Label Label { get; }

    public Icon? Icon { get; }

    /// <summary>Without its icon, the text has the whole button.</summary>
    public bool ShowsIcon
    {
        get => Icon is { Active: true };
        set
        {
            if (Icon is not null && Icon.Active != value)
            {
                Icon.Active = value;
                _row.Padding = new(0, 0, value ? _air : 0, 0);
                _fit.Most += value ? -_iconWidth : _iconWidth;
            }
        }
    }
}
