/*
 * Checks falling, contact, zones, forces and physics waits through the positions and events of
 * bodies. Place puts an object in the world and gives it a Body; Pass then steps at 60 frames a
 * second. Physics advances in its own steps of 0.02 seconds, so a frame may fall between two of
 * them, and most moving values are compared with a tolerance. Contacts are gathered as tags in
 * _met.
 */
namespace Lumaren.Engine.Tests;

public sealed class PhysicsTests : EngineTests
{
    private readonly List<string> _met = [];

    [Fact]
    public void A_ball_falls_onto_the_floor_and_lies_there()
    {
        Place("floor", new(0, 0), new Body(Outline.Box(10, 1)) { Tag = "Floor" });
        var ball = Place("ball", new(0, 5), new Body(Outline.Circle(0.5f)) { Falls = true });
        ball.Entered += other => _met.Add(other.Tag);
        Pass(0.5f);
        Assert.Equal(5 - 9.81f * 0.5f * 0.5f / 2, ball.Object.Position.Y, 0.15f);
        Pass(3);
        // The floor's top is at 0.5 and the ball's radius is 0.5, so it rests at 1. Lying there
        // must not report the floor again.
        Assert.Equal(1, ball.Object.Position.Y, 0.03f);
        Assert.Equal(["Floor"], _met);
    }

    [Fact]
    public void A_pulled_pin_frees_what_lay_on_it()
    {
        var pin = Place("pin", new(0, 0), new Body(Outline.Polygon(new(-2, -0.1f), new(2, -0.1f), new(2, 0.1f), new(-2, 0.1f))));
        var ball = Place("ball", new(0, 1), new Body(Outline.Circle(0.2f)) { Falls = true });
        Pass(2);
        Assert.Equal(0.3f, ball.Object.Position.Y, 0.03f);
        // The ball has come to rest by now. Moving the pin away through its object must set it
        // falling again.
        pin.Object.Position = new(5, 0);
        Pass(1);
        Assert.True(ball.Object.Position.Y < -3);
    }

    /// <summary>Whatever the physics itself brings into play is seen where it was put, and nowhere else before.</summary>
    [Fact]
    public void A_body_that_comes_between_two_steps_is_where_it_was_put()
    {
        var maker = Place("maker", new(0, 0), new Body(Outline.Box(1, 1)));
        var made = new List<Body>();
        maker.Run(Make());
        while (made.Count == 0)
        {
            // Frames of 0.03 do not line up with physics steps of 0.02, so the ball can appear
            // between two steps. It is checked right after the frame that made it, when it must be
            // exactly where it was put.
            _world.Step(0.03);
        }
        Assert.Equal(new Vector2(8, 3), made[0].Object.Position);

        IEnumerator<Wait> Make()
        {
            yield return Wait.Physics;
            made.Add(Place("ball", new(8, 3), new Body(Outline.Circle(0.5f)) { Falls = true }));
        }
    }

    [Fact]
    public void A_zone_notices_who_comes_and_goes_and_both_hear_it()
    {
        var slot = Place("slot", new(2, 0), new Body(Outline.Box(1, 1)) { IsZone = true, Tag = "Player" });
        var pointer = Place("pointer", new(0, 0), new Body(Outline.Circle(0.1f)) { IsZone = true, Tag = "Pointer" });
        pointer.Entered += other => _met.Add($"in {other.Tag}");
        pointer.Left += other => _met.Add($"out {other.Tag}");
        var visitors = new List<string>();
        slot.Entered += other => visitors.Add(other.Tag);
        // The slot reaches from 1.5 to 2.5. The pointer moves a tenth at a time and stays for
        // three frames, so physics sees it at each place.
        for (var x = 0f; x < 4; x += 0.1f)
        {
            pointer.Object.Position = new(x, 0);
            Pass(0.05f);
        }
        Assert.Equal(["in Player", "out Player"], _met);
        Assert.Equal(["Pointer"], visitors);
        // Zones report each other but do not push, so the slot has not moved.
        Assert.Equal(new(2, 0), slot.Object.Position);

        _met.Clear();
        pointer.Object.Position = new(2, 0);
        Pass(0.05f);
        slot.Object.Destroy();
        Pass(0.1f);
        // Destroying a zone also counts as leaving, and its tag can still be read in the listener.
        Assert.Equal(["in Player", "out Player"], _met);
    }

    [Fact]
    public void Whoever_is_switched_off_for_a_pause_hangs_still_and_flies_on()
    {
        var ball = Place("ball", new(0, 5), new Body(Outline.Circle(0.5f)) { Falls = true, Speed = new(1, 0) });
        Pass(0.5f);
        var (place, speed) = (ball.Object.Position, ball.Speed);
        ball.IsSimulated = false;
        Pass(1);
        Assert.Equal((place, speed), (ball.Object.Position, ball.Speed));
        ball.IsSimulated = true;
        Pass(0.1f);
        // A tenth of a second adds 9.81 * 0.1 = 0.981 downwards. One physics step more or less is
        // about 0.2, which the tolerance allows.
        Assert.Equal(speed.Y - 0.981f, ball.Speed.Y, 0.25f);
        Assert.Equal(1, ball.Speed.X, 1e-3f);
    }

    [Fact]
    public void A_push_moves_the_light_more_than_the_heavy()
    {
        var light = Place("light", default, new Body(Outline.Circle(0.5f)) { Falls = true, Gravity = 0 });
        var heavy = Place("heavy", new(0, 3), new Body(Outline.Box(2, 1)) { Falls = true, Gravity = 0, Mass = 4 });
        light.Push(new(100, 0));
        heavy.Push(new(100, 0));
        Pass(0.05f);
        // A push acts as a force for one physics step: 100 * 0.02 / 1 = 2 for the light body,
        // whose mass is not set, and 100 * 0.02 / 4 = 0.5 for the heavy one.
        Assert.Equal((2f, 0.5f), (light.Speed.X, heavy.Speed.X));
    }

    [Fact]
    public void Shapes_grow_with_their_objects_and_may_have_dents()
    {
        var bowl = Place("bowl", default, new Body(Outline.Polygon(
            new(-2, 0), new(2, 0), new(2, 2), new(1.5f, 2), new(1.5f, 0.5f), new(-1.5f, 0.5f), new(-1.5f, 2), new(-2, 2))));
        bowl.Object.LocalScale = new(2);
        var ball = Place("ball", new(0.5f, 3), new Body(Outline.Circle(0.5f)) { Falls = true });
        Pass(3);
        // The bowl's inner floor at 0.5 is doubled to 1, and the ball's radius adds 0.5. A shape
        // with its dent filled in would not let the ball lie there.
        Assert.Equal(1.5f, ball.Object.Position.Y, 0.05f);
    }

    [Fact]
    public void Routines_wait_for_steps_of_a_fiftieth_of_a_second()
    {
        var steps = 0;
        var owner = new Diary("owner", []);
        World.Place(new SceneObject("owner") { owner });
        owner.Run(Count());
        for (var i = 0; i < 4; i++)
        {
            _world.Step(0.05);
        }
        // Four frames of 0.05 make 0.2 seconds, or ten physics steps. Nine are accepted because
        // the last may fall just beyond the end.
        Assert.InRange(steps, 9, 10);

        IEnumerator<Wait> Count()
        {
            while (true)
            {
                yield return Wait.Physics;
                steps++;
            }
        }
    }

    private static Body Place(string name, Vector2 place, Body body)
    {
        // The object is already live at its place when the body is added.
        World.Place(new SceneObject(name) { LocalPosition = place }).Add(body);
        return body;
    }

    private void Pass(float seconds)
    {
        for (var i = 0; i < seconds * 60; i++)
        {
            _world.Step(1 / 60.0);
        }
    }
}
