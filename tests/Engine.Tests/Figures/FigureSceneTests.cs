namespace Lumaren.Engine.Tests;

public sealed class FigureSceneTests : EngineTests
{
    private const string Animations = """
        "hold": { "length": 1, "mirrored": true, "keys": { "arm.angle": 90 } },
        "walk": { "length": 1, "loop": true, "events": { "step": 0.5 } }
        """;

    [Fact]
    public void Things_follow_a_bone()
    {
        var figure = Dummy.Make(Animations);
        var glow = new SceneObject("glow") { new FollowBone("flag") };
        var scout = World.Place(new SceneObject("scout") { figure, glow });
        scout.Position = new(3, 1);
        figure.Play(0, "hold");
        _world.Step(0.2);
        Assert.Equal(3 + 0.1f, glow.Position.X, 1e-3f);
        Assert.Equal(1 + 0.7f, glow.Position.Y, 1e-3f);
    }

    [Fact]
    public void It_lives_by_game_time()
    {
        var steps = 0;
        var figure = Dummy.Make(Animations);
        World.Place(new SceneObject("scout") { figure });
        figure.Noticed += _ => steps++;
        figure.Play(0, "walk");
        Pass();
        Assert.Equal(3, steps);
        Clock.Scale = 0;
        Pass();
        Assert.Equal(3, steps);

        void Pass()
        {
            for (var i = 0; i < 30; i++)
            {
                _world.Step(0.1);
            }
        }
    }
}
