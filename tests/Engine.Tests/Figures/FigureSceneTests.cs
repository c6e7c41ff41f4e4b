/*
 * Runs a figure as a component of a world, where _world.Step moves it instead of direct calls to
 * Advance, and checks that it follows the game's clock and its object's place.
 */
namespace Lumaren.Engine.Tests;

public sealed class FigureSceneTests : EngineTests
{
    private const string Animations = """
        "walk": { "length": 1, "loop": true, "events": { "step": 0.5 } },
        "point": { "length": 1, "keys": { "arm.angle": 90 } }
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
        // Thirty steps of 0.1 s are three rounds of the walk, with one event in each.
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

    [Theory]
    [InlineData(0.1f, -20)]
    [InlineData(3, 0)]
    public void Whoever_was_put_elsewhere_is_there_in_the_new_pose_at_once(float way, float hand)
    {
        var figure = Dummy.Make(Animations);
        var scout = World.Place(new SceneObject("scout") { figure });
        figure.Play(0, "walk");
        _world.Step(0.1);
        Assert.Equal(-20, Hand(), 0.01f);
        scout.LocalPosition += new Vector2(way, 0);
        figure.Play(0, "point");
        _world.Step(0.01);
        // After a move of 0.1 the poses still blend, so the hand has hardly left -20; a jump of 3
        // skips the blend and shows the raised arm.
        Assert.Equal(hand, Hand(), 0.5f);

        float Hand() => figure.PointOf("stick", new(0, -20)).Y - figure.PointOf("stick").Y;
    }
}
