namespace Lumaren.Engine;

/// <summary>How something drawn meets what is already there.</summary>
public enum Blend
{
    /// <summary>Covers it, as far as it is opaque.</summary>
    Normal,

    /// <summary>Adds its light.</summary>
    Light,
}
