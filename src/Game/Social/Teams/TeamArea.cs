namespace Lumaren.Game;

/// <summary>The part of the world in which a team is at home.</summary>
public enum TeamArea
{
    None,
    Asia,
    NorthAmerica,
    SouthAmerica,
    Europe,
    Oceania,
    Africa,
    Antarctica,
}
