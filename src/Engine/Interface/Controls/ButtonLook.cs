namespace Lumaren.Engine;

/// <summary>How a button stands.</summary>
public enum ButtonLook
{
    Up,
    Down,

    /// <summary>It does not answer taps.</summary>
    Off,
}
