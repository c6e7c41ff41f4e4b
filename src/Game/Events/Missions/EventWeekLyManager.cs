namespace Lumaren.Game;

/// <summary>The weekly missions.</summary>
public static partial class EventWeekLyManager
{
    /// <summary>What counts this week, 0 before the first mission.</summary>
    public static int ID_Mission => Store.GetInt("ID_Mission");

    /// <summary>The set of gifts drawn for this week.</summary>
    public static int ID_Reward => Store.GetInt("ID_Reward");

    private static DataEventWeekLy Store => DataManager.GetDataModel().EventWeekLy;
}
