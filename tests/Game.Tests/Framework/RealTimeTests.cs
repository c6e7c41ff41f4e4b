/*
 * Checks two things that must hold outside the ordinary course of a scene: timers that run on real
 * time, and the lifetime of single instances. Each test starts its own headless game and moves it
 * on with Run.
 */
namespace Lumaren.Game.Tests.Framework;

public sealed class RealTimeTests
{
    [Fact]
    public void Countdowns_go_on_while_the_game_stands_still_and_end_with_their_screen()
    {
        using var game = HeadlessGame.Start();
        var owner = new EventListener(EventName.NONE, () => { });
        var screen = World.Place(new SceneObject("screen") { owner });
        var (ticks, calls) = (0, 0);
        Clock.Scale = 0;
        owner.InvokeRepeatingSafe(() => ticks++, Wait.RealSeconds(0), Wait.RealSeconds(1));
        owner.InvokeSafe(() => calls++, 0);
        // Even a delay of 0 waits for the next run; nothing is called on the spot.
        Assert.Equal((0, 0), (ticks, calls));
        game.Run(seconds: 3.2);
        // In 3.2 seconds the ticks fall at 0, 1, 2 and 3, which makes four.
        Assert.Equal((4, 1), (ticks, calls));

        screen.Active = false;
        // Switching the screen on again does not revive a countdown that ended when it went off.
        screen.Active = true;
        game.Run(seconds: 3);
        Assert.Equal(4, ticks);
    }

    [Fact]
    public void The_first_manager_of_a_kind_stays_and_a_scene_controller_is_made_when_it_is_asked_for()
    {
        using var game = HeadlessGame.Start();
        var first = DataManager.Instance;
        var second = World.Place(new SceneObject("copy") { new DataManager() });
        game.Run(seconds: 0.1);
        Assert.Same(first, DataManager.Instance);
        Assert.False(second.Exists());

        var made = Guide.Instance;
        Assert.Equal($"{typeof(Guide).FullName} (Singleton)", made!.Object.Name);
        Assert.Same(made, Guide.Instance);
        // After the made instance is destroyed, the next one placed takes over, and no other is
        // made.
        made.Object.Destroy();
        var placed = new Guide();
        World.Place(new SceneObject("guide") { placed });
        Assert.Same(placed, Guide.Instance);
        game.World.Quit();
        // Once the world has quit, asking gives null instead of making a new instance.
        Assert.Null(Guide.Instance);
    }

    private sealed class Guide : Singleton<Guide>;
}
