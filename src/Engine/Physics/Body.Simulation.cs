using nkast.Aether.Physics2D.Dynamics;
using Flat = nkast.Aether.Physics2D.Common.Vector2;
using Simulated = nkast.Aether.Physics2D.Dynamics.Body;
using Simulation = nkast.Aether.Physics2D.Dynamics.World;

namespace Lumaren.Engine;

// The same body as the simulation knows it.
public sealed partial class Body
{
    private const float Weight = 9.81f;

    private Simulated? _simulated;
    private Vector2 _size;

    /// <summary>Where the simulation has it, before its last step.</summary>
    private (Vector2 Place, float Angle) _before;

    /// <summary>Where its object was put last. When it is elsewhere now, the game has moved it.</summary>
    private (Vector2 Place, float Angle) _shown;

    private Vector2 _speed;
    private float _turn;
    private bool _isHeld;

    /// <summary>Where it flies, in units a second.</summary>
    public Vector2 Speed
    {
        get => _simulated is null || _isHeld ? _speed : new(_simulated.LinearVelocity.X, _simulated.LinearVelocity.Y);
        set
        {
            _speed = value;
            if (_simulated is not null && !_isHeld)
            {
                _simulated.LinearVelocity = new(value.X, value.Y);
            }
        }
    }

    /// <summary>Pushes it during one step of the physics, a fiftieth of a second.</summary>
    public void Push(Vector2 force) => _simulated?.ApplyForce(new Flat(force.X, force.Y));

    internal void Enter(Simulation simulation)
    {
        _simulated = simulation.CreateBody();
        _simulated.Tag = this;
        _simulated.SleepingAllowed = false;
        _simulated.IgnoreGravity = true;
        _isHeld = false;
        Follow();
        // One that comes between two steps is seen before it has made its first.
        _before = _shown;
        Build();
        Speed = _speed;
    }

    internal void Leave(Simulation simulation)
    {
        _speed = Speed;
        simulation.Remove(_simulated);
        _simulated = null;
    }

    /// <summary>Tells the simulation what the game has done with the object, and lets it feel its weight.</summary>
    internal void Prepare()
    {
        var body = _simulated!;
        if (Seen() != _shown)
        {
            Follow();
        }
        if (Size() != _size)
        {
            Build();
        }
        Hold(!_falls || !IsSimulated);
        _before = (new(body.Position.X, body.Position.Y), body.Rotation);
        if (!_isHeld)
        {
            body.ApplyForce(new Flat(0, -Weight * Gravity * body.Mass));
        }
    }

    /// <summary>After a step: what is held has not been moved by anybody.</summary>
    internal void Settle()
    {
        var place = new Flat(_before.Place.X, _before.Place.Y);
        if (_isHeld && (_simulated!.Position != place || _simulated.Rotation != _before.Angle))
        {
            _simulated.SetTransform(place, _before.Angle);
        }
    }

    /// <summary>Puts the object between the last two steps, so that it moves evenly at any number of frames.</summary>
    internal void Show(float share)
    {
        if (_isHeld || !_falls || !IsSimulated)
        {
            return;
        }
        var (place, angle) = (_simulated!.Position, _simulated.Rotation);
        var turned = _before.Angle + (angle - _before.Angle) * share;
        Object.Position = Vector2.Lerp(_before.Place, new(place.X, place.Y), share);
        Object.LocalAngle += float.RadiansToDegrees(turned - Seen().Angle);
        _shown = Seen();
    }

    private void Follow()
    {
        _shown = Seen();
        _simulated!.SetTransform(new Flat(_shown.Place.X, _shown.Place.Y), _shown.Angle);
    }

    private void Hold(bool held)
    {
        var body = _simulated!;
        if (held && !_isHeld)
        {
            (_speed, _turn) = (Speed, body.AngularVelocity);
        }
        else if (!held && _isHeld)
        {
            (body.LinearVelocity, body.AngularVelocity) = (new(_speed.X, _speed.Y), _turn);
        }
        _isHeld = held;
        if (held)
        {
            (body.LinearVelocity, body.AngularVelocity) = (Flat.Zero, 0);
        }
    }

    private void Build()
    {
        if (_simulated is not { } body)
        {
            return;
        }
        foreach (var old in body.FixtureList.ToArray())
        {
            body.Remove(old);
        }
        // Two bodies never meet when neither can move, so zones count as moving and are held.
        body.BodyType = _falls || IsZone ? BodyType.Dynamic : BodyType.Kinematic;
        _size = Size();
        foreach (var part in SimulatedShape.Of(_shape, _size))
        {
            var fixture = body.CreateFixture(part);
            fixture.IsSensor = IsZone;
            fixture.Restitution = Bounce;
            fixture.Friction = Friction;
        }
        var inertia = body.Inertia * Mass / body.Mass;
        body.FixedRotation = StaysUpright;
        body.Mass = Mass;
        body.Inertia = inertia;
    }

    private (Vector2 Place, float Angle) Seen()
    {
        var matrix = Object.Matrix;
        return (matrix.Translation, MathF.Atan2(matrix.M12, matrix.M11));
    }

    private Vector2 Size()
    {
        var matrix = Object.Matrix;
        return new(new Vector2(matrix.M11, matrix.M12).Length(), new Vector2(matrix.M21, matrix.M22).Length());
    }
}
