/*
 * Explains in two pages how emeralds are earned, in a box that stays hidden until Open. Open makes
 * it appear at the first page, and a tap runs Turn, which goes on to the second page or, from
 * there, fades the box away. Show sets the picture, the dots and the words from one page number.
 */
namespace Lumaren.Game;

/// <summary>Two pages that tell how emeralds are earned and where they lead. Any tap turns them.</summary>
public sealed class EmeraldPages : Box
{
    private static readonly (float X, float Y) s_everywhere = (4000, 3000);

    private readonly Image _picture = new();
    private readonly Caption _words = new("", Lettering.Heading with { Size = 32 }, (820, 96), at: (0, 76), anchor: Anchor.Bottom);
    private readonly Frame[] _dots = [new("ui/track", (60, 24)), new("ui/track", (60, 24))];
    private int _page;

    public EmeraldPages() : base("Pages", s_everywhere)
    {
        Add(new Group());
        Add(new Button { Tapped = Turn });
        Add(new Veil(Veil.Night));
        Add(new Box("Paper", (940, 780))
        {
            new Frame("ui/card", (150, 156)),
            new Box("Picture", (840, 520), at: (0, -50), anchor: Anchor.Top) { _picture },
            _words,
            new Box("Dots", (80, 24), at: (0, 36), anchor: Anchor.Bottom) { new Row(14) { Align = Anchor.Centre }, new Box("First", (24, 24)) { _dots[0] }, new Box("Second", (24, 24)) { _dots[1] } },
        });
        Active = false;
    }

    /// <summary>Shows the first page.</summary>
    public void Open()
    {
        this.Appear();
        // _page is still 1 after the last closing, so without this a reopened box would start on
        // the second page and fade at the first tap.
        Show(0);
    }

    private void Turn()
    {
        if (_page == 0)
        {
            Show(1);
        }
        else
        {
            this.FadeAway();
        }
    }

    private void Show(int page)
    {
        _page = page;
        _picture.Picture = Pictures.Get(page == 0 ? "fashion-how/how-to-1" : "fashion-how/how-to-2");
        for (var i = 0; i < _dots.Length; i++)
        {
            _dots[i].Picture = Pictures.Get(i == page ? "ui/fill-teal" : "ui/track");
        }
        // The first page names the month's favourite boost. Without a month it keeps its own
        // picture and dot, but takes the words of the second page.
        if (page == 0 && DataFashionWeek.Month is { } month)
        {
            _words.Label.SetTextI18n("FashionWeek/How_earn", I18nExtension.Text(I18nExtension.GetTextI18n("Boost/" + BoostRewards.RowOf(month.Favourite).I2_name)));
        }
        else
        {
            _words.Label.SetTextI18n("FashionWeek/How_gifts");
        }
    }
}
