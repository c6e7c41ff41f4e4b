/*
 * Presses the back key in a game without a window and looks at which popups stay open. The key
 * goes to the topmost popup, to the scene when none is open, and to nobody while something blocks
 * it. Each test has a game of its own, started with the class and disposed after it. Scene and
 * Gift are small components that stand for a screen that answers the key and a thing that holds it
 * up.
 */
namespace Lumaren.Game.Tests.Screens;

public sealed class BackKeyTests : IDisposable
{
    private readonly HeadlessGame _game = HeadlessGame.Start();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void On_the_map_it_asks_whether_to_leave_and_closes_what_is_open()
    {
        GameSetting.STATE_GAME = StateGame.MAP;
        _game.Press(Key.Back);
        Assert.IsType<QuitGameController>(Top());
        // A second press takes the question back instead of confirming it; leaving needs the tap
        // on Quit below.
        _game.Press(Key.Back);
        Assert.Empty(UIController.Instance.OpenPopups);
        _game.Press(Key.Back);
        _game.Run(0.4);
        _game.Tap("QuitGame/Quit");
        Assert.True(_game.World.IsClosing);
    }

    [Fact]
    public void It_closes_the_topmost_screen_also_a_notice_that_is_no_popup()
    {
        UIController.Instance.ShowWarning(WARNING_TYPE.NO_MAIL);
        UIController.Instance.InitUIWarningNoAds();
        _game.Press(Key.Back);
        // The screen opened last has gone first, and the earlier warning is now on top.
        Assert.IsType<WarningController>(Top());
        _game.Press(Key.Back);
        Assert.Empty(UIController.Instance.OpenPopups);
    }

    [Fact]
    public void The_scene_answers_while_nothing_is_open_and_nobody_does_while_it_is_blocked()
    {
        var scene = new Scene();
        World.Place(new SceneObject("Ward") { scene });
        _game.Press(Key.Back);
        Assert.Equal(1, scene.Answers);
        var gift = World.Place(new SceneObject("Gift") { new Gift() });
        UIController.Instance.ShowWarning(WARNING_TYPE.NO_MAIL);
        _game.Press(Key.Back);
        // The warning stays open as long as an object with an IBlocksBackKey component is in the
        // world.
        Assert.Single(UIController.Instance.OpenPopups);
        gift.Destroy();
        // With the gift gone the overlay alone must block the key, so each cause is tested by
        // itself.
        UIController.Instance.imgOverlay.Active = true;
        _game.Press(Key.Back);
        Assert.Single(UIController.Instance.OpenPopups);
        UIController.Instance.imgOverlay.Active = false;
        _game.Press(Key.Back);
        Assert.Empty(UIController.Instance.OpenPopups);
        // Still 1 from the press before the warning: neither the blocked presses nor the one that
        // closed the warning reached the scene.
        Assert.Equal(1, scene.Answers);
    }

    [Theory]
    [InlineData("Prefabs/UI/Gameplay/UIGameWin")]
    [InlineData("Prefabs/UI/Gameplay/UIGameLose")]
    [InlineData("Prefabs/UI/Map/UIIAPReward")]
    public void Results_and_purchases_are_left_by_their_own_buttons(string screen)
    {
        UIController.Instance.OpenPopupWindows(screen);
        UIController.Instance.ShowWarning(WARNING_TYPE.NO_MAIL);
        _game.Run(1);
        _game.Press(Key.Back);
        _game.Run(1);
        // The warning on top would close by itself, but the screen below it holds the key, so both
        // remain.
        Assert.Equal(2, UIController.Instance.OpenPopups.Count);
    }

    [Fact]
    public void Nothing_answers_while_the_game_waits_for_somebody_else()
    {
        UIController.Instance.InitUIQuitGame();
        _game.Run(0.5);
        UIController.Instance.InitUILoading(2);
        _game.Press(Key.Back);
        _game.Tap("QuitGame/Stay");
        // Neither the key nor the tap got through the loading screen. The one popup counted is the
        // question, as the same tap closes it once the two seconds are over.
        Assert.Single(UIController.Instance.OpenPopups);
        _game.Run(2);
        _game.Tap("QuitGame/Stay");
        Assert.Empty(UIController.Instance.OpenPopups);
    }

    /// <summary>
    /// Needs an open popup; without one it throws instead of returning null.
    /// </summary>
    private static PopWindowsBase? Top() => UIController.Instance.currentPopup!.Get<PopWindowsBase>();

    private sealed class Scene : Component, IBackKey
    {
        public int Answers { get; private set; }

        public void OnBackKey() => Answers++;
    }

    /// <summary>
    /// Has no members, since its presence in the world is what blocks.
    /// </summary>
    private sealed class Gift : Component, IBlocksBackKey;
}
