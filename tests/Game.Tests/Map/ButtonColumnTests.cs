/*
 * Checks the column of offer buttons at the side of the map: when its arrows appear, when the
 * lower one carries a dot for news, and how the small notes hang on the buttons. The tests put
 * buttons into the column with `SetActive` and let some time pass, so that scrolling and layout
 * have settled before they look. Three buttons fit at once, so five leave two out of sight.
 */
namespace Lumaren.Game.Tests.Map;

public sealed class ButtonColumnTests
{
    [Fact]
    public void Arrows_lead_to_buttons_that_do_not_fit()
    {
        using var map = new MapFixture();
        // Nobody tells him of his first purchase any more.
        DataManager.GetDataModel().currency.TotalBuyIAP = 1;
        MapFixture.Buttons.ShowFeatures();
        map.Game.Run(seconds: 1);
        var column = MapFixture.Buttons.objBtnRight;
        var buttons = Enumerable.Range(1, 5).Select(static i => new MapButtonBase("offer" + i, "ui/gift", ButtonColour.Violet, static () => { })).ToList();
        // An empty column is hidden altogether.
        Assert.False(column.Active);

        buttons.ForEach(button => column.SetActive(button, true));
        map.Game.Run(seconds: 0.1);
        Assert.Equal((false, true), Arrows());
        map.Game.Tap("Down");
        map.Game.Run(seconds: 0.5);
        Assert.Equal((true, true), Arrows());
        map.Game.Tap("Down");
        map.Game.Run(seconds: 0.5);
        Assert.Equal((true, false), Arrows());

        column.SetActive(buttons[0], false);
        column.SetActive(buttons[1], false);
        // Three buttons are left and all fit. The column had been scrolled to its end, so the
        // upper arrow must go as well.
        Assert.Equal((false, false), Arrows());

        (bool, bool) Arrows() => (column.Find("Up")!.Active, column.Find("Down")!.Active);
    }

    [Fact]
    public void The_lower_arrow_calls_to_news_that_wait_out_of_sight()
    {
        using var map = new MapFixture();
        DataManager.GetDataModel().currency.TotalBuyIAP = 1;
        MapFixture.Buttons.ShowFeatures();
        var column = MapFixture.Buttons.objBtnRight;
        var buttons = Enumerable.Range(1, 5).Select(static i => new MapButtonBase("offer" + i, "ui/gift", ButtonColour.Violet, static () => { })).ToList();
        buttons.ForEach(button => column.SetActive(button, true));
        Assert.False(Calls());
        buttons[2].SetActiveGoNoti(true);
        // The third button is in sight and shows its news itself. The fourth is hidden, so its
        // news makes the arrow call.
        Assert.False(Calls());
        buttons[3].SetActiveGoNoti(true);
        Assert.True(Calls());
        map.Game.Tap("Down");
        // One step down brings the fourth button into sight, and the call ends. The fifth is still
        // below and can raise it again.
        Assert.False(Calls());
        buttons[4].SetActiveGoNoti(true);
        Assert.True(Calls());
        column.SetActive(buttons[4], false);
        Assert.False(Calls());
        column.GoToTop();
        // Back at the top, the fourth button is out of sight once more and its news has not been
        // read.
        Assert.True(Calls());

        bool Calls()
        {
            // Gives the scrolling time to end before the dot is looked for.
            map.Game.Run(seconds: 0.6);
            return column.Find("Down")!.Find("Dot") is { ActiveInScene: true };
        }
    }

    [Fact]
    public void What_hangs_on_a_button_is_part_of_it()
    {
        using var map = new MapFixture();
        var taps = 0;
        var button = new MapButtonBase("offer", "ui/gift", ButtonColour.Violet, () => taps++);
        MapFixture.Buttons.objBtnRight.SetActive(button, true);
        button.SetTextTimeCountdown("23:59");
        button.SetTextRank("-40%");
        map.Game.Run(1);
        foreach (var sign in button.Children.OfType<Note>().Where(static note => note.Active))
        {
            // Taps on the note's own place, converted to window pixels. Countdown and rank are two
            // notes, so the button must count two taps.
            map.Game.TapAt(map.Game.World.Camera.ToWindow(sign.Position));
        }
        Assert.Equal(2, taps);
    }

    [Fact]
    public void What_hangs_on_a_button_keeps_off_the_next_and_a_count_of_nothing_hangs_on_none()
    {
        using var map = new MapFixture();
        var column = MapFixture.Buttons.objBtnRight;
        var buttons = Enumerable.Range(0, 3).Select(static i => new MapButtonBase("offer" + i, "ui/gift", ButtonColour.Violet, static () => { })).ToList();
        buttons.ForEach(button =>
        {
            column.SetActive(button, true);
            button.SetTextTimeCountdown("23:59");
            button.SetTextRank("0");
        });
        // A rank of "0" shows no note, so the countdown is the one that is left.
        Assert.All(buttons, static button => Assert.Single(Notes(button)));

        buttons.ForEach(static button => button.SetTextRank("#3"));
        map.Game.Run(seconds: 0.1);
        foreach (var (above, below) in buttons.Zip(buttons.Skip(1)))
        {
            // The lowest edge of what hangs above, less the highest edge of what hangs below.
            // Dividing by the column's vertical scale gives the gap in its own units, whatever the
            // size of the window.
            var gap = Notes(above).Min(static note => Edge(note, note.Area.Bottom)) - Notes(below).Max(static note => Edge(note, note.Area.Top));
            Assert.InRange(gap / column.Matrix.M22, 10, 20);
        }

        static IEnumerable<Note> Notes(MapButtonBase button) => button.Children.OfType<Note>().Where(static note => note.Active);

        static float Edge(Note note, float y) => Vector2.Transform(new(0, y), note.Matrix).Y;
    }
}
