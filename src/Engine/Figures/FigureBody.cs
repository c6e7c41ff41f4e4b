namespace Lumaren.Engine;

/// <summary>Puts the bones of one figure in their places: joints, legs that reach the ground, and all that swings.</summary>
internal sealed partial class FigureBody
{
    private readonly FigureModel _model;
    private readonly FigureOutfit _outfit;
    private readonly Matrix3x2[] _places;
    private readonly float[] _angles;
    private readonly float[] _stretches;
    private readonly int[] _legOfHip;
    private readonly bool[] _isFoot;

    public FigureBody(FigureModel model, FigureOutfit outfit)
    {
        _model = model;
        _outfit = outfit;
        var count = model.Bones.Length;
        _places = new Matrix3x2[count];
        _angles = new float[count];
        _stretches = new float[count];
        _legOfHip = new int[count];
        _isFoot = new bool[count];
        _swings = new SwingState[count];
        Array.Fill(_legOfHip, -1);
        for (var leg = 0; leg < model.Legs.Length; leg++)
        {
            _legOfHip[model.Legs[leg].Hip] = leg;
            _isFoot[model.Legs[leg].Foot] = true;
        }
    }

    /// <summary>Takes a bone's drawings to the figure: art pixels from the ground between its feet, facing left.</summary>
    public ReadOnlySpan<Matrix3x2> Places => _places;

    /// <param name="pose">What the animations say.</param>
    /// <param name="view">The side that is seen.</param>
    /// <param name="seconds">Time since the last call, for everything that swings; without it, it comes to rest.</param>
    /// <param name="moved">How far the figure itself moved in this time, in art pixels.</param>
    public void Solve(FigurePose pose, FigureView view, float? seconds, Vector2 moved)
    {
        var joints = _outfit.Joints(view);
        var turns = _outfit.Turns(view);
        var bones = _model.Bones;
        var turned = 1 - pose.Values[_model.NoTurns];
        Array.Fill(_stretches, 1);
        for (var b = 0; b < bones.Length; b++)
        {
            _angles[b] = pose.Values[b * FigureModel.ChannelCount] + turns[b] * turned;
        }
        for (var b = 0; b < bones.Length; b++)
        {
            var bone = bones[b];
            var values = pose.Values.AsSpan(b * FigureModel.ChannelCount, FigureModel.ChannelCount);
            var offset = _isFoot[b] ? Vector2.Zero : new Vector2(values[(int)Channel.X], values[(int)Channel.Y]) * _outfit.Stature;
            var at = joints[b] + offset;
            if (_legOfHip[b] >= 0)
            {
                Stand(_legOfHip[b], pose, joints, at);
            }
            if (bone.Swing is { } swing)
            {
                ref readonly var carrier = ref _places[bone.Parent];
                _angles[b] = Swinging(b, swing, Vector2.Transform(at, carrier), MathF.Atan2(carrier.M12, carrier.M11), seconds, moved);
            }
            var size = _outfit.Sizes[b];
            var local = Place(
                at, bone.Pivot, _angles[b],
                (1 + values[(int)Channel.Wide]) * size,
                (1 + values[(int)Channel.Tall]) * size * _stretches[b],
                values[(int)Channel.Skew]);
            _places[b] = bone.Parent < 0 ? local : local * _places[bone.Parent];
        }
    }

    private static Matrix3x2 Place(Vector2 at, Vector2 pivot, float angle, float wide, float tall, float skew)
    {
        var (sin, cos) = angle == 0 ? (0, 1) : MathF.SinCos(angle);
        var across = new Vector2(cos, sin) * wide;
        var up = new Vector2(skew * cos - sin, skew * sin + cos) * tall;
        var origin = at + pivot - across * pivot.X - up * pivot.Y;
        return new Matrix3x2(across.X, across.Y, up.X, up.Y, origin.X, origin.Y);
    }
}
