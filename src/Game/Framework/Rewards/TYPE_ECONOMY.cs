namespace Lumaren.Game;

/// <summary>How coins, gems and boosts came or went.</summary>
public enum TYPE_ECONOMY
{
    EARN,
    BOUGHT,
    SPENT,
    FORCESET,
    BALANCE,
    BOUGHTGEM,
    ADS,
}
