namespace Lumaren.Game;

/// <summary>What can hold the player up during a level.</summary>
public static class NoticeKind
{
    public const int CleanBed = 2;
    public const int TrayFull = 3;
    public const int NotReady = 4;
    public const int BedsFull = 5;
}
