/*
 * Checks when routines go on, how they are stopped and what they hold on to. A routine is an
 * iterator given to the owner's Run; it yields a Wait, and stepping the world resumes it once that
 * wait is over. Routines write to _pages, while the owner's Diary writes to a list of its own, so
 * life events do not mix with the expected texts.
 */
using System.Runtime.CompilerServices;

namespace Lumaren.Engine.Tests;

public sealed class RoutineTests : EngineTests
{
    private readonly List<string> _pages = [];
    private readonly Diary _owner;
    private readonly SceneObject _object;

    public RoutineTests()
    {
        _owner = new Diary("owner", []);
        _object = World.Place(new SceneObject("owner") { _owner });
    }

    [Fact]
    public void The_first_step_runs_at_once_and_then_one_a_frame()
    {
        _owner.Run(Steps());
        _pages.Add("started");
        _world.Step(0.1);
        _world.Step(0.1);
        Assert.Equal(["one", "started", "two", "three"], _pages);

        IEnumerator<Wait> Steps()
        {
            _pages.Add("one");
            yield return Wait.Frame;
            _pages.Add("two");
            // A wait of zero seconds still lasts until the next frame, so "three" does not come in
            // the same step as "two".
            yield return Wait.Seconds(0);
            _pages.Add("three");
        }
    }

    [Fact]
    public void Equal_waits_end_in_the_order_they_began()
    {
        // Both waits end at 0.4 seconds. The second wait of "late" begins only at 0.2, after that
        // of "early", so "early" comes first although it was run second.
        _owner.Run(Say("late", 0.2f, 0.2f));
        _owner.Run(Say("early", 0, 0.4f));
        for (var i = 0; i < 10; i++)
        {
            _world.Step(0.1);
        }
        Assert.Equal(["early", "late"], _pages);

        IEnumerator<Wait> Say(string text, float first, float second)
        {
            if (first > 0)
            {
                yield return Wait.Seconds(first);
            }
            yield return Wait.Seconds(second);
            _pages.Add(text);
        }
    }

    [Fact]
    public void Real_time_goes_on_while_game_time_stands_still()
    {
        // With the scale at zero, ten steps bring a full second of real time but no game time.
        Clock.Scale = 0;
        _owner.Run(Say(Wait.RealSeconds(0.5f), "real"));
        _owner.Run(Say(Wait.Seconds(0.5f), "game"));
        for (var i = 0; i < 10; i++)
        {
            _world.Step(0.1);
        }
        Assert.Equal(["real"], _pages);
    }

    /// <summary>
    /// The object and the component are switched on again straight away, to show that a routine
    /// once stopped does not resume. The destroyed object leaves only at the end of the next step,
    /// yet its routine must not get a turn in that step.
    /// </summary>
    [Theory]
    [InlineData("object")]
    [InlineData("component")]
    [InlineData("destroyed")]
    [InlineData("handle")]
    [InlineData("all")]
    public void A_stopped_routine_never_goes_on(string how)
    {
        var routine = _owner.Run(Say(Wait.Frame, "never"));
        switch (how)
        {
            case "object":
                _object.Active = false;
                _object.Active = true;
                break;
            case "component":
                _owner.Enabled = false;
                _owner.Enabled = true;
                break;
            case "destroyed":
                _object.Destroy();
                break;
            case "handle":
                routine.Stop();
                break;
            default:
                _owner.StopRoutines();
                break;
        }
        _world.Step(0.1);
        _world.Step(0.1);
        Assert.Empty(_pages);
        Assert.True(routine.HasEnded);
    }

    [Fact]
    public void A_step_that_stops_its_own_routine_runs_to_its_end()
    {
        // The routine needs its own handle, which exists only once Run has returned. It is read
        // from the list after the first yield, when it has been added.
        var routines = new List<Routine>();
        routines.Add(_owner.Run(Steps("last")));
        _world.Step(0.1);
        _world.Step(0.1);
        Assert.Equal(["last", "left"], _pages);

        IEnumerator<Wait> Steps(string text)
        {
            try
            {
                yield return Wait.Frame;
                // Stopping from inside cannot cut off the running step: "last" is still written,
                // and the finally block runs when the step reaches its next yield.
                routines[0].Stop();
                _pages.Add(text);
                yield return Wait.Frame;
                _pages.Add("never");
            }
            finally
            {
                _pages.Add("left");
            }
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_keeps_an_ended_routine_keeps_nothing_of_its_scene(bool isStopped)
    {
        var (routine, scene) = Live(isStopped);
        GC.Collect();
        Assert.True(routine.HasEnded);
        Assert.False(scene.IsAlive);

        // The guest lives in a method of its own that may not be inlined, so no local variable on
        // the caller's stack keeps it alive during the collection.
        [MethodImpl(MethodImplOptions.NoInlining)]
        (Routine, WeakReference) Live(bool isStopped)
        {
            var owner = new Diary("guest", []);
            var guest = World.Place(new SceneObject("guest") { owner });
            // The condition captures the guest, so an ended routine must let go of its wait as
            // well as its iterator.
            var routine = owner.Run(Say(Wait.Until(() => guest.IsLive), "hello"));
            if (isStopped)
            {
                routine.Stop();
            }
            _world.Step(0.1);
            guest.Destroy();
            // The destroyed guest leaves the world only when a frame ends, so one more step is
            // needed before it can be collected.
            _world.Step(0.1);
            return (routine, new WeakReference(guest));
        }
    }

    [Fact]
    public void Delayed_calls_are_called_off_by_name()
    {
        _owner.CallLater("ring", 0.1f, () => _pages.Add("ring"));
        _owner.CallLater("knock", 0.1f, () => _pages.Add("knock"));
        _owner.CancelCall("ring");
        // The step goes past both times, so only the cancelled name can explain the missing call.
        _world.Step(0.2);
        Assert.Equal(["knock"], _pages);
    }

    private IEnumerator<Wait> Say(Wait wait, string text)
    {
        yield return wait;
        _pages.Add(text);
    }
}
