/*
 * A fixed prefix, untouched by SetPrefix, names its texts, such as Level_EndLess_i.
 */
namespace Lumaren.Game;

/// <summary>Endless levels.</summary>
public sealed class TableEndLess : DataManagerBase
{
    public override string StorageKeyPrefix => "Level_EndLess";
}
