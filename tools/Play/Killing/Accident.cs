namespace Lumaren.Play.Killing;

/// <summary>What happens to a game besides being killed.</summary>
internal enum Accident
{
    None,

    /// <summary>Somebody starts the game once more.</summary>
    SecondGame,

    /// <summary>The disk is full for a while.</summary>
    FullDisk,

    /// <summary>The files of the save are deleted while the game runs.</summary>
    DeletedFiles,

    /// <summary>The save is damaged after the player has left.</summary>
    DamagedFile,
}
