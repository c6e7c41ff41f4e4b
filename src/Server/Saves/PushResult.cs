namespace Lumaren.Server.Saves;

internal enum PushResult
{
    Taken,

    /// <summary>There is a newer copy, and nothing speaks against taking it.</summary>
    Behind,

    /// <summary>There is another copy, and only the player can say which one counts.</summary>
    Apart,

    /// <summary>A later push was here first.</summary>
    Overtaken,

    /// <summary>No player's progress is so large.</summary>
    TooLarge,

    /// <summary>Changes alone are not enough: what they could change is not there.</summary>
    NeedsAll,
}
