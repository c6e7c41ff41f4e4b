/*
 * Holds the upgrade rows of one hospital in six lists and publishes first-rank values to static
 * GameSetting fields. Read passes HasAll to the table reader as its check and touches no settings;
 * LoadLocalCfg calls Read, then sets Hospital and replaces the settings of whichever hospital was
 * loaded before.
 */
namespace Lumaren.Game;

/// <summary>All upgrades of a hospital. Loading a table also fills the level's settings that follow from its first ranks.</summary>
public sealed class UpgradeData
{
    public const string TABLE_NAME = "table_upgrade_";

    public List<UpgradeItemData> Nurse = [];
    public List<UpgradeItemData> Doctor = [];
    public List<UpgradeItemData> AutoDevice = [];
    public List<UpgradeItemData> Device = [];
    public List<UpgradeItemData> Revenue = [];
    public List<UpgradeItemData> Patience = [];

    /// <summary>Whose upgrades these are.</summary>
    public int Hospital { get; private set; }

    /// <summary>
    /// HasAll pairs these with the built-in lists by position, so both sides must keep the same
    /// order.
    /// </summary>
    private List<UpgradeItemData>[] Lists => [Nurse, Doctor, AutoDevice, Device, Revenue, Patience];

    /// <summary>Only reads the table.</summary>
    public static UpgradeData Read(int hospital) => TableReader.Read<UpgradeData>(TABLE_NAME + hospital, HasAll);

    public static UpgradeData LoadLocalCfg(int hospitalID)
    {
        var table = Read(hospitalID);
        table.Hospital = hospitalID;
        GameSetting.SpeedHealing_Default = GameConfigManager.Instance.tableGameConfig.SpeedHealing_Default;
        // The three device lists run in parallel: index i in each comes from the same row of
        // Device, so none may be filtered or sorted alone.
        GameSetting.DeviceID = table.Device.ConvertAll(static row => row.ID);
        // Index 0 exists because HasAll demands at least one value in Property1 here.
        GameSetting.DeviceSlot = table.Device.ConvertAll(static row => row.Property1[0]);
        GameSetting.DeviceSpeed = table.Device.ConvertAll(static row => (float)row.Property2[0]);
        GameSetting.RevenueID = table.Revenue.ConvertAll(static row => row.ID);
        GameSetting.RevenueCoin = table.Revenue.ConvertAll(static row => row.Property2[0]);
        // HasAll lets comforts have no values, so only ID and unlock level are read.
        GameSetting.PatienceID = table.Patience.ConvertAll(static row => row.ID);
        GameSetting.PatienceUnlockLevel = table.Patience.ConvertAll(static row => row.LevelUnlock);
        return table;
    }

    /// <summary>Stations find their rows by place, and begin with the first values.</summary>
    private static bool HasAll(UpgradeData table, UpgradeData builtIn) =>
        table.Lists.Zip(builtIn.Lists).All(static lists => lists.First.Count >= lists.Second.Count)
        && table.Lists.Except([table.Patience]).All(static list => list.All(static row => row.Property1.Count > 0))
        && new[] { table.Doctor, table.Device, table.Revenue }.All(static list => list.All(static row => row.Property2.Count > 0));
}
