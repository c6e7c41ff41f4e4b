namespace Lumaren.Engine.Tests;

public sealed class ApplicationTests : EngineTests
{
    [Fact]
    public void Leaving_coming_back_and_closing_reach_all_that_is_on_once_and_closing_the_newest_first()
    {
        var heard = new List<string>();
        var off = new SceneObject("off") { new Guest("off", heard) };
        off.Active = false;
        World.Place(new SceneObject("ward") { new Guest("ward", heard), off });
        World.Place(new SceneObject("level") { new Guest("level", heard) });
        _world.Pause(true);
        _world.Pause(true);
        _world.Pause(false);
        _world.Quit();
        Assert.Equal(["ward pause True", "level pause True", "ward pause False", "level pause False", "level quit", "ward quit"], heard);
    }

    [Theory]
    [InlineData(1 / 144.0, 1)]
    [InlineData(1 / 60.0, 1)]
    [InlineData(0.1, 6)]
    [InlineData(0.25, 15)]
    [InlineData(3, 1)]
    public void A_slow_picture_is_several_frames_of_the_game(double seconds, int frames)
    {
        _world.Follow(seconds);
        Assert.Equal(frames, Clock.Frame);
        Assert.Equal(seconds, Clock.RealTime, 0.0001);
    }

    private sealed class Guest(string name, List<string> heard) : Component
    {
        protected override void OnPause(bool paused) => heard.Add($"{name} pause {paused}");

        protected override void OnQuit() => heard.Add($"{name} quit");
    }
}
