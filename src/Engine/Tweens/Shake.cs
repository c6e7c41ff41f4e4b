namespace Lumaren.Engine;

/// <summary>Throws something to and fro, less and less, and leaves it where it was.</summary>
internal sealed class Shake : Tween
{
    private readonly Func<Vector2> _read;
    private readonly Action<Vector2> _write;
    private readonly Vector2[] _throws;
    private Vector2 _rest;

    /// <param name="strength">How far it is thrown at first.</param>
    /// <param name="spread">How far each throw may miss the opposite of the last, in half turns; 0 stays on one line.</param>
    public Shake(object target, float seconds, float strength, int swings, float spread, Func<Vector2> read, Action<Vector2> write)
        : base(target, seconds)
    {
        (_read, _write) = (read, write);
        _throws = new Vector2[Math.Max(2, swings) + 1];
        var direction = spread == 0 ? 0 : Chance.ForLooks(0, MathF.Tau);
        for (var i = 1; i < _throws.Length - 1; i++)
        {
            var (sin, cos) = MathF.SinCos(direction);
            _throws[i] = new Vector2(cos, sin) * (strength * (1 - (i - 1f) / (_throws.Length - 2)));
            direction += MathF.PI * (1 + (spread == 0 ? 0 : Chance.ForLooks(-spread, spread)));
        }
        With(Ease.Linear);
    }

    protected override void Begin() => _rest = _read();

    protected override void Apply(float share)
    {
        var time = Math.Clamp(share, 0, 1) * (_throws.Length - 1);
        var last = Math.Min((int)time, _throws.Length - 2);
        _write(_rest + Vector2.Lerp(_throws[last], _throws[last + 1], Easing.At(Ease.InOutSine, time - last)));
    }
}
