namespace Lumaren.Game;

/// <summary>What the blanket and the little screen of a bed show.</summary>
public enum BedState
{
    /// <summary>Made, for the next patient.</summary>
    Free,

    /// <summary>Someone lies there and waits for a doctor.</summary>
    Taken,
    Treated,

    /// <summary>The patient is at a machine.</summary>
    Away,
    Dirty,
}
