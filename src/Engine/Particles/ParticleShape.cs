namespace Lumaren.Engine;

/// <summary>Where particles come from, in art pixels around the object.</summary>
public readonly record struct ParticleShape
{
    private readonly Vector2 _half;
    private readonly bool _isRound;

    private ParticleShape(Vector2 half, bool isRound) => (_half, _isRound) = (half, isRound);

    public static ParticleShape Disc(float radius) => new(new(radius), isRound: true);

    /// <summary>A level line with the object in its middle; a turned object turns it.</summary>
    public static ParticleShape Line(float length) => new(new(length / 2, 0), isRound: false);

    public static ParticleShape Box(float width, float height) => new(new(width / 2, height / 2), isRound: false);

    internal Vector2 Pick(ref Dice dice)
    {
        var (one, other) = (dice.Next(), dice.Next());
        if (!_isRound)
        {
            return _half * new Vector2(2 * one - 1, 2 * other - 1);
        }
        var (sin, cos) = MathF.SinCos(one * MathF.Tau);
        return _half * new Vector2(cos, sin) * MathF.Sqrt(other);
    }
}
