/*
 * Checks that PopupManager makes popups ahead of time, spread over frames, and that ShowPopup
 * takes a prepared one before a new one is made.
 */
namespace Lumaren.Game.Tests.Screens;

public sealed class PreloadTests : IDisposable
{
    private const string Quit = "Prefabs/UI/Map/UIQuitGame";

    private readonly HeadlessGame _game = HeadlessGame.Start();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Popups_are_made_one_a_frame_and_shown_when_they_are_wanted()
    {
        // The four entries come to two popups in all. The last one uses the template of Quit, so
        // Popups would count it as well.
        var manager = new PopupManager(new(Quit), new("Nowhere"), new(Quit), new("Season", static () => Templates.Make(Quit)!));
        World.Place(new SceneObject("Map") { manager });
        _game.Run(1 / 60.0);
        Assert.Single(Popups());
        _game.Run(2 / 60.0);
        Assert.Equal(2, Popups().Count);
        Assert.False(PopWindowsBase.isShowPopup);

        var shown = 0;
        manager.ShowPopup(new(Quit), onShowCallBack: () => shown++);
        _game.Run(0.5);
        Assert.Equal((1, 1, 2), (shown, Popups().Count(static popup => popup.IsOn), Popups().Count));
        _game.Tap("QuitGame/Stay");
        _game.Run(0.1);
        Assert.Single(Popups());
        // The prepared Quit went away with the tap, so this one is made within the call: 1 + 1 =
        // 2.
        manager.ShowPopup(new(Quit));
        Assert.Equal(2, Popups().Count);
    }

    private static List<QuitGameController> Popups() => [.. UIController.Instance.Object.FindAll<QuitGameController>()];
}
