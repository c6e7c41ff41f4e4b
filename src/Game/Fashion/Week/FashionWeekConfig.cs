namespace Lumaren.Game;

/// <summary>What the server says of the fashion week.</summary>
public sealed class FashionWeekConfig : MonthConfig
{
    /// <summary>Which of the twelve weeks it is; -1 when there is none.</summary>
    public int id_fsw = -1;

    protected override bool IsThere => id_fsw != -1 && base.IsThere;
}
