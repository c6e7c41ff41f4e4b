/*
 * Plays a hand that goes on clicking while a window appears, and checks that the window outlasts
 * it but still closes for a click that is meant. Open picks the surroundings by the path of the
 * screen, a paused level or the map, and shows the window there. It returns the game with its
 * owner, which each test has to dispose.
 */
using Lumaren.Game.Tests.LevelScreens;
using Lumaren.Game.Tests.Map;

namespace Lumaren.Game.Tests.Screens;

/// <summary>
/// Busy hands click on for a moment when a window opens by itself below them. Whatever can be given up there, or is told only once, is
/// still there when the player has seen it.
/// </summary>
public sealed class StrayClickTests
{
    /// <summary>So long it takes until he stops.</summary>
    private const double Surprise = 0.7;

    /// <summary>
    /// Marks the cases without a button: Click compares with it and presses Back.
    /// </summary>
    private const string Escape = "";

    /// <param name="screen">What opens by itself.</param>
    /// <param name="button">What lies where he clicks, or Escape.</param>
    [Theory]
    [InlineData("Prefabs/UI/Social/UIConfirmLogin", "KeepServer")]
    [InlineData("Prefabs/UI/Social/UIConfirmLogin", "KeepLocal")]
    [InlineData("Prefabs/UI/Gameplay/UINeedMore", "ui/close-white")]
    [InlineData("Prefabs/UI/Gameplay/UINeedMore", Escape)]
    [InlineData("Prefabs/UI/Gameplay/UIGameLose", "GameLose/Skip")]
    [InlineData("Prefabs/MiniGameRun/UILoseMinigameRun", "MiniGame/Leave")]
    [InlineData("Prefabs/MiniGameRun/UILoseMinigameRun", Escape)]
    [InlineData("Prefabs/UI/Map/UIWarningEventRacing", "GiveUpRace")]
    [InlineData("Prefabs/UI/Map/UIThankUpdate", "Common/Claim")]
    [InlineData("Prefabs/UI/Map/UINewAvatar", "NewAvatarOK")]
    public void A_window_that_opens_below_a_busy_hand_waits_until_it_is_seen(string screen, string button)
    {
        // Clicks fall at 0, 0.3 and 0.6, or at 0 and 0.45, or at 0 and 0.6. Each rhythm gets its
        // own game, disposed at the end of its round.
        foreach (var interval in (ReadOnlySpan<double>)[0.3, 0.45, 0.6])
        {
            var (game, owner) = Open(screen);
            using var _ = owner;
            for (var time = 0.0; time < Surprise; time += interval)
            {
                Click();
                game.Run(interval);
            }
            Assert.True(UIController.Instance.IsActivePopup(screen));
            // From now on it is meant.
            game.Run(1);
            Click();
            game.Run(4);
            Assert.False(UIController.Instance.IsActivePopup(screen));

            void Click()
            {
                if (button == Escape)
                {
                    game.Press(Key.Back);
                }
                else
                {
                    game.Tap(button);
                }
            }
        }
    }

    [Theory]
    [InlineData("KeepServer")]
    [InlineData("KeepLocal")]
    public void Whoever_clicks_on_and_on_gives_up_no_hospital(string button)
    {
        const string Question = "Prefabs/UI/Social/UIConfirmLogin";
        var (game, owner) = Open(Question);
        using var _ = owner;
        // Eight clicks 0.6 seconds apart take 4.8 seconds, far longer than the pause after which a
        // click counts above. So time since opening is not enough: the hand has to rest.
        for (var clicks = 0; clicks < 8; clicks++)
        {
            game.Tap(button);
            game.Run(0.6);
        }
        Assert.True(UIController.Instance.IsActivePopup(Question));
    }

    [Fact]
    public void Where_pictures_come_slowly_a_window_waits_until_some_have_shown_it()
    {
        const string Question = "Prefabs/UI/Social/UIConfirmLogin";
        var (game, owner) = Open(Question);
        using var _ = owner;
        for (var pictures = 0; pictures < 2; pictures++)
        {
            // One step swallows the whole 0.6 seconds. After two of them 1.2 seconds have gone by,
            // but the window has had just two steps to be seen in.
            game.World.Step(0.6);
            game.Tap("KeepServer");
        }
        Assert.True(UIController.Instance.IsActivePopup(Question));
    }

    [Theory]
    [InlineData("Prefabs/UI/Map/UIComingSoon")]
    [InlineData("Prefabs/UI/Map/UIWelcomeBackNew")]
    [InlineData("Prefabs/UI/Map/UINewAvatar")]
    public void What_is_told_only_once_stays_for_whoever_clicks_beside_it(string screen)
    {
        var (game, owner) = Open(screen);
        using var _ = owner;
        // Waits first, so that the window does not stay merely because it has just opened.
        game.Run(1);
        game.TapAt(new(20, game.World.Camera.Window.Y - 20));
        game.Run(1);
        Assert.True(UIController.Instance.IsActivePopup(screen));
    }

    private static (HeadlessGame, IDisposable) Open(string screen)
    {
        // The minigame screens have no "/Gameplay/" in their path and are shown on the map.
        var (game, owner) = screen.Contains("/Gameplay/", StringComparison.Ordinal) ? Play() : Visit();
        Samples.Show(screen);
        game.Run(0.02);
        return (game, owner);
    }

    private static (HeadlessGame, IDisposable) Play()
    {
        var level = new RunningLevel();
        // Paused before the window is shown, so that the level does not play on behind it.
        GameController.Instance!.PauseGame();
        return (level.Game, level);
    }

    private static (HeadlessGame, IDisposable) Visit()
    {
        var map = new MapFixture(level: 16);
        // The curtain has to be over before the window is shown, or it would still be running
        // during the clicks.
        map.Game.Run(MapFixture.Curtain);
        return (map.Game, map);
    }
}
