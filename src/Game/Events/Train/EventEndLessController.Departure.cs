namespace Lumaren.Game;

// Whether a train has come. None does before somebody notes which chests were taken.
public sealed partial class EventEndLessController
{
    /// <summary>The player finds it on the map.</summary>
    public static bool CheckOpenEventEndlessTrain() => false;

    /// <summary>It opens by itself.</summary>
    public static bool CanAutoShow() => CheckOpenEventEndlessTrain();

    /// <summary>The player has taken or bought this chest.</summary>
    public static bool HasKey(string _key) => false;
}
