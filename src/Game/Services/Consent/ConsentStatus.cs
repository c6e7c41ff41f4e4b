namespace Lumaren.Game;

/// <summary>Whether a player must be asked what advertisements may remember.</summary>
public enum ConsentStatus
{
    Unknown,
    NotRequired,
    Required,
    Obtained,
}
