using System.Globalization;

namespace Lumaren.Game;

/// <summary>How many there are, on the lower right of a button; with none left it offers more.</summary>
public sealed class Badge : Box
{
    private readonly Frame _paper = new("ui/badge", (34, 34));
    private readonly Label _number = Lettering.Small.Write("");

    public Badge(int count = 0) : base("Badge", (34, 34), at: (6, -6), anchor: Anchor.BottomRight)
    {
        Add(_paper);
        Add(_number);
        Show(count);
    }

    public void Show(int count)
    {
        _number.Text = count > 0 ? count.ToString(CultureInfo.InvariantCulture) : "";
        _paper.Picture = Pictures.Get(count > 0 ? "ui/badge" : "ui/plus-mini");
        _paper.DrawnFor = new(count > 0 ? 34 : 40);
    }
}
