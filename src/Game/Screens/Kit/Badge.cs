using System.Globalization;

namespace Lumaren.Game;

/// <summary>How many there are, on the lower right of a button; with none left it offers more.</summary>
public sealed class Badge : Box
{
    private const float Edges = 14;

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
        // Three figures and more need a longer one.
        var isLong = count > 99;
        Size = new(isLong ? _number.ContentSize.X + Edges : 34, 34);
        _paper.Picture = Pictures.Get(isLong ? "ui/badge-long" : count > 0 ? "ui/badge" : "ui/plus-mini");
        _paper.DrawnFor = isLong ? new(60, 34) : new(count > 0 ? 34 : 40);
    }
}
