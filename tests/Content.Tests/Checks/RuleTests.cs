/*
 * Checks the rules that hold between files: texts of different languages, terms and names in code
 * and tables, days, sounds and the size of sheets. Nearly all tests write a tiny project into a
 * Workshop and compare the whole list that Make returns, so a missing error, one too many or
 * another order fails. The sources therefore mix faults with similar cases that must pass. The
 * last test calls Rules.Check itself on an index made by hand.
 */
namespace Lumaren.Content.Tests;

public class RuleTests
{
    [Fact]
    public void Every_language_has_the_terms_and_parameters_of_English()
    {
        // German swaps the parameters of "coins", which is allowed, as only their set counts.
        // "hello" has lost {[0]} and is reported at its key; "bye" is missing and has no place, so
        // the error points to (1,1).
        using var shop = new Workshop()
            .With("content/texts/en.json", """{ "hello": "Hello {[0]}!", "bye": "Bye", "coins": "{[0]} of {[1]}" }""")
            .With("content/texts/de.json", "{\n \"coins\": \"{[1]}: {[0]}\",\n \"hello\": \"Hallo!\" }");

        Assert.Equal(
            [
                "content/texts/de.json(1,1): error: has no text for \"bye\"",
                "content/texts/de.json(3,2): error: \"hello\" must name the same parameters as in English: {[0]}",
            ],
            shop.Make());
    }

    [Fact]
    public void Only_terms_of_English_have_texts_in_other_languages()
    {
        using var shop = new Workshop()
            .With("content/texts/en.json", """{ "hello": "Hello!" }""")
            .With("content/texts/nl.json", "{ \"hello\": \"Hallo!\",\n \"name\": \"Nederlands\" }");

        Assert.Equal(["content/texts/nl.json(2,2): error: texts/en.json has no text for \"name\""], shop.Make());
    }

    /// <summary>With a day that it cannot read, a server would send no tables or letters at all.</summary>
    [Fact]
    public void Festivals_and_letters_have_days_that_the_server_can_read()
    {
        // Months come first, so "23/11/2026" fails with month 23. The second festival lacks its
        // start, which is reported at the brace of its row, and its end lacks the time. A letter
        // may do without a day, as the first does, but "02-29" is refused because only leap years
        // have it.
        using var shop = new Workshop()
            .With("content/tables/Holiday_Offer.json", """
                {
                  "1": { "Time_Start": "11/23/2026 00:00:00", "Time_End": "23/11/2026 00:00:00" },
                  "2": { "Time_End": "11/23/2026" }
                }
                """)
            .With("content/tables/Mail.json", """
                {
                  "1": { "Name": "a" },
                  "2": { "Day": "12-31" }, "3": { "Day": "02-29" },
                  "4": { "Day": "31-12" }
                }
                """);

        const string Moment = "needs month, day and year, as in \"12/31/2026 23:59:59\"";
        const string Day = "\"Day\" needs month and day, as in \"12-31\", and every year must have it";
        // A wrong value is reported at its first character within the quotes, a missing one at its
        // row.
        Assert.Equal(
            [
                $"content/tables/Holiday_Offer.json(2,60): error: \"Time_End\" {Moment}",
                $"content/tables/Holiday_Offer.json(3,8): error: \"Time_Start\" {Moment}",
                $"content/tables/Holiday_Offer.json(3,23): error: \"Time_End\" {Moment}",
                $"content/tables/Mail.json(3,43): error: {Day}",
                $"content/tables/Mail.json(4,18): error: {Day}",
            ],
            shop.Make());
    }

    [Fact]
    public void Terms_in_code_and_tables_have_a_text()
    {
        // Must pass: the comment, the prefab's path, the template, the button's plain words, and
        // "Tips/Tip" and "Tips/{name}", which are only parts of a term until the game runs. The
        // same "Tips/Tip" on its own is a whole term and fails. "Pausse" has no slash and is known
        // as a term by standing behind Term; "Daily/Title" is known by SetTextI18n, though English
        // has nothing under "Daily".
        using var shop = new Workshop()
            .With("content/texts/en.json", """{ "Pause/Title": "Pause", "Tips/Tip1": "Wash your hands." }""")
            .With("src/Game/Pause.cs", """
                new Label { Term = "Pause/Title" };
                new Label { Term = "Pausse" };
                /// new Card("Pause/Comment");
                new Card("Pause/Titel", Open("Prefabs/Pause"), "Tips/Tip" + number, $"Tips/{name}");
                label.SetTextI18n("Daily/Title");
                Say("Tips/Tip");
                """)
            .With("src/Game/Page.cs", "[Template(\"Gallery/Page\")] new PushButton(\"Any words\")")
            .With("content/tables/Lessons.json", """[{ "Text": "Tips/Tip1" }, { "Text": "Tips/Tip2", "Picture": "Tap" }]""");

        Assert.Equal(
            [
                "src/Game/Pause.cs(2,21): error: texts/en.json has no text for \"Pausse\"",
                "src/Game/Pause.cs(4,11): error: texts/en.json has no text for \"Pause/Titel\"",
                "src/Game/Pause.cs(5,20): error: texts/en.json has no text for \"Daily/Title\"",
                "src/Game/Pause.cs(6,6): error: texts/en.json has no text for \"Tips/Tip\"",
                "content/tables/Lessons.json(1,38): error: texts/en.json has no text for \"Tips/Tip2\"",
            ],
            shop.Make());
    }

    [Fact]
    public void Terms_in_tables_have_a_text_as_soon_as_a_screen_shows_them()
    {
        // The code joins "Pet/" with the field Key, so each Key in Pets needs a text: "dog" asks
        // for "Pet/dog". Hint is not joined with anything and stays free. "Place/" goes with Name,
        // which People has too, but "Zoe" must not be taken for a place.
        using var shop = new Workshop()
            .With("content/texts/en.json", """{ "Pet/cat": "Cat", "Place/gym1": "Clinic" }""")
            .With("content/tables/Pets.json", """[{ "Key": "cat", "Hint": "purrs" }, { "Key": "dog" }]""")
            .With("content/tables/Places.json", """[{ "Name": "gym1" }, { "Name": "gym2" }]""")
            .With("content/tables/People.json", """[{ "Name": "Zoe" }]""")
            .With("src/Game/Pet.cs", """Show("Pet/" + row.Key, "Place/" + table.Find(place).Name);""");

        Assert.Equal(
            [
                "content/tables/Pets.json(1,47): error: texts/en.json has no text for \"Pet/dog\"",
                "content/tables/Places.json(1,33): error: texts/en.json has no text for \"Place/gym2\"",
            ],
            shop.Make());
    }

    [Fact]
    public void Names_in_code_and_tables_lead_to_content()
    {
        // A picture is named by its sheet and id, here "ui/coin". Files and folders of content
        // count as well. The comment, the address "api/coins" and the name that is put together at
        // run time must raise no error.
        using var shop = new Workshop()
            .With("content/pictures/ui.svg", Workshop.Svg("<circle id='coin' data-picture='' r='9'/>"))
            .With("content/tables/shop.json", "[\n{ \"icon\": \"ui/coin\", \"other\": \"ui/gem\" }]")
            .With("src/Game/Shop.cs", """
                // "ui/comment"
                string[] a = ["ui/coin", "tables/shop.json", "tables/", "api/coins", $"ui/{name}"];
                Image b = new("ui/coni");
                """);

        Assert.Equal(
            ["src/Game/Shop.cs(3,16): error: there is no \"ui/coni\"", "content/tables/shop.json(2,32): error: there is no \"ui/gem\""],
            shop.Make());
    }

    [Fact]
    public void The_game_and_the_scores_name_the_same_sounds()
    {
        // Four faults in one project: "top" has no score, "tip" is not in the enum, "tap" has two
        // scores, and it is listed as a loop although its score does not say so. None needs no
        // sound.
        using var shop = new Workshop()
            .With("content/sounds/instruments.json", """{ "instruments": { "wood": { "tone": "1", "ring": 0.2 } } }""")
            .With("content/sounds/a.json", """{ "sounds": { "tap": { "play": ["wood C5"] }, "tip": { "play": ["wood C5"] } } }""")
            .With("content/sounds/b.json", """{ "sounds": { "tap": { "play": ["wood C5"] } } }""")
            .With("content/tables/Audio.json", """{ "audio_loop": ["tap"] }""")
            .With("src/Game/AudioType.cs", "enum AudioType\n{\n    None,\n    tap,\n    top,\n}");

        Assert.Equal(
            [
                "src/Game/AudioType.cs(5,5): error: there is no sound \"top\"",
                "content/sounds/a.json(1,54): error: AudioType has no \"tip\"",
                "content/sounds/b.json(1,22): error: \"tap\" is there twice",
                "content/tables/Audio.json(1,19): error: the end of \"tap\" does not fit to its beginning: its score needs \"loop\": true",
            ],
            shop.Make());
    }

    [Fact]
    public void A_sheet_that_needs_much_memory_is_refused_unless_it_is_a_room()
    {
        // Builds the entry of a sheet whose pages are 3000 wide and as high as given, so that no
        // large picture has to be drawn.
        static ContentUnit Sheet(string name, params int[] heights) =>
            new(name, "", [], [.. heights.Select(static height => new ContentUnit.StoredPage("", 3000, (ushort)height))], []);
        // The pages of a sheet count together. "ui" has 3000 × 2900, or 8.7 million pixels, and
        // passes; "shop" has 3000 × (1500 + 1600), or 9.3 million, and fails, though each of its
        // pages is smaller than that of "ui". The room has 12 million and passes because it is a
        // room.
        var index = new ContentIndex([Sheet("pictures/ui", 2900), Sheet("pictures/shop", 1500, 1600), Sheet("rooms/hospital1", 4000)]);
        SourceFile[] files = [new("pictures/ui.svg", []), new("pictures/shop.svg", []), new("rooms/hospital1.svg", [])];

        var fault = Assert.Single(Rules.Check(new Library(index, files, [])));

        Assert.StartsWith("content/pictures/shop.svg(1,1): error: the sheet \"pictures/shop\" needs 50 MB", fault);
    }
}
