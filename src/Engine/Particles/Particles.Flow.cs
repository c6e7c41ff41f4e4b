/*
 * Simulates only on demand: each frame merely adds to _time, and CatchUp brings the particles from
 * _seen to _time in short steps that first move the living and then emit new ones. Drawing and
 * Play call it, and so does each frame when particles stay behind. The living fill the first
 * _count places of _particles, and the rest of the array is spare room.
 */
namespace Lumaren.Engine;

// How the particles come, move and go.
public sealed partial class Particles
{
    private const double LongestStep = 1 / 30.0;

    private Particle[] _particles = [];
    private int _count;
    private Dice _dice;
    private double _time;
    private double _seen;
    private double _from;
    private double _nextBurst;
    private double _nextSingle;
    private double _stop = double.NegativeInfinity;
    /// <summary>
    /// Where the object was at the end of the last catching up; Make reckons its way since then
    /// from this.
    /// </summary>
    private Vector2 _place;

    protected internal override void OnCreate() => _dice = new Dice((int)Chance.ForLooks(1, int.MaxValue));

    protected internal override void OnEnable()
    {
        _place = Object.Position;
        if (Auto)
        {
            // Clearing first sets _seen to _time, so the catching up in Play finds nothing to do.
            Clear();
            Play();
        }
    }

    protected internal override void OnLateFrame()
    {
        _time += OnRealTime ? Clock.RealDelta : Clock.Delta;
        if (StaysBehind)
        {
            // Later nobody knows which way the object took.
            CatchUp();
        }
    }

    private void CatchUp()
    {
        // With a longest life of 0.8 seconds and 5 seconds unseen, only the last 0.8 are
        // simulated, about 24 steps instead of 150.
        if (_time - _seen > Life.To)
        {
            // Whatever came earlier has gone again unseen.
            _seen = _time - Life.To;
            _count = 0;
        }
        _from = _seen;
        while (_seen < _time)
        {
            var until = Math.Min(_time, _seen + LongestStep);
            Move((float)(until - _seen));
            // Moving comes before emitting, because Make already carries a new particle to the end
            // of the step. _seen advances last, since Make compares births with the step's
            // beginning.
            Emit(until);
            _seen = until;
        }
        _place = Object.Position;
    }

    private void Move(float seconds)
    {
        var living = 0;
        for (var i = 0; i < _count; i++)
        {
            ref var particle = ref _particles[i];
            if (particle.Age + seconds < particle.Life)
            {
                Move(ref particle, seconds);
                // Closes the gaps of the dead; living never passes i, so no particle is
                // overwritten before it is read.
                _particles[living++] = particle;
            }
        }
        _count = living;
    }

    private void Move(ref Particle particle, float seconds)
    {
        particle.Age += seconds;
        particle.Velocity += particle.Fall * seconds;
        // Speeds scales only the distance covered, not the stored velocity, so falling goes on
        // adding up unchanged.
        particle.Position += particle.Velocity * (OverLife(Speeds, particle.Age / particle.Life) * seconds);
        particle.Angle += particle.Spin * seconds;
    }

    private void Emit(double until)
    {
        var end = Math.Min(until, _stop);
        // Without a duration the next burst moves to infinity, or this loop would never end. A
        // round that would begin exactly at _stop does not come.
        for (; Burst > 0 && _nextBurst < end; _nextBurst += Duration > 0 ? Duration : double.PositiveInfinity)
        {
            for (var i = 0; i < Burst; i++)
            {
                Make(_nextBurst, until);
            }
        }
        for (; Rate > 0 && _nextSingle < end; _nextSingle += 1 / Rate)
        {
            Make(_nextSingle, until);
        }
    }

    private void Make(double born, double now)
    {
        // Births in the time that CatchUp skipped are dropped here, while the callers still count
        // past them and so keep the rhythm.
        if (born < _seen)
        {
            return;
        }
        if (_count == _particles.Length)
        {
            Array.Resize(ref _particles, Math.Max(16, _count * 2));
        }
        var place = Shape.Pick(ref _dice);
        var direction = Direction is { } given ? float.DegreesToRadians(given.Pick(ref _dice))
            : place == Vector2.Zero ? _dice.Next() * MathF.Tau
            : MathF.Atan2(place.Y, place.X);
        ref var particle = ref _particles[_count];
        particle = new Particle
        {
            Position = place,
            Velocity = new Vector2(MathF.Cos(direction), MathF.Sin(direction)) * Speed.Pick(ref _dice),
            Fall = new Vector2(0, -Gravity),
            Angle = Angle.Pick(ref _dice),
            Spin = Spin.Pick(ref _dice),
            Size = Size.Pick(ref _dice),
            Life = Life.Pick(ref _dice),
            Picture = (int)(_dice.Next() * _pictures.Length),
            Colour = Tints[(int)(_dice.Next() * Tints.Length)],
        };
        if (StaysBehind)
        {
            // The object was still on its way when this one came.
            var toWorld = ToWorld();
            // If the object went from 0 to 30 since the last catching up, a particle born halfway
            // is put back by 15.
            var back = (_place - toWorld.Translation) * (float)((_time - born) / (_time - _from));
            particle.Position = Vector2.Transform(particle.Position, toWorld) + back;
            particle.Velocity = Vector2.TransformNormal(particle.Velocity, toWorld);
            particle.Fall = Vector2.TransformNormal(particle.Fall, toWorld);
            // The root of the area's growth serves as one scale: an object stretched 2 by 8 gives
            // 4.
            particle.Size *= MathF.Sqrt(MathF.Abs(toWorld.GetDeterminant()));
        }
        // Ages it from its birth to the end of the step, so that those born within one step do not
        // fly in a clump.
        Move(ref particle, (float)(now - born));
        _count++;
    }

    private static float OverLife(float[] values, float share)
    {
        var at = share * (values.Length - 1);
        var last = Math.Min((int)at, values.Length - 2);
        return last < 0 ? values[0] : values[last] + (values[last + 1] - values[last]) * (at - last);
    }
}
