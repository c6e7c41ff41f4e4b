using System.Globalization;

namespace Lumaren.Game;

/// <summary>
/// Lets a piece of furniture live, as its drawing says: a pendulum swings, a fish swims, a light flickers. It moves so little
/// that nobody takes it for something to tap.
/// </summary>
public sealed class Liveliness : Component
{
    /// <summary>How near the nurse passes what nods to her, in units.</summary>
    private const float Near = 1.5f;

    /// <summary>How far to either side the wind takes what drifts, in pixels.</summary>
    private const float Sway = 18;

    private readonly string _kind;
    private readonly float _strength;
    private readonly float _seconds;
    private readonly float _rest;
    private readonly float _start;
    private float _time;
    private Vector2 _home;
    private IColoured _picture = null!;

    /// <param name="motion">"swing 7 1.6 4": its kind, how far, the seconds that it takes, and those of rest after it.</param>
    public Liveliness(string motion)
    {
        var words = motion.Split(' ');
        _kind = words[0];
        (_strength, _seconds, _rest, _start) = (Number(1), Number(2), Number(3), Number(4));

        float Number(int i) => i < words.Length ? float.Parse(words[i], CultureInfo.InvariantCulture) : 0;
    }

    /// <summary>A piece of a room or a map as it stands there, alive if its drawing says so.</summary>
    public static SceneObject Make(Scenery.Piece piece)
    {
        var thing = piece.Make();
        if (piece.Data.TryGetValue("moves", out var motion))
        {
            thing.Add(new Liveliness(motion));
        }
        return thing;
    }

    /// <summary>Two fish never swim in step; the cabins of a wheel always turn together.</summary>
    protected override void OnCreate() =>
        (_home, _picture, _time) = (Object.LocalPosition, Object.Get<Group>() as IColoured ?? Object.Get<Sprite>()!, _kind == "nod" ? _seconds : _kind is "spin" or "circle" ? 0 : Chance.ForLooks(0, _seconds));

    protected override void OnFrame()
    {
        _time += Clock.Delta;
        var share = Math.Min(1, _time / _seconds);
        if (_kind == "nod" ? share == 1 && IsPassed() : _time >= _seconds + _rest)
        {
            _time = 0;
        }
        var wave = MathF.Sin(share * MathF.Tau);
        switch (_kind)
        {
            case "swing":
                Object.LocalAngle = _strength * wave;
                break;
            case "spin":
                Object.LocalAngle = -360 * _strength * share;
                break;
            case "circle":
                Object.LocalPosition = _home + (OnWheel(_start + share) - OnWheel(_start)) * (_strength * Picture.UnitsPerPixel);
                break;
            case "bob":
                Object.LocalPosition = _home + new Vector2(0, wave * _strength * Picture.UnitsPerPixel);
                break;
            case "nod":
                Object.LocalAngle = _strength * (1 - share) * MathF.Sin(share * 2 * MathF.Tau);
                break;
            case "breathe":
                Object.LocalScale = new(1, 1 + _strength * (wave + 1) / 2);
                break;
            case "swim":
                Object.LocalPosition = _home + new Vector2(wave, MathF.Sin(share * 2 * MathF.Tau) / 3) * (_strength * Picture.UnitsPerPixel);
                break;
            case "rise":
                Object.LocalPosition = _home + new Vector2(0, share * _strength * Picture.UnitsPerPixel);
                _picture.Opacity = MathF.Sin(share * MathF.PI);
                break;
            case "drift":
                // A lantern on the wind: it goes its way, sways, and is gone where it would meet something.
                Object.LocalPosition = _home + new Vector2(MathF.Sin(share * 3 * MathF.PI) * Sway, share * _strength) * Picture.UnitsPerPixel;
                Object.LocalAngle = 5 * MathF.Cos(share * 3 * MathF.PI);
                _picture.Opacity = Math.Min(1, 5 * MathF.Sin(share * MathF.PI));
                break;
            case "ripple":
                Object.LocalScale = new(0.2f + _strength * share);
                _picture.Opacity = 1 - share;
                break;
            case "flicker":
                _picture.Opacity = 1 - _strength * (0.5f + 0.35f * wave + 0.15f * MathF.Sin(share * 3 * MathF.Tau));
                break;
        }
    }

    /// <summary>Where a share of a turn leads, clockwise from the top.</summary>
    private static Vector2 OnWheel(float turn) => new(MathF.Sin(turn * MathF.Tau), MathF.Cos(turn * MathF.Tau));

    private bool IsPassed()
    {
        var nurse = NurseController.Instance.nurseMovement;
        return nurse.isMoving && Vector2.Distance(nurse.Object.Position, Object.Position) < Near;
    }
}
