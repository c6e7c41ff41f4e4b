/*
 * Lays out one cell of a wardrobe list and keeps it up to date. Build makes the buttons and the
 * time note, so it has to run before Refresh, which shows or hides them by the current offer. In a
 * cell that is special when it is built, a Clockwork is given FollowEvent, which takes a new
 * month, updates the remaining time and ends in Refresh.
 */
using System.Globalization;

namespace Lumaren.Game;

public sealed partial class ItemFashion
{
    public static readonly (float X, float Y) Usual = (231, 312);

    /// <summary>Room between two cells.</summary>
    public const float Gap = 12;

    /// <summary>Of the note with the time that an event still has.</summary>
    private const float TimeWidth = 124;

    private static readonly (float X, float Y) s_button = (176, 78);

    private readonly Frame _paper = new("upgrades/card", (80, 80));
    private readonly Box objLineSelect = new("Line") { new Frame("wardrobe/line", (80, 80)) };
    private readonly Icon btnChosen = new("ui/check", 68, at: (0, 20), anchor: Anchor.Bottom);
    private readonly Icon img_lock = new("ui/lock", 60, at: (0, 24), anchor: Anchor.Bottom);
    private PushButton btnBuy = null!;
    private PushButton btnEvent = null!;
    private Note _time = null!;

    /// <summary>Puts it on, once it is the player's.</summary>
    public PushButton btnPuton { get; private set; } = null!;

    /// <summary>Shows what can be done with it now.</summary>
    internal void Refresh()
    {
        var offer = Offer;
        // Being worn goes before being special, so a worn part of a running event gets the worn
        // card.
        _paper.Picture = Pictures.Get(IsWorn ? "wardrobe/card-worn" : IsSpecial ? "upgrades/card-best" : "upgrades/card");
        btnChosen.Active = IsWorn;
        btnPuton.Active = offer == FashionOffer.Free && !IsWorn;
        // These two buttons and the lock depend on different offers, so no two of them overlap at
        // the bottom of the cell.
        btnBuy.Active = offer == FashionOffer.Buy;
        btnEvent.Active = offer == FashionOffer.Event;
        img_lock.Active = offer is FashionOffer.Locked or FashionOffer.None;
    }

    /// <summary>With its event goes the way there, and it costs gems like all others.</summary>
    private void FollowEvent()
    {
        _month = FashionMonth.Now();
        _time.Active = IsSpecial;
        // EventOf gives null once the event is over; the 0 is then raised to 1, so the formatter
        // never gets less than a second.
        _time.Label.Text = GameUtils.GetTimeStringUIMap(Math.Max(1, _month.EventOf(_part)?.Seconds ?? 0));
        _time.Fit(TimeWidth);
        Refresh();
    }

    private void Build()
    {
        // Type is the place plus one: hair part 2 becomes "1-2", and its buttons "Wear1-2",
        // "Buy1-2" and "Go1-2".
        var name = $"{_kind.Type}-{_part.ID}";
        btnPuton = new PushButton("Fashion/PutOn", ButtonColour.Blue, size: s_button, at: (0, 14), anchor: Anchor.Bottom) { Name = "Wear" + name, Tapped = ClickSelect };
        btnBuy = new PushButton(_part.Price.ToString(CultureInfo.InvariantCulture), ButtonColour.Violet, "ui/gem", s_button, (0, 14), Anchor.Bottom)
        {
            Name = "Buy" + name,
            Buys = ClickBuy,
        };
        btnEvent = new PushButton("Fashion/Go", ButtonColour.Green, size: s_button, at: (0, 14), anchor: Anchor.Bottom) { Name = "Go" + name, Tapped = LoadShowPopupSSP };
        var picture = new Icon(GameUtils.GetFashionIcon(_part.ID, _kind.Type), 140, at: (0, 44));
        Add(new Box("Try" + name) { new Button { Tapped = ClickSelItem }, new ClickZoomOutButton { objImg = [picture] }, _paper });
        Add(new Halo(158, at: (0, 44)));
        Add(picture);
        Add(new Caption(Title, Lettering.Number with { Size = 28 }, (206, 40), at: (0, 96), anchor: Anchor.Bottom));
        Add(btnChosen);
        Add(img_lock);
        Add(btnPuton);
        Add(btnBuy);
        Add(btnEvent);
        // Tested once, here: other cells get neither note nor clock, so FollowEvent finds _time
        // set wherever the clock calls it.
        if (IsSpecial)
        {
            Add(_time = new Note("", TimeWidth, at: (0, -4), anchor: Anchor.Top));
            Add(new Clockwork(FollowEvent));
        }
        Add(objLineSelect);
    }
}
