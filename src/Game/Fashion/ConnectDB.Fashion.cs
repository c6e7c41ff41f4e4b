/*
 * Keeps the wardrobe's tables in static dictionaries that start empty, so lookups find nothing
 * until a loader has run. GetTableFashion loads the four part tables and the gift table together
 * on demand; the clan, name and set tables each have a loader of their own that must be called
 * separately. Loading replaces a dictionary instead of refilling it, so a reference taken earlier
 * keeps the old rows.
 */
namespace Lumaren.Game;

// The tables of the wardrobe.
public static partial class ConnectDB
{
    public static Dictionary<int, TableFashion> dictFashionHair = [];
    public static Dictionary<int, TableFashion> dictFashionBody = [];
    public static Dictionary<int, TableFashion> dictFashionShoer = [];
    public static Dictionary<int, TableFashion> dictFashionAccessory = [];
    /// <summary>
    /// Keyed by gift number. FashionCollection reads it directly and does not trigger the load
    /// itself.
    /// </summary>
    public static Dictionary<int, TableRewardFashion> DataRewardFashion = [];
    public static Dictionary<int, TableFashionsIAP> loadSetFashion = [];
    public static Dictionary<int, TableClan> _LoadClan = [];
    public static Dictionary<int, TableFashionsName> _LoadName = [];

    public static void LoadDataFashion()
    {
        dictFashionHair = TableReader.Read<Dictionary<int, TableFashion>>("FashionHair");
        dictFashionBody = TableReader.Read<Dictionary<int, TableFashion>>("FashionBody");
        dictFashionShoer = TableReader.Read<Dictionary<int, TableFashion>>("FashionShoer");
        dictFashionAccessory = TableReader.Read<Dictionary<int, TableFashion>>("FashionAccessory");
        DataRewardFashion = TableReader.Read<Dictionary<int, TableRewardFashion>>("FashionReward");
    }

    /// <summary>The parts of one kind: 1 hair, 2 body, 3 shoes, 4 accessories. They are read when somebody first asks.</summary>
    public static Dictionary<int, TableFashion>? GetTableFashion(int type)
    {
        // Hair stands for all five tables, since they are read together; as long as it has no
        // rows, each call reads them again.
        if (dictFashionHair.Count == 0)
        {
            LoadDataFashion();
        }
        return type switch
        {
            1 => dictFashionHair,
            2 => dictFashionBody,
            3 => dictFashionShoer,
            4 => dictFashionAccessory,
            _ => null,
        };
    }

    /// <summary>
    /// ClanBonus gives null until this has run.
    /// </summary>
    public static void LoadInfoClan() => _LoadClan = TableReader.Read<Dictionary<int, TableClan>>("Fashion");

    public static void LoadFashionName() => _LoadName = TableReader.Read<Dictionary<int, TableFashionsName>>("FashionName");

    public static void LoadSetFashionIAP() => loadSetFashion = TableReader.Read<Dictionary<int, TableFashionsIAP>>("FashionsIAP");

    /// <summary>The bonus of a clan's outfit sets at a step; nothing for a clan or step without one.</summary>
    internal static float? ClanBonus(int clan, int step)
    {
        // Row 1 holds the bonuses of all four clans; the clan chooses the column, not the row.
        var row = _LoadClan.GetValueOrDefault(1);
        var bonuses = clan switch
        {
            1 => row?.Reward1,
            2 => row?.Reward2,
            3 => row?.Reward3,
            4 => row?.Reward4,
            _ => null,
        };
        // Steps count from 0 and must not be negative: with three bonuses, step 2 gives the last
        // and step 3 null.
        return bonuses is not null && step < bonuses.Count ? bonuses[step] : null;
    }
}
