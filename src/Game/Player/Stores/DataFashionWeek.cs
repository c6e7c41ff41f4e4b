/*
 * Keeps the fashion week's values under their own prefix; DataManagerBase does the rest.
 */
namespace Lumaren.Game;

/// <summary>The fashion week.</summary>
public sealed class DataFashionWeek : DataManagerBase
{
    public override string StorageKeyPrefix => "fashionweek1";
}
