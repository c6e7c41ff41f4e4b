/*
 * Builds the help book's screen and holds the controls that the rest of the class writes to.
 * Template makes the book first, then nests its list, its answer box and its input field in a
 * card. Labels and the button for all questions stay null until Into fills them there, so a book
 * made by the constructor alone cannot show anything. Sending the field and tapping the button
 * both lead to Ask.
 */
namespace Lumaren.Game;

public sealed partial class HelpBook
{
    private const int LongestQuestion = 200;

    private readonly TextField field;
    private readonly InputField _ask = new(1010, LongestQuestion, at: (-126, 44), anchor: Anchor.Bottom);
    private readonly ScrollList list = new((650, 560), new Column(12), at: (-360, 34));

    public Label txtHeading = null!;
    public Label txtAnswer = null!;
    public Label txtUserID = null!;
    public PushButton btnAll = null!;

    public HelpBook()
    {
        // Set here because a field's initialiser may not read another field of the same object.
        field = _ask.Field;
        field.Submitted = _ => Ask();
    }

    [Template("Prefabs/UI/Map/UIHelpBook")]
    internal static SceneObject Template()
    {
        var book = new HelpBook();
        return new PopupScreen(book, new Card("Help/Title", (1440, 800), at: (0, -24))
        {
            book.list,
            new Box("Answer", (680, 560), at: (348, 34))
            {
                new Halo(110, at: (0, 196)),
                new Icon("ui/help", 80, at: (0, 196)),
                new Caption("", Lettering.Heading, (620, 96), at: (0, 84)).Into(out book.txtHeading),
                new Caption("", Lettering.Body with { Size = 30 }, (620, 236), at: (0, -82)).Into(out book.txtAnswer),
                new PushButton("Help/All", ButtonColour.Blue, size: (300, 76), at: (0, 0), anchor: Anchor.Bottom) { Tapped = book.ShowAll }.Into(out book.btnAll),
            },
            book._ask,
            new PushButton("Help/Ask", size: (220, 84), at: (520, 36), anchor: Anchor.Bottom) { Tapped = book.Ask },
            new Caption("", Lettering.Small, (300, 30), at: (-540, 8), anchor: Anchor.Bottom, align: Anchor.Left).Into(out book.txtUserID),
        });
    }

    [Sample("Prefabs/UI/Map/UIHelpBook")]
    internal static void Sample(HelpBook book)
    {
        // No service has opened this book, so it gets its own; Ask would otherwise meet null.
        book._service = new();
        book.List(Entries);
        book.Write("Help/devices", "Help/devices_answer");
    }
}
