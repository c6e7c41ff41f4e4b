/*
 * Loads the Achievement rows into a list, which Find searches by ID, giving null when no row
 * matches.
 */
namespace Lumaren.Game;

/// <summary>All achievements.</summary>
public sealed class TableAchievement
{
    public List<AchievementItemData> datas = [];

    public static TableAchievement LoadLocalCfg() => new() { datas = TableReader.ReadRows<AchievementItemData>("Achievement") };

    public AchievementItemData? Find(int id) => datas.Find(row => row.ID == id);
}
