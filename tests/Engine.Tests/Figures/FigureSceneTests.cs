namespace Lumaren.Engine.Tests;

public sealed class FigureSceneTests : EngineTests
{
    private const string Animations = """
        "walk": { "length": 1, "loop": true, "events": { "step": 0.5 } }
        """;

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
