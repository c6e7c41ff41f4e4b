namespace Lumaren.Game;

/// <summary>The hospitals of each world map, in the order in which they are played.</summary>
public static class TableHospitals
{
    public const string TABLE_NAME = "Hospital";

    public static Dictionary<int, List<HospitalItemData>> LoadLocalCfg() =>
        TableReader.Read<Dictionary<int, List<HospitalItemData>>>(TABLE_NAME);
}
