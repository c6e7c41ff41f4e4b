namespace Lumaren.Engine;

/// <summary>How something gathers and loses speed on its way.</summary>
public enum Ease
{
    Linear,
    InSine,
    OutSine,
    InOutSine,
    InQuad,
    OutQuad,
    InOutQuad,
    InCubic,
    OutCubic,
    InOutCubic,

    /// <summary>Draws back before it goes.</summary>
    InBack,

    /// <summary>Shoots a little beyond the end and comes back: for everything that pops up.</summary>
    OutBack,
    InOutBack,
}
