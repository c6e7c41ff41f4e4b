namespace Lumaren.Game;

/// <summary>The hospitals of each world map, in the order in which they are played.</summary>
public static class TableHospitals
{
    public const string TABLE_NAME = "Hospital";

    public static Dictionary<int, List<HospitalItemData>> LoadLocalCfg() =>
        TableReader.Read<Dictionary<int, List<HospitalItemData>>>(TABLE_NAME);

    /// <summary>The first level of a hospital, as this game was delivered with it.</summary>
    public static int FirstLevelOf(int hospital) =>
        Json.Read<Dictionary<int, List<HospitalItemData>>>(ConnectDB.LoadBuiltIn(TABLE_NAME))[1][hospital - 1].FirstLevel;
}
