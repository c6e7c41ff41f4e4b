namespace Lumaren.Game;

/// <summary>The days of the quest for players who came back.</summary>
public sealed class TableItemWCB
{
    public List<ItemWCBTask> datas = [];

    public static TableItemWCB LoadLocalCfg() => new() { datas = TableReader.ReadRows<ItemWCBTask>("WelcomeBack_Task") };
}
