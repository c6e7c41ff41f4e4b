namespace Lumaren.Play.Sharing;

/// <summary>What an evening is like.</summary>
internal enum Evening
{
    /// <summary>The player does something now and then, is asked whose progress counts, and may leave without a word.</summary>
    Busy,

    /// <summary>Busy, but the device finds no server.</summary>
    Offline,

    /// <summary>Busy, but somebody else sits there, who has no name.</summary>
    Visited,

    /// <summary>The player does something, and then closes the game as one should.</summary>
    Calm,

    /// <summary>The player looks at what there is, and does nothing.</summary>
    Looking,
}
