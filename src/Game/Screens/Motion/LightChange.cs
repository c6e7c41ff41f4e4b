namespace Lumaren.Game;

/// <summary>A quality of the light that changes during a sweep.</summary>
/// <param name="Start">Its value until then.</param>
/// <param name="End">Its value afterwards.</param>
/// <param name="From">When it begins to change, as a share of the sweep.</param>
/// <param name="To">When it has changed.</param>
public readonly record struct LightChange(float Start, float End, float From, float To)
{
    /// <summary>It stays the same.</summary>
    public LightChange(float value) : this(value, value, 0, 0)
    {
    }

    /// <summary>Its value after a share of the sweep's time.</summary>
    public float At(float share) => To <= From ? End : float.Lerp(Start, End, Easing.At(Ease.InOutQuad, Math.Clamp((share - From) / (To - From), 0, 1)));
}
