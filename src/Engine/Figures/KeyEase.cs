namespace Lumaren.Engine;

/// <summary>How a value goes from one key to the next.</summary>
public enum KeyEase
{
    /// <summary>Softly through all keys, never beyond them.</summary>
    Smooth,
    Linear,

    /// <summary>Stays, then jumps.</summary>
    Hold,

    /// <summary>Starts slowly and arrives fast.</summary>
    In,

    /// <summary>Starts fast and arrives slowly.</summary>
    Out,

    /// <summary>Shoots a little beyond the next key and comes back.</summary>
    Over,
}
