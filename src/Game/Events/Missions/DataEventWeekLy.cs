/*
 * Gives the weekly missions' stored progress its own key prefix.
 */
namespace Lumaren.Game;

/// <summary>The weekly missions.</summary>
public sealed class DataEventWeekLy : DataManagerBase
{
    public override string StorageKeyPrefix => "EventWeekLy";
}
