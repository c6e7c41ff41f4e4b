namespace Lumaren.Game;

/// <summary>The fashion week. Until it opens, it answers "not now".</summary>
public sealed class DataFashionWeek : DataManagerBase
{
    public override string StorageKeyPrefix => "fashionweek1";

    public static bool CanShowButton() => false;
}
