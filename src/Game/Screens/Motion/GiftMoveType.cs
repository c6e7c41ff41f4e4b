namespace Lumaren.Game;

/// <summary>How reward icons fly to their counter.</summary>
public enum GiftMoveType
{
    /// <summary>Straight there.</summary>
    Linear = 0,

    /// <summary>In a bow.</summary>
    Bezier = 1,

    /// <summary>Six burst apart and gather at the counter.</summary>
    Multi_Bezier_Expand = 2,

    /// <summary>One shows itself and is gone.</summary>
    Disappear = 3,

    /// <summary>One shows itself and shrinks away.</summary>
    ZoomIn = 4,

    /// <summary>One rises and fades.</summary>
    FlyUp = 5,

    /// <summary>One shows itself and fades.</summary>
    Fade = 6,

    /// <summary>Six appear here and there and gather at the counter.</summary>
    Multi_Bezier_Appear = 7,

    /// <summary>As many as the caller says.</summary>
    Multi_Bezier_Numerous = 8,

    /// <summary>Six in two streams.</summary>
    Multi_Bezier_Double = 9,

    /// <summary>In any bow.</summary>
    Bezier_Random = 11,
}
