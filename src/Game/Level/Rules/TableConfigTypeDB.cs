namespace Lumaren.Game;

/// <summary>How the goals follow the player: one line for those who never paid, one for those who did.</summary>
public sealed class TableConfigTypeDB
{
    public ConfigTypeDB Database1 = new();
    public ConfigTypeDB Database2 = new();

    public static TableConfigTypeDB LoadLocalCfg() => TableReader.Read<TableConfigTypeDB>("ConfigTypeDB");
}
