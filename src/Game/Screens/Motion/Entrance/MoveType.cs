namespace Lumaren.Game;

/// <summary>How a part of a popup comes in.</summary>
public enum MoveType
{
    /// <summary>The first four slide a little too far, swing back and breathe.</summary>
    MoveLeftToRight = 0,
    MoveRightToLeft = 1,
    MoveUpToDown = 2,
    MoveDownToUp = 3,

    /// <summary>It is simply there.</summary>
    None = 4,

    /// <summary>Pops up twice.</summary>
    Scale = 5,

    /// <summary>Fades in after its time and pops up.</summary>
    Show = 6,

    /// <summary>These four slide and keep their size.</summary>
    MoveLeftToRNoScale = 7,
    MoveRightToLNoScale = 8,
    MoveUptoDNocale = 9,
    MoveDownToUNoscale = 10,

    /// <summary>Fades in while it turns upright.</summary>
    Rotion = 11,

    /// <summary>Fades in and pops up twice; such a page fades out before its popup goes.</summary>
    FaceIn_Out = 12,

    /// <summary>Whole pages come from far away, after their time.</summary>
    PageScrollLeftR = 13,
    PageScrollRighttL = 14,
    PageScrollUptD = 15,
    PageScrollDowtU = 16,

    /// <summary>Swells and shrinks once, after its time.</summary>
    ShowAndScale = 17,
}
