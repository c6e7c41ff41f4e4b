namespace Lumaren.Game;

/// <summary>The hospitals of each world map, in the order in which they are played.</summary>
public static class TableHospitals
{
    public const string TABLE_NAME = "Hospital";

    public static Dictionary<int, List<HospitalItemData>> LoadLocalCfg() =>
        TableReader.Read<Dictionary<int, List<HospitalItemData>>>(TABLE_NAME);

    /// <summary>The first level of a hospital, as this game was delivered with it.</summary>
    public static int FirstLevelOf(int hospital) => Delivered()[hospital - 1].FirstLevel;

    /// <summary>The hospital that has this level, as this game was delivered with it. Behind its last level the last one goes on.</summary>
    public static int HospitalOf(int level) => Delivered().Last(row => row.ComingSoon == 0 && row.FirstLevel <= level).ID;

    private static List<HospitalItemData> Delivered() =>
        Json.Read<Dictionary<int, List<HospitalItemData>>>(ConnectDB.LoadBuiltIn(TABLE_NAME))[1];
}
