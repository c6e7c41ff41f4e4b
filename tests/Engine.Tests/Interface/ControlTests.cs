/*
 * Plays toggles, sliders, scroll views, row lists and text fields as a player would, and checks
 * the clicks, offsets and texts that result. A test places a ScreenCanvas in the world and acts
 * through _finger, which posts events and steps the world after them. Two tests of throws post
 * pointer events themselves, because they decide how many fall into one frame. Glides take time,
 * so tests rest before they read an offset that should have settled. Offsets count from the top,
 * while VerticalPosition is 1 at the top and 0 at the end.
 */
namespace Lumaren.Engine.Tests;

public sealed class ControlTests : EngineTests
{
    private readonly Finger _finger;

    public ControlTests() => _finger = new Finger(_world);

    [Fact]
    public void Toggles_and_sliders_tell_what_the_player_chose()
    {
        var heard = new List<object>();
        var knob = new Box("Knob", size: (44, 44));
        var slider = new Slider(0.5f) { Changed = value => heard.Add(MathF.Round(value, 2)), Knob = knob };
        var track = new Box("Track", size: (200, 40), at: (0, 100)) { slider, knob };
        var toggle = new Toggle { Changed = value => heard.Add(value) };
        var box = new Box("Toggle", size: (96, 50)) { toggle };
        World.Place(new ScreenCanvas("Settings") { track, box });

        _finger.Tap(box);
        // Show sets the toggle without calling Changed, so no false is heard below.
        toggle.Show(false);
        // The track is 200 wide, so 50 right of its middle gives (50 + 100) / 200 = 0.75, and -500
        // is held at the left end, 0. Finger sends the pointer to a point twice, but an unchanged
        // value is told once.
        _finger.Press(track, 50);
        _finger.Move(track, -500);
        _finger.Release();
        Assert.Equal([true, 0.75f, 0f], heard);
        // The knob's middle goes to the very edge of the track, -200 / 2, with no room kept for
        // its own width of 44.
        Assert.Equal(-100, knob.LocalPosition.X, 0.01f);
    }

    [Fact]
    public void A_list_follows_pointer_and_wheel_and_its_buttons_still_click()
    {
        var clicks = 0;
        var view = new ScrollView();
        var content = new Box("Content", size: (0, 0), anchor: Anchor.AcrossTop) { new Column(10), new Fit(width: false) };
        // Twenty rows of 90 with gaps of 10 make 20 * 100 - 10 = 1990, so a view of 500 can go
        // 1490 far. The tap in the middle, 250 below the top, lands on the third row, which
        // reaches from 200 to 290.
        for (var i = 0; i < 20; i++)
        {
            content.Add(new Box($"{i}", size: (300, 90)) { new Button(() => clicks++) });
        }
        var list = new Box("List", size: (400, 500)) { view, content };
        World.Place(new ScreenCanvas("Friends") { list });
        _finger.Tap(list);
        Assert.Equal(1, clicks);
        Assert.Equal(1, view.VerticalPosition);

        _finger.Press(list);
        // The first 50 only turn the press into a drag. The list follows from there, so its offset
        // is 150 - 50 = 100.
        _finger.Move(list, 0, 50);
        _finger.Move(list, 0, 150);
        Assert.Equal(100, view.Offset.Y, 0.1f);
        _finger.Release();
        _finger.Rest(2);
        Assert.InRange(view.Offset.Y, 110, 1490);
        Assert.Equal(1, clicks);

        view.VerticalPosition = 0;
        Assert.Equal(20 * 100 - 10 - 500, view.Offset.Y, 0.1f);
        // Without a Row, one notch upwards goes back 120. The list glides there, hence the rest.
        _finger.Turn(1);
        _finger.Rest(1);
        Assert.Equal(1490 - 120, view.Offset.Y, 0.1f);
        view.Focus((Box)content.Children[10]);
        _finger.Rest(1);
        Assert.Equal(0, _world.Camera.ToWindow(content.Children[10].Position).Y - 450, 1f);
        // What is scrolled out of sight cannot be tapped.
        _finger.Tap(content.Children[0]);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void Whoever_draws_a_list_along_keeps_it_though_it_was_to_glide_elsewhere()
    {
        var view = new ScrollView();
        var list = new Box("Chat", size: (400, 300)) { view, new Box("Content", size: (400, 2000)) };
        World.Place(new ScreenCanvas("Lines") { list });
        // The end lies at 2000 - 300 = 1700. The glide is asked for while the finger is down, and
        // the drag, 200 beyond its first 50, takes the list back to about 1500.
        view.VerticalPosition = 0;
        _finger.Press(list);
        view.GlideTo(new(0, 2000));
        _finger.Move(list, 0, -50);
        _finger.Move(list, 0, -250);
        var held = view.Offset.Y;
        Assert.InRange(held, 1000, 1600);
        // A second of stillness leaves no speed for a throw, so a later change could only come
        // from the glide.
        _finger.Rest(1);
        _finger.Release();
        _finger.Rest(1);
        Assert.Equal(held, view.Offset.Y, 1f);
    }

    [Fact]
    public void The_wheel_stops_at_whole_rows_also_after_a_drag_and_on_a_touchpad()
    {
        var view = new ScrollView { Row = 100 };
        var list = new Box("List", size: (400, 300)) { view, new Box("Content", size: (400, 800)) };
        World.Place(new ScreenCanvas("Offers") { list });
        // The list can go 800 - 300 = 500, so this sets an offset of 130, between two rows as a
        // drag may leave it.
        view.VerticalPosition = 1 - 1.3f / 5;
        // Brings the pointer over the list, as Turn sends the wheel from wherever the pointer is.
        _finger.Tap(list);
        // The calls build on each other. From 130 a notch ends at 200, not 230. A turn of -0.6
        // moves nothing, but a second one makes 1.2 and so one row. -9 is held at the end, row 5,
        // and 2 upwards leads back to row 3.
        AssertStops(-1, 2);
        AssertStops(-0.6f, 2);
        AssertStops(-0.6f, 3);
        AssertStops(-9, 5);
        AssertStops(2, 3);

        void AssertStops(float notches, int row)
        {
            _finger.Turn(notches);
            _finger.Rest(1);
            Assert.Equal(row * 100, view.Offset.Y, 0.1f);
        }
    }

    /// <summary>
    /// Content of 300 fits into the list of 500, so nothing can scroll and a slip of 15 is still a
    /// click. Content of 600 can go 100, so the same slip becomes a drag and the click is lost.
    /// </summary>
    [Theory]
    [InlineData(300, 1)]
    [InlineData(600, 0)]
    public void A_finger_that_slips_still_clicks_where_nothing_can_be_drawn_along(float height, int expected)
    {
        var clicks = 0;
        var list = new Box("Letters", size: (400, 500)) { new ScrollView(), new Box("Content", size: (400, height)) { new Button(() => clicks++) } };
        World.Place(new ScreenCanvas("Mail") { list });
        _finger.Press(list, 0, 150);
        _finger.Move(list, 0, 165);
        _finger.Release();
        Assert.Equal(expected, clicks);
    }

    /// <summary>
    /// Turning down and pushing sideways both lead to the right. A small movement on the other axis
    /// does not alter the result: 0.2 beside 2, and 0.3 beside -2, still give two rows.
    /// </summary>
    [Theory]
    [InlineData(-1, 0, 100)]
    [InlineData(0, 1, 100)]
    [InlineData(0.2f, 2, 200)]
    [InlineData(-2, 0.3f, 200)]
    public void A_row_follows_the_wheel_and_fingers_that_go_along_it(float notches, float sideways, float offset)
    {
        var view = new ScrollView(vertical: false, horizontal: true) { Row = 100 };
        var row = new Box("Row", size: (300, 300)) { view, new Box("Content", size: (800, 300)) };
        World.Place(new ScreenCanvas("Upgrades") { row });
        _finger.Tap(row);
        _finger.Turn(notches, sideways);
        _finger.Rest(1);
        Assert.Equal(offset, view.Offset.X, 0.1f);
    }

    [Fact]
    public void A_list_that_is_let_go_runs_on_also_where_all_of_it_happens_within_one_picture()
    {
        var view = new ScrollView();
        World.Place(new ScreenCanvas("Friends") { new Box("List", size: (400, 500)) { view, new Box("Content", size: (400, 9000)) } });
        _finger.Rest(0.02f);
        var middle = _world.Camera.Window / 2;
        // Nothing steps the world between these events, so press, eight moves and release wait for
        // the one Follow below. The speed of the throw has to come from the events, as no frame
        // lies between them.
        _world.Input.Post(new PointerEvent(PointerAction.Press, middle));
        for (var moves = 1; moves <= 8; moves++)
        {
            // Window pixels grow downwards, so subtracting from Y draws the list up and its offset
            // grows.
            _world.Input.Post(new PointerEvent(PointerAction.Move, middle - new Vector2(0, 20 * moves)));
        }
        _world.Input.Post(new PointerEvent(PointerAction.Release, middle - new Vector2(0, 160)));
        _world.Follow(0.1);
        var letGo = view.Offset.Y;
        _finger.Rest(2);
        Assert.True(view.Offset.Y > letGo + 100, $"It went from {letGo} to {view.Offset.Y}.");
    }

    [Fact]
    public void A_press_stops_a_list_that_runs_and_clicks_only_what_can_be_aimed_at()
    {
        var clicks = 0;
        var view = new ScrollView();
        var list = new Box("List", size: (400, 500)) { view, new Box("Content", size: (400, 9000)) { new Button(() => clicks++) } };
        World.Place(new ScreenCanvas("Upgrades") { list });
        _finger.Flick(list);
        // This press halts the list exactly, hence the comparison without a tolerance, and is used
        // up by that, so the button hears no click.
        _finger.Press(list);
        var stopped = view.Offset.Y;
        _finger.Rest(0.5f);
        Assert.Equal(stopped, view.Offset.Y);
        _finger.Release();
        Assert.Equal(0, clicks);

        // It can be drawn along at once.
        _finger.Flick(list);
        _finger.Press(list);
        stopped = view.Offset.Y;
        // A press that caught a running list is a drag already, so the full 100 count and no first
        // stretch is lost as on a list at rest.
        _finger.Move(list, 0, 100);
        Assert.Equal(stopped + 100, view.Offset.Y, 0.1f);
        _finger.Rest(0.5f);
        _finger.Release();

        // These three taps all count: on a list at rest, a second after a throw, and right after a
        // turn of the wheel, whose glide does not use up a press.
        _finger.Tap(list);
        _finger.Flick(list);
        _finger.Rest(1);
        _finger.Tap(list);
        _finger.Turn(-3);
        _finger.Tap(list);
        Assert.Equal(3, clicks);
    }

    [Fact]
    public void A_list_that_its_edge_has_just_stopped_takes_the_press_that_was_meant_to_stop_it()
    {
        var clicks = 0;
        var view = new ScrollView();
        var list = new Box("List", size: (400, 500)) { view, new Box("Content", size: (400, 720)) { new Button(() => clicks++) } };
        World.Place(new ScreenCanvas("Upgrades") { list });
        // The list can go only 720 - 500 = 220, so the flick runs into its end and may stand
        // beyond it for a while. Clicks add up over the rounds: taps 0.1 and 0.2 seconds after the
        // throw add none, the one after 0.5 is the first.
        foreach (var (rest, expected) in new[] { (0.1f, 0), (0.2f, 0), (0.5f, 1) })
        {
            view.VerticalPosition = 1;
            _finger.Flick(list);
            _finger.Rest(rest);
            Assert.InRange(view.Offset.Y, 220, 300);
            _finger.Tap(list);
            Assert.Equal(expected, clicks);
            _finger.Rest(1);
            Assert.Equal(220, view.Offset.Y);
        }
    }

    /// <param name="height">Where the bar is taken, counted from its middle.</param>
    /// <param name="offset">How far the list has gone then.</param>
    [Theory]
    [InlineData(240, 0)]
    [InlineData(160, 0)]
    [InlineData(0, 500)]
    public void A_bar_stays_where_it_is_taken_and_comes_to_a_click_beside_its_handle(float height, float offset)
    {
        // A view of 500 on content of 1500 gives a handle of 500 * 500 / 1500, about 167, which at
        // the top covers heights 83 to 250. Presses at 240 and 160 lie on it and move nothing. One
        // at 0 lies beside it and brings its middle there, half of the way of 1000.
        var view = new ScrollView();
        var bar = new Box("Bar", size: (16, 500), at: (300, 0)) { new ScrollBar(view), new Box("Handle", size: (16, 16)) };
        World.Place(new ScreenCanvas("Awards") { new Box("List", size: (400, 500)) { view, new Box("Content", size: (400, 1500)) }, bar });
        _finger.Rest(0.1f);
        _finger.Press(bar, 0, height);
        Assert.Equal(offset, view.Offset.Y, 0.1f);
        // The handle has about 333 to go for a way of 1000, so one pixel is worth three and 50
        // make 150.
        _finger.Move(bar, 0, height - 50);
        Assert.Equal(offset + 150, view.Offset.Y, 0.1f);
    }

    /// <summary>
    /// Even frames, one long frame among them, and frames shorter than the mouse's interval have to
    /// give a similar throw. The mouse goes 20 pixels sixty times a second, so 1200 a second.
    /// </summary>
    [Theory]
    [InlineData(1 / 60.0, 1 / 60.0)]
    [InlineData(1 / 60.0, 0.1)]
    [InlineData(1 / 240.0, 1 / 240.0)]
    public void A_list_that_is_let_go_runs_on_as_fast_as_it_was_drawn_however_pictures_come(double picture, double hiccup)
    {
        const int Last = 10;
        var view = new ScrollView();
        World.Place(new ScreenCanvas("Friends") { new Box("List", size: (400, 500)) { view, new Box("Content", size: (400, 9000)) } });
        _finger.Rest(0.02f);
        var middle = _world.Camera.Window / 2;
        var (time, told) = (0.0, 0);
        while (told <= Last)
        {
            // The long frame comes when the press and three moves have been told, and gathers
            // about six events into one Follow.
            var seconds = told == 4 ? hiccup : picture;
            time += seconds;
            // The mouse tells sixty times a second where it is.
            for (; told <= Last && told <= time * 60; told++)
            {
                var action = told switch { 0 => PointerAction.Press, Last => PointerAction.Release, _ => PointerAction.Move };
                _world.Input.Post(new PointerEvent(action, middle - new Vector2(0, 20 * told)));
            }
            _world.Follow(seconds);
        }
        var letGo = view.Offset.Y;
        _finger.Rest(2);
        Assert.InRange(view.Offset.Y - letGo, 250, 500);
    }

    [Fact]
    public void A_long_list_uses_its_rows_again()
    {
        var made = 0;
        // Counts in made how often a new row is asked for. The second function writes a row's
        // place, again when the row is reused.
        var rows = new RowList<Row>(100, () => new Row { Number = made++ }, static (row, place) => row.Rank = place);
        var view = new ScrollView();
        var content = new Box("Content", size: (0, 0), anchor: Anchor.AcrossTop) { rows };
        World.Place(new ScreenCanvas("Rivals") { new Box("List", size: (400, 500)) { view, content } });
        rows.Count = 1000;
        // The way is 1000 * 100 - 500 = 99500, so a step of 0.01 goes on by about ten rows, and
        // none of the five or so in view stays there.
        for (var position = 1f; position >= 0; position -= 0.01f)
        {
            view.VerticalPosition = position;
            _finger.Rest(0.02f);
        }
        view.VerticalPosition = 0.5f;
        _finger.Rest(0.02f);
        Assert.InRange(made, 7, 9);
        // Half the way is 49750 and the middle of the view lies 250 further, at 50000, on the
        // border of places 499 and 500. Either is right.
        var middle = content.Children.OfType<Row>().Where(row => row.Active && Math.Abs(row.Position.Y) < 0.5f);
        Assert.Contains(middle, row => row.Rank is 499 or 500);
    }

    [Fact]
    public void A_name_is_written_chosen_copied_and_pasted()
    {
        var field = new TextField(new Label { Align = Anchor.Left }) { MaxLength = 8 };
        var sent = "";
        field.Submitted = text => sent = text;
        var box = new Box("Name", size: (300, 60)) { field };
        World.Place(new ScreenCanvas("Settings") { box });
        // No field is being written in yet, so the letter goes nowhere and Back is left to the
        // game.
        _finger.Write("x");
        _finger.Press(Key.Back);
        Assert.True(Keys.Pressed(Key.Back));

        _finger.Tap(box);
        // The last sign takes five chars, so with Ada the text is exactly 8 long. Erase removes
        // that sign as one, two steps left put the caret behind the A, and Delete takes the d.
        _finger.Write("Ada👩‍⚕️");
        Assert.Equal("Ada👩‍⚕️", field.Text);
        _finger.Press(Key.Erase, Key.Left, Key.Left, Key.Delete);
        Assert.Equal("Aa", field.Text);
        // End drops the selection, so both pastes are added and Aa becomes AaAaAa. Two places of 8
        // are left, and of bcdef only bc gets in.
        _finger.Press(Key.SelectAll, Key.Copy, Key.End, Key.Paste, Key.Paste);
        _finger.Write("bcdef");
        Assert.Equal("AaAaAabc", field.Text);
        // From its left edge to its right edge.
        _finger.Press(box, -149);
        _finger.Move(box, 149);
        _finger.Release();
        _finger.Write("Zoë");
        _finger.Press(Key.Enter);
        Assert.Equal("Zoë", sent);
        Assert.False(field.IsWriting);
    }

    /// <summary>
    /// X and Y take two places. A field of 7 then has 5: abcd leaves one, too few for a sign of two
    /// chars, which is dropped whole. A field of 5 has 3: Zo leaves one, too few for an e with its
    /// mark. A line break and a tab together leave one space.
    /// </summary>
    [Theory]
    [InlineData("ab👩cd", 8, "Xab👩cdY")]
    [InlineData("abcd👩", 7, "XabcdY")]
    [InlineData("Zoe\u0308 A", 5, "XZoY")]
    [InlineData("A👩‍⚕️!", 7, "XAY")]
    [InlineData("A\r\n\tB!", 5, "XA BY")]
    public void What_is_pasted_ends_with_a_whole_letter_where_a_field_is_full(string pasted, int longest, string text)
    {
        var field = new TextField(new Label()) { MaxLength = longest };
        World.Place(new ScreenCanvas("Settings") { new Box("Name", size: (300, 60)) { field } });
        field.StartWriting();
        // Whole books are pasted by mistake.
        foreach (var rest in (string[])["", new('z', 300_000)])
        {
            field.Text = "XoldY";
            _world.Input.Clipboard.Text = pasted + rest;
            // Clears the old letters and pastes between X and Y. With the long tail the result
            // must be the same, so no z may slip into a place that a dropped sign left free.
            _finger.Press(Key.Home, Key.Right, Key.Delete, Key.Delete, Key.Delete, Key.Paste);
            Assert.Equal(text, field.Text);
        }
    }

    [Fact]
    public void A_field_is_left_by_a_press_beside_it_but_not_by_one_on_a_hint_that_lies_over_it()
    {
        var field = new TextField(new Label());
        var (box, hint) = (new Box("Name", size: (300, 60)) { field }, new Box("Hint", size: (800, 600)) { new TapArea() });
        World.Place(new ScreenCanvas("Chat") { box, hint });
        field.StartWriting();
        // The hint lies on top here, but the place is inside the field's box and writing goes on.
        // The press at -350 is beyond the box's edge at -150 and ends it.
        _finger.Tap(box);
        Assert.True(field.IsWriting);
        _finger.Press(hint, -350);
        Assert.False(field.IsWriting);
    }

    [Fact]
    public void A_draft_stands_at_the_caret_until_its_signs_are_chosen()
    {
        var label = new Label();
        var field = new TextField(label);
        World.Place(new ScreenCanvas("Settings") { new Box("Name", size: (300, 60)) { field } });
        field.StartWriting();
        _finger.Write("AdaX");
        _finger.Press(Key.Left);
        // The caret stands before the X. A new draft replaces the one before, and only the label
        // shows it: Text stays AdaX until signs are written.
        Draft("さくr", "AdaさくrX");
        Draft("さくら", "AdaさくらX");
        // Whatever is pressed now belongs to the draft.
        _finger.Press(Key.Erase, Key.Enter);
        Assert.Equal(("AdaX", true), (field.Text, field.IsWriting));
        _finger.Write("桜");
        Assert.Equal(("Ada桜X", "Ada桜X"), (field.Text, label.Text));

        // What was chosen makes room for it, and a draft that is given up leaves nothing.
        _finger.Press(Key.SelectAll);
        Draft("は", "は");
        Draft("", "");
        Draft("は", "は");
        // Stopping from code drops the draft, whereas a tap on another field, as in DraftTests,
        // keeps it.
        field.StopWriting();
        Assert.Equal(("", ""), (field.Text, label.Text));

        void Draft(string text, string seen)
        {
            _world.Input.Post(new DraftEvent(text));
            _world.Step(0.02);
            Assert.Equal(seen, label.Text);
        }
    }

    [Fact]
    public void Tab_leads_to_the_next_field_of_the_screen()
    {
        TextField[] fields = [.. Enumerable.Range(0, 3).Select(static _ => new TextField(new Label()))];
        var later = new Box("Later", size: (300, 60)) { fields[1] };
        World.Place(new ScreenCanvas("Sign in") { new Box("Name", size: (300, 60)) { fields[0] }, later, new Box("Password", size: (300, 60)) { fields[2] } });
        World.Place(new ScreenCanvas("Behind") { new Box("Search", size: (300, 60)) { new TextField(new Label()) } });
        // Tab passes over the inactive field to the third, then goes round to the first of the
        // same canvas, not to the one behind. The caret stands after Ada there, so the last text
        // is added.
        later.Active = false;
        fields[0].StartWriting();
        _finger.Write("Ada");
        _finger.Press(Key.Tab);
        _finger.Write("secret");
        _finger.Press(Key.Tab);
        _finger.Write(" L.");
        Assert.Equal(["Ada L.", "", "secret"], fields.Select(static field => field.Text));
    }

    [Theory]
    [InlineData("Tab")]
    [InlineData("Enter")]
    [InlineData("click")]
    [InlineData("slip")]
    public void A_text_that_is_only_there_to_be_replaced_makes_room_whichever_way_one_comes_to_it(string way)
    {
        // IsToReplace is asked about the text itself and no longer holds once n is written, so n
        // clears the old secret and ew is added behind it.
        var (name, password) = (new TextField(new Label()), new TextField(new Label()) { Text = "old secret", IsToReplace = static text => text == "old secret" });
        var box = new Box("Password", size: (300, 60), at: (0, 100)) { password };
        World.Place(new ScreenCanvas("Sign in") { new Box("Name", size: (300, 60)) { name }, box });
        name.Submitted = _ => password.StartWriting();
        name.StartWriting();
        switch (way)
        {
            case "Tab":
                _finger.Press(Key.Tab);
                break;
            case "Enter":
                _finger.Press(Key.Enter);
                break;
            default:
                _finger.Press(box);
                // A drag selects letters in a field, but this slip of 20 must still leave the
                // whole text to be replaced.
                _finger.Move(box, way == "slip" ? 20 : 0);
                _finger.Release();
                break;
        }
        _finger.Write("n");
        _finger.Write("ew");
        Assert.Equal("new", password.Text);
    }

    private sealed class Row() : Box("Row", size: (300, 90), anchor: Anchor.Top)
    {
        public int Number { get; init; }

        public int Rank { get; set; }
    }
}
