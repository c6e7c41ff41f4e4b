namespace Lumaren.Game;

/// <summary>The quests that each of the three slots can draw.</summary>
public sealed class TableSeasonPassQuest
{
    public List<SSPQuestData> Task1 = [];
    public List<SSPQuestData> Task2 = [];
    public List<SSPQuestData> Task3 = [];

    public static TableSeasonPassQuest LoadLocalCfg() => TableReader.Read<TableSeasonPassQuest>("SeasonPass_dailyQuest");
}
