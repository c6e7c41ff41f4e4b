/*
 * Builds the page of an open letter and hands its parts to the component that fills them. While
 * Page puts the boxes together, the Into calls store them in the fields of one new EmailDetail, so
 * its other methods can work only on a letter that Page has made. ShowMailDetail then writes the
 * words and sets the height of their list, and ShowGift fills the row of tiles.
 */
namespace Lumaren.Game;

public sealed partial class EmailDetail
{
    /// <summary>More gifts than fit in are scrolled.</summary>
    private const float RoomForGifts = 648;

    /// <summary>Text and sender have so much room above gifts, and without any all above the time that is left.</summary>
    private const float RoomAboveGifts = 228;
    /// <summary>
    /// The page is 640 high and the words begin 138 below its top. With gifts they end at 366, and
    /// the gift box takes the lowest 266; without gifts they end at 518, and the time needs the
    /// lowest 118. Whoever changes one of these numbers has to add them up again.
    /// </summary>
    private const float RoomWithoutGifts = 380;

    private ScrollList _words = null!;
    private Label txtTitle = null!;
    private Label txtSender = null!;
    private Label txtContent = null!;
    private Label txtExpireTime = null!;
    /// <summary>
    /// Comes from the same caption as txtExpireTime, so that ShowEnd can hide the whole of it when
    /// a letter has no end.
    /// </summary>
    private Box objExPrice = null!;
    private Box objGroupgift = null!;
    /// <summary>
    /// ShowGift empties this box and adds a tile for each reward above zero. Its width follows
    /// their number but never falls below RoomForGifts, so that a few tiles stay in the centre and
    /// many can be scrolled.
    /// </summary>
    private Box _gifts = null!;
    private PushButton btnClaim = null!;

    /// <summary>Why the button is grey.</summary>
    private Box _isFull = null!;

    public static Box Page((float X, float Y) at = default, Anchor? anchor = null)
    {
        // Has to be there before the page, as the button below takes ClaimGift from this very
        // object.
        var letter = new EmailDetail();
        var page = new Box("Letter", (700, 640), at, anchor)
        {
            letter,
            new Frame("upgrades/card", (80, 80)),
            new Caption("", Lettering.Heading, (490, 88), at: (44, -22), anchor: Anchor.TopLeft, align: Anchor.Left).Into(out letter.txtTitle),
            new Stamp(at: (-44, -18), anchor: Anchor.TopRight),
            new Box("Seam", (600, 8), at: (0, -120), anchor: Anchor.Top) { new Seam() },
            new ScrollList((640, RoomAboveGifts), new Column(), at: (14, -138), anchor: Anchor.Top)
            {
                Items =
                {
                    new Caption("", Lettering.Body, (612, 184), align: Anchor.TopLeft) { new Fit(width: false) }.Into(out letter.txtContent),
                    new Caption("", Lettering.Body with { Weight = Weight.Heavy, Colour = Palette.DeepTeal }, (612, 44), align: Anchor.Right).Into(out letter.txtSender),
                },
            }.Into(out letter._words),
            new Box("Gifts", (660, 250), at: (0, 16), anchor: Anchor.Bottom)
            {
                new Box("View", (RoomForGifts, 140), anchor: Anchor.Top)
                {
                    new ScrollView(vertical: false, horizontal: true),
                    new Box("Tiles", (RoomForGifts, 140)) { new Row(Tile.Gap) { Align = Anchor.Centre } }.Into(out letter._gifts),
                },
                new PushButton("Common/Claim", size: (240, 84), at: (0, 12), anchor: Anchor.Bottom) { Name = "ClaimMail", Tapped = letter.ClaimGift }.Into(out letter.btnClaim),
                new Caption("Heart_full", Lettering.Small, (200, 96), at: (0, 6), anchor: Anchor.BottomLeft).Later().Into(out letter._isFull),
            }.Into(out letter.objGroupgift),
            new Caption("", Lettering.Small, (200, 96), at: (-20, 22), anchor: Anchor.BottomRight).Into(out letter.txtExpireTime).Into(out letter.objExPrice),
        };
        // Titles shrink more than usual, as there is no end to what people write. The text has all the room that it needs.
        (letter.txtTitle.LeastSize, letter.txtContent.LeastSize) = (EmailItem.Least, 0);
        return page;
    }
}
