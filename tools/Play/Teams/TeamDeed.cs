namespace Lumaren.Play.Teams;

/// <summary>What players do with each other.</summary>
internal enum TeamDeed
{
    Found,
    Search,
    Join,
    LetIn,
    TurnAway,
    Edit,
    Ask,
    Help,
    Say,
    TakeGifts,
    HandOver,
    Remove,
    Leave,
}
