namespace Lumaren.Game;

/// <summary>Something small that can be had: its picture, how much it holds, and the button that brings it.</summary>
public class GoodsTile : Box
{
    public static readonly (float X, float Y) Usual = (212, 322);

    /// <summary>Every tile's button.</summary>
    public static readonly (float X, float Y) ButtonSize = (184, 76);

    private readonly Box _picture = new("Picture", (168, 146), at: (0, 78));
    private readonly Box _amount;
    private readonly PushButton _button;
    private readonly Picture? _icon;

    /// <param name="name">What code calls it.</param>
    /// <param name="look">Its picture.</param>
    /// <param name="icon">What it holds.</param>
    /// <param name="amount">How much.</param>
    /// <param name="button">Brings it.</param>
    /// <param name="paper">Gifts lie on another one than goods.</param>
    /// <param name="former">What it usually holds, if it holds more now.</param>
    protected GoodsTile(string name, Picture look, Picture? icon, string amount, PushButton button, string paper = "shop/tile", string? former = null) : base(name, Usual)
    {
        (_button, _icon) = (button, icon);
        Add(new Frame(paper, (80, 80)));
        Add(new Halo(140, at: (0, 78)));
        _picture.Add(new Image(look) { KeepShape = true });
        Add(_picture);
        Add(_amount = icon is null ? new Caption(amount, Lettering.Number with { Size = 28 }, (190, 46), at: (0, -24)) : Amount(icon, amount, former));
        button.Anchor = Anchor.Bottom;
        button.At = new(0, 18);
        Add(button);
    }

    private static Box Amount(Picture icon, string amount, string? former)
    {
        var row = new Box("Amount", (190, 46), at: (0, -24)) { new Row(6) { Align = Anchor.Centre }, new Icon(icon, 42) };
        if (former is not null)
        {
            row.Add(new FormerAmount(former, 24, 54));
        }
        row.Add(new Box("Number") { Lettering.Number.Write(amount), new FitText(former is null ? 128 : 76) });
        return row;
    }

    /// <summary>What a tap on the button does.</summary>
    protected Action Tapped
    {
        set => _button.Buys = value;
    }

    /// <summary>The button gives way to a wait.</summary>
    protected bool HasButton
    {
        set => _button.Active = value;
    }

    /// <summary>Makes room for a line below the amount.</summary>
    protected void Explain(string term)
    {
        (_picture.At, _picture.LocalScale, _amount.At) = (new(0, 88), new(0.86f), new(0, 2));
        Add(new Caption(term, Lettering.Small, (196, 30), at: (0, -42)));
    }

    /// <summary>Shows what was just bought on its way to the player.</summary>
    protected void ShowGain(string text) => new Gain(_icon, text).PassBy(_picture, new(-60, -20), new(0, 90));
}
