namespace Lumaren.Engine;

/// <summary>The kinds of windows that screens are laid out for.</summary>
public enum WindowShape
{
    /// <summary>Less than 1.65 times as wide as high.</summary>
    Tablet,
    Usual,

    /// <summary>At least twice as wide as high: a long phone.</summary>
    Long,
}
