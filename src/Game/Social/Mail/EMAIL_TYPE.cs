namespace Lumaren.Game;

/// <summary>What a letter is about.</summary>
public enum EMAIL_TYPE
{
    NORMAL = 0,
    GIFT = 1,
    IMPORTANT = 2,

    /// <summary>Sets what the player has, once the player agrees.</summary>
    FORCESET = 3,

    /// <summary>The same, but it is never listed.</summary>
    FORCESET_NO_CONFIRM = 4,
}
