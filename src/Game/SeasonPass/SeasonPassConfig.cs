namespace Lumaren.Game;

/// <summary>What the server says of the season.</summary>
public sealed class SeasonPassConfig : MonthConfig
{
    /// <summary>Which pass it has; -1 when there is no season.</summary>
    public int id_ssp = -1;

    protected override bool IsThere => id_ssp != -1 && base.IsThere;
}
