namespace Lumaren.Engine;

internal sealed partial class FigureBody
{
    private const float SwingStep = 1 / 120f;

    /// <summary>After a longer pause everything hangs still again.</summary>
    private const float LongestSwing = 0.25f;

    /// <summary>Art pixels a second at which the air lifts a hanging thing by about a radian.</summary>
    private const float FullWind = 300;

    private readonly SwingState[] _swings;

    /// <summary>Turns a loose part towards where it rests, with the lag of its spring. Gives its angle on its carrier.</summary>
    private float Swinging(int bone, Swing swing, Vector2 joint, float carrier, float? seconds, Vector2 moved)
    {
        ref var state = ref _swings[bone];
        var rest = _angles[bone] + (swing.Hangs ? 0 : carrier);
        if (seconds is not { } time || time > LongestSwing || !state.Started)
        {
            state = new SwingState { Started = true, Angle = rest, Joint = joint };
            return rest - carrier;
        }
        if (time > 0)
        {
            state.Wind = (joint - state.Joint + moved) / time;
            state.Joint = joint;
        }
        var (sin, cos) = MathF.SinCos(rest);
        var bulk = new Vector2(swing.Towards.X * cos - swing.Towards.Y * sin, swing.Towards.X * sin + swing.Towards.Y * cos);
        var push = (bulk.Y * state.Wind.X - bulk.X * state.Wind.Y) / FullWind * swing.Weight;
        var goal = rest + Math.Clamp(push, -swing.Limit, swing.Limit);
        state.Angle += MathF.Tau * MathF.Round((rest - state.Angle) / MathF.Tau);
        var pull = swing.Speed * MathF.Tau;
        for (state.Left += time; state.Left >= SwingStep; state.Left -= SwingStep)
        {
            state.Speed += (pull * pull * (goal - state.Angle) - 2 * swing.Calm * pull * state.Speed) * SwingStep;
            state.Angle += state.Speed * SwingStep;
        }
        state.Angle = Math.Clamp(state.Angle, rest - swing.Limit, rest + swing.Limit);
        return state.Angle - carrier;
    }

    private struct SwingState
    {
        public bool Started;
        public float Angle;
        public float Speed;
        public float Left;
        public Vector2 Joint;
        public Vector2 Wind;
    }
}
