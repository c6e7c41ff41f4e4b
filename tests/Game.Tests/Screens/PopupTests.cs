/*
 * Drives popups through a headless game and checks their order, their callbacks and the dark veil
 * behind them. Open records three callbacks in _heard, so a test reads the life of a popup as a
 * list of words: "loaded" while the opening call still runs, "shown" once it has opened, "hidden"
 * when it has closed. The runs between the steps decide whether a popup is still opening when the
 * next thing happens to it. Top gives the popup that UIController holds as the current one.
 */
namespace Lumaren.Game.Tests.Screens;

public sealed class PopupTests : IDisposable
{
    private const string Sure = "Prefabs/UI/Map/UIAreYouSure";
    private const string Quit = "Prefabs/UI/Map/UIQuitGame";
    private const double UntilOpened = 0.4;

    private readonly HeadlessGame _game = HeadlessGame.Start();
    private readonly List<string> _heard = [];

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_opener_hands_over_data_first_then_the_popup_has_opened_and_it_closes_once()
    {
        Open(Sure);
        Assert.Equal(["loaded"], _heard);
        // After 0.3 seconds the popup is still opening. Back closes it even then, so "shown" is
        // left out, although the next run lasts longer than the rest of the opening.
        _game.Run(0.3);
        _game.Press(Key.Back);
        _game.Run(UntilOpened);
        Assert.Equal(["loaded", "hidden"], _heard);

        _heard.Clear();
        Open(Sure);
        _game.Run(UntilOpened);
        _game.Tap("ui/close-white");
        _game.Run(1);
        Assert.Equal(["loaded", "shown", "hidden"], _heard);
        Assert.Empty(UIController.Instance.OpenPopups);
    }

    [Fact]
    public void Buttons_and_backdrop_wait_until_the_popup_has_opened()
    {
        Open(Sure);
        _game.Run(0.2);
        _game.Tap("ui/close-white");
        _game.Tap("Common/No");
        _game.TapAt(new(5, 500));
        Assert.Single(UIController.Instance.OpenPopups);
        _game.Run(UntilOpened);
        // No time runs between this tap and the check: the popup leaves the list within the tap.
        _game.TapAt(new(5, 500));
        Assert.Empty(UIController.Instance.OpenPopups);
        Assert.Equal(["loaded", "shown", "hidden"], _heard);
    }

    [Fact]
    public void A_popup_that_opens_while_another_gets_its_data_lies_above_it_and_is_closed_first()
    {
        // Quit opens inside the data callback of Sure, before that call has returned. Sure has to
        // be in the list by then, or it would end up above Quit.
        UIController.Instance.OpenPopupWindows(Sure, _ => Open(Quit));
        Assert.Equal(["AreYouSure", "QuitGameController"], UIController.Instance.OpenPopups.Select(static popup => popup.Name));
        _game.Run(UntilOpened);
        _game.Press(Key.Back);
        Assert.Equal(["AreYouSure"], UIController.Instance.OpenPopups.Select(static popup => popup.Name));
    }

    /// <summary>
    /// Seconds between opening the second popup and closing the first: none, or so few that the
    /// second is still opening.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.05)]
    [InlineData(0.15)]
    public void The_scene_stays_dark_behind_a_popup_whenever_the_last_one_closes(double later)
    {
        var picture = new DrawBatch();
        Open(Sure);
        _game.Run(1);
        var last = UIController.Instance.OpenPopups[0].Get<PopWindowsBase>()!;
        Open(Quit);
        _game.Run(later);
        _game.World.Draw(picture);
        last.OnHide(true);
        _game.Run(1);
        // Single also proves that the first popup is gone, so this veil alone has to bring the
        // full darkness.
        var veil = UIController.Instance.OpenPopups.Single().Find("Veil")!;
        Assert.Equal(Palette.Ink.WithOpacity(Veil.Dusk), veil.FindAll<Image>().Single().Colour);
    }

    [Fact]
    public void A_scene_that_has_become_bright_again_does_not_darken_at_once_before_the_next_popup()
    {
        Open(Sure);
        _game.Run(1);
        _game.World.Draw(new DrawBatch());
        UIController.Instance.OpenPopups[0].Get<PopWindowsBase>()!.OnHide(true);
        _game.Run(0.1);
        Open(Quit);
        var veil = UIController.Instance.OpenPopups.Single().Find("Veil")!;
        // The alpha goes up to 255, so the quotient is a share like Dusk. At least 0.1 right after
        // opening means that the new veil does not start from clear.
        Assert.InRange(veil.FindAll<Image>().Single().Colour.A / 255f, 0.1f, Veil.Dusk);
    }

    [Fact]
    public void Each_popup_lies_above_all_before_it_and_gives_way_to_the_one_below()
    {
        Open(Sure);
        var first = Top();
        Open(Quit);
        var second = Top();
        Assert.True(second.orderInLayer > first.orderInLayer);
        second.OnHide(true);
        Assert.Equal(first, Top());
        // The number of a closed popup is not given out again: had the two been 1 and 2, this one
        // would need more than 2, although only 1 is still open.
        Open(Quit);
        Assert.True(Top().orderInLayer > second.orderInLayer);
    }

    [Fact]
    public void An_open_popup_that_is_opened_again_stays_one_and_grows_to_its_own_size()
    {
        Open(Sure);
        var popup = Top();
        _game.Run(0.2);
        // Opened again halfway, the same object gets its data a second time but reports "shown"
        // just once, and its scale still has to reach 1.
        Open(Sure);
        Assert.Equal(popup, Top());
        Assert.Single(UIController.Instance.OpenPopups);
        _game.Run(UntilOpened);
        Assert.Equal(Vector2.One, popup.root!.LocalScale);
        Assert.Equal(["loaded", "loaded", "shown"], _heard);
    }

    [Fact]
    public void A_kept_popup_is_hidden_and_shown_again()
    {
        Open(Sure);
        var popup = Top();
        // With poolUI set, closing switches the object off and keeps it, so the next Open finds
        // the same one.
        popup.poolUI = true;
        popup.OnHide(true);
        _game.Run(UntilOpened);
        Assert.True(popup.Exists() && !popup.Object.Active);
        Open(Sure);
        Assert.Equal(popup, Top());
        _game.Run(UntilOpened);
        _game.Tap("Common/Yes");
        Assert.False(popup.Object.Active);
        // The list ends with "shown": the tap has switched the popup off, but no second "hidden"
        // has been heard by then.
        Assert.Equal(["loaded", "hidden", "loaded", "shown"], _heard);
    }

    [Fact]
    public void A_popup_that_closes_while_it_gets_its_data_is_not_in_the_way()
    {
        Open(Quit);
        // Sure closes inside its own data callback, before the opening call has returned. It must
        // not stay in the list, or Back would go to it and not to Quit.
        UIController.Instance.OpenPopupWindows(Sure, static popup => popup.OnHide(true));
        Assert.Single(UIController.Instance.OpenPopups);
        _game.Press(Key.Back);
        Assert.Empty(UIController.Instance.OpenPopups);
    }

    [Fact]
    public void The_map_gets_its_buttons_back_when_the_last_popup_closes()
    {
        var shown = 0;
        EventDispatcher.instance.AddListener(EventName.ShowNavi, (_, _) => shown++);
        // ShowNavi needs both the state MAP and no popup left: the first close leaves the count at
        // 0, the second makes it 1, and a close during GAMEPLAY adds nothing.
        GameSetting.STATE_GAME = StateGame.MAP;
        Open(Sure);
        Open(Quit);
        Top().OnHide(false);
        Assert.Equal(0, shown);
        Top().OnHide(false);
        Assert.Equal(1, shown);
        GameSetting.STATE_GAME = StateGame.GAMEPLAY;
        Open(Sure);
        Top().OnHide(false);
        Assert.Equal(1, shown);
    }

    /// <summary>
    /// Needs an open popup, as currentPopup is used without a check.
    /// </summary>
    private static PopWindowsBase Top() => UIController.Instance.currentPopup!.Get<PopWindowsBase>()!;

    private void Open(string path) => UIController.Instance.OpenPopupWindows(
        path, _ => _heard.Add("loaded"), null, () => _heard.Add("shown"), () => _heard.Add("hidden"));
}
