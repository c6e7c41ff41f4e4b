namespace Lumaren.Game;

/// <summary>The pictures and frames that a profile can have.</summary>
public sealed class TableAvatar
{
    public List<AvatarItemData> Avatar = [];
    public List<AvatarItemData> Frame = [];

    public static TableAvatar LoadLocalCfg() => TableReader.Read<TableAvatar>("Avatar");
}
