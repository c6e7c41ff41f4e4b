/*
 * Checks particles and trails by what is drawn. A test places an effect, lets time go by with Pass
 * in steps of a twentieth of a second, and calls Look, which draws into the shared _batch and
 * turns the corners back into world units. The window is 1000 pixels high and the camera shows 10
 * units, so 100 pixels make one unit.
 */
namespace Lumaren.Engine.Tests;

public sealed class ParticleTests : EngineTests
{
    private readonly DrawBatch _batch = new();

    public ParticleTests() => _world.Resize(1000, 1000);

    [Fact]
    public void A_burst_flies_falls_grows_and_fades_and_is_gone()
    {
        var burst = Place(new()
        {
            Burst = 3,
            Life = 1,
            Direction = 0,
            Speed = 100,
            Gravity = 200,
            Size = 2,
            Sizes = [1, 3],
            Colours = [Colour.White, Colour.Clear],
        });
        Pass(0.5f);
        var (centre, width, colour) = Look().First();
        Assert.Equal(3, Look().Count);
        // After half a second, 100 pixels a second give 50 pixels, or 0.5 units. Gravity gives 200
        // * 0.5 * 0.5 / 2 = 25 pixels down, or -0.25.
        Assert.Equal(0.5f, centre.X, 1e-3f);
        Assert.Equal(-0.25f, centre.Y, 0.02f);
        // Halfway through life the growth is 2, between 1 and 3, and the alpha is half of 255.
        Assert.Equal(10 * 2 * 2 / 100f, width, 1e-3f);
        Assert.Equal(128, colour.A);
        Pass(0.75f);
        Assert.Empty(Look());
        Pass(1);
        Assert.False(burst.IsAlive);
    }

    [Fact]
    public void When_it_is_stopped_the_living_play_out()
    {
        var steam = Place(new() { Rate = 20, Loops = true, Life = 0.52f });
        Pass(3);
        // One particle is born each step and lives 0.52 seconds: 20 * 0.52 = 10.4, so ten are
        // seen. Five steps after the stop the five oldest are gone.
        Assert.Equal(10, Look().Count);
        steam.Stop();
        Pass(0.25f);
        Assert.Equal((5, false, true), (Look().Count, steam.IsEmitting, steam.IsAlive));
        Pass(0.5f);
        Assert.Equal((0, false), (Look().Count, steam.IsAlive));
    }

    [Fact]
    public void What_stays_behind_marks_the_way_of_its_object()
    {
        // The objects move 4 units in one second while 38.5 particles are born, nearly two a step.
        // Births must be spread along the way within a step, or the particles would sit in clumps
        // 0.2 apart instead of evenly at 4 / 38.5.
        var sparks = Place(new() { Rate = 38.5f, Loops = true, Life = 10, StaysBehind = true });
        var flame = Place(new() { Rate = 38.5f, Loops = true, Life = 10 });
        for (var i = 1; i <= 20; i++)
        {
            sparks.Object.Position = flame.Object.Position = new(i * 0.2f, 0);
            Pass(0.05f);
        }
        flame.Hidden = true;
        var places = Look().Select(static seen => seen.Centre.X).Order().ToArray();
        Assert.Equal(39, places.Length);
        Assert.All(places.Zip(places.Skip(1)), static pair => Assert.Equal(4 / 38.5f, pair.Second - pair.First, 0.01f));
        (flame.Hidden, sparks.Hidden) = (false, true);
        // Without StaysBehind the particles move with the object, so they are all seen at its last
        // place.
        Assert.All(Look(), static seen => Assert.Equal(4, seen.Centre.X, 1e-3f));
    }

    [Fact]
    public void On_a_canvas_pixels_are_those_of_the_canvas()
    {
        var screen = new ScreenCanvas("screen");
        var particles = new Particles { Burst = 1, Life = 1, Direction = 90, Speed = 100 };
        screen.Add(new Box("star") { particles });
        World.Place(screen);
        _world.Resize(2000, 1000);
        Pass(0.5f);
        var (centre, width, _) = Assert.Single(Look());
        // Half a second at 100 gives 50 canvas pixels, which in a window 1000 high are 0.5 units.
        Assert.Equal(0.5f, centre.Y, 1e-3f);
        Assert.Equal(0.1f, width, 1e-3f);
    }

    [Fact]
    public void Looking_allocates_nothing_and_does_not_change_the_game()
    {
        Particles Rain() => new()
        {
            Rate = 500,
            Loops = true,
            Life = 0.5f,
            Spin = (-90, 90),
            Shape = ParticleShape.Disc(50),
            StaysBehind = true,
        };
        Place(Rain());
        // Twice the life of a particle passes first, so that births and deaths balance and the
        // buffers have grown before the bytes are counted.
        Pass(1);
        _world.Draw(_batch);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 20; i++)
        {
            _world.Step(0.05);
            _world.Draw(_batch);
        }
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());
        var seen = Chance.Value;
        _world.Dispose();
        using var unseen = new World(new WorldOptions { Strict = true });
        Place(Rain());
        // The second world has neither stepped nor drawn its rain, yet gives the same next value.
        // Particles must therefore draw their chance from elsewhere than the game's own sequence.
        Assert.Equal(seen, Chance.Value);
    }

    [Fact]
    public void A_ribbon_follows_and_fades()
    {
        var kite = World.Place(new SceneObject("kite") { new Trail { Life = 0.5f } });
        for (var i = 0; i < 10; i++)
        {
            kite.Position += new Vector2(0.1f, 0);
            Pass(0.05f);
        }
        var ribbon = Look();
        // Ten places from 0.1 to 1.0 make nine pieces, the newest first: its middle lies between
        // 0.9 and 1.0. The last is the oldest and so the faintest.
        Assert.Equal(9, ribbon.Count);
        Assert.Equal(0.95f, ribbon[0].Centre.X, 1e-3f);
        Assert.True(ribbon[0].Colour.A > ribbon[^1].Colour.A);
        Pass(1);
        Assert.Empty(Look());
    }

    private static Particles Place(Particles particles)
    {
        World.Place(new SceneObject("effect") { particles });
        return particles;
    }

    private void Pass(float seconds)
    {
        for (var i = 0; i < seconds * 20; i++)
        {
            _world.Step(0.05);
        }
    }

    /// <summary>What is seen: the middle and the width in units, and the colour.</summary>
    private List<(Vector2 Centre, float Width, Colour Colour)> Look()
    {
        _world.Draw(_batch);
        var seen = new List<(Vector2, float, Colour)>();
        var corners = _batch.Vertices;
        for (var i = 0; i < corners.Length; i += 4)
        {
            // The first and fourth corner of a quad lie opposite each other, so their mean is its
            // centre.
            var (from, to) = (corners[i].Position, corners[i + 3].Position);
            var middle = (from + to) / 2;
            var width = MathF.Abs(to.X - from.X) * 10 / _world.Camera.Window.Y;
            seen.Add((_world.Camera.ToWorld(new(middle.X, middle.Y)), width, corners[i].Colour));
        }
        return seen;
    }
}
