namespace Lumaren.Engine.Tests;

public sealed class ApplicationTests : EngineTests
{
    [Fact]
    public void Leaving_coming_back_and_closing_reach_all_that_is_on_once()
    {
        var heard = new List<string>();
        var off = new SceneObject("off") { new Guest("off", heard) };
        off.Active = false;
        World.Place(new SceneObject("ward") { new Guest("ward", heard), off });
        _world.Pause(true);
        _world.Pause(true);
        _world.Pause(false);
        _world.Quit();
        Assert.Equal(["ward pause True", "ward pause False", "ward quit"], heard);
    }

    private sealed class Guest(string name, List<string> heard) : Component
    {
        protected override void OnPause(bool paused) => heard.Add($"{name} pause {paused}");

        protected override void OnQuit() => heard.Add($"{name} quit");
    }
}
