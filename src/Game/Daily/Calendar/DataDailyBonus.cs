namespace Lumaren.Game;

/// <summary>The calendar of daily gifts.</summary>
public sealed class DataDailyBonus : DataManagerBase
{
    public override string StorageKeyPrefix => "daily_bonus";
}
