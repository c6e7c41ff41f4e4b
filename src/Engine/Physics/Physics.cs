/*
 * Runs the simulation in fixed steps, however uneven the frames. Step saves up frame time, and
 * each full step prepares the bodies, simulates, settles those that are held and then tells of
 * changed contacts. Contact callbacks only count and queue, so the bodies' events wait until the
 * simulation is done. Time left over places each object between its last two steps.
 */
using System.Runtime.InteropServices;
using nkast.Aether.Physics2D.Dynamics.Contacts;
using Flat = nkast.Aether.Physics2D.Common.Vector2;
using Simulation = nkast.Aether.Physics2D.Dynamics.World;

namespace Lumaren.Engine;

/// <summary>Lets bodies fall and meet, in steps of a fiftieth of a second however long the frames are.</summary>
internal sealed class Physics
{
    private const double StepLength = 0.02;

    private readonly List<Body> _bodies = [];
    /// <summary>
    /// How many pairs of parts touch for two bodies, under one order of the two.
    /// </summary>
    private readonly Dictionary<(Body, Body), int> _touching = [];
    /// <summary>
    /// Pairs that have been told they touch and not yet that they parted.
    /// </summary>
    private readonly HashSet<(Body, Body)> _told = [];
    private readonly List<(Body, Body)> _changed = [];
    private Simulation? _simulation;
    private double _time;

    public void Add(Body body)
    {
        _bodies.Add(body);
        body.Enter(_simulation ??= Begin());
    }

    public void Remove(Body body)
    {
        _bodies.Remove(body);
        body.Leave(_simulation!);
    }

    public void Step(double seconds, RoutineRunner routines)
    {
        _time += seconds;
        // With 0.01 left over, a frame of 0.035 makes two steps and leaves 0.005, so bodies show a
        // quarter of the way between the last two.
        while (_time >= StepLength)
        {
            _time -= StepLength;
            // Queued changes need a pass even when no body remains, so that the pairs are
            // forgotten.
            if (_bodies.Count + _changed.Count > 0)
            {
                Simulate();
            }
            routines.Step(Wait.Kind.Physics);
        }
        foreach (var body in _bodies)
        {
            body.Show((float)(_time / StepLength));
        }
    }

    private Simulation Begin()
    {
        // No gravity here, as each body applies its own weight in Prepare.
        var simulation = new Simulation(Flat.Zero);
        simulation.ContactManager.BeginContact += contact =>
        {
            Count(contact, 1);
            return true;
        };
        simulation.ContactManager.EndContact += contact => Count(contact, -1);
        return simulation;
    }

    private void Simulate()
    {
        foreach (var body in _bodies)
        {
            body.Prepare();
        }
        _simulation!.Step((float)StepLength);
        foreach (var body in _bodies)
        {
            body.Settle();
        }
        Tell();
    }

    /// <summary>A body may have several parts, and meets another when the first two of them touch.</summary>
    private void Count(Contact contact, int more)
    {
        var (one, other) = ((Body)contact.FixtureA.Body.Tag, (Body)contact.FixtureB.Body.Tag);
        // A pair first noted as (A, B) keeps that order when a later contact names B first;
        // otherwise its count would split in two.
        var pair = _touching.ContainsKey((other, one)) ? (other, one) : (one, other);
        CollectionsMarshal.GetValueRefOrAddDefault(_touching, pair, out _) += more;
        _changed.Add(pair);
    }

    /// <summary>Both sides hear of it when the step is over and they may change whatever they like.</summary>
    private void Tell()
    {
        // Goes by index because handlers may switch bodies off, which can lengthen the list
        // meanwhile.
        for (var i = 0; i < _changed.Count; i++)
        {
            var pair = _changed[i];
            // Only the final count matters: a pair that parted and met again within one step is
            // still in _told, and hears nothing.
            var touches = _touching.GetValueOrDefault(pair) > 0;
            if (!touches)
            {
                _touching.Remove(pair);
            }
            if (touches ? _told.Add(pair) : _told.Remove(pair))
            {
                Tell(pair.Item1, pair.Item2, touches);
                Tell(pair.Item2, pair.Item1, touches);
            }
        }
        _changed.Clear();
    }

    private static void Tell(Body body, Body other, bool touches)
    {
        // Asked before each call, since the first handler may have switched the other body off.
        if (body.IsOn)
        {
            Guard.Call(body, touches ? nameof(Body.Entered) : nameof(Body.Left), _ => body.Meet(other, touches));
        }
    }
}
