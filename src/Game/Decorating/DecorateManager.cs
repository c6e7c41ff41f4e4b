namespace Lumaren.Game;

/// <summary>What decorations there are for the present hospital, which of them are bought, and buying them with stars.</summary>
public static class DecorateManager
{
    /// <summary>All of them, the bought ones first.</summary>
    public static List<ItemDecorCfg> lstItemDecor = [];

    /// <summary>The column of the list, two decorations each, where the next one to buy stands.</summary>
    public static int numItemDone;

    private static DataWorldmap Map => DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap);

    private static DataHospital Store => DataManager.Instance.GetDataHospital(GameSetting.IDHospital);

    /// <summary>Open and not bought yet, in the order in which they opened.</summary>
    public static IEnumerable<ItemDecorCfg> Open =>
        ConnectDB.dictDecorate.Values.Where(static row => row.LevelUnlock <= GameData.OnGetLevel() && !IsBought(row.ID));

    public static bool IsBought(int id) => DataManager.Instance.GetItemDecorUnlock(GameSetting.IDHospital, id);

    /// <summary>Whether the player's stars pay for it.</summary>
    public static bool IsAffordable(ItemDecorCfg row) => row.Star <= Map.TotalCard;

    /// <summary>Brings the list up to date.</summary>
    public static void SortListDecor()
    {
        CarryOver();
        numItemDone = 0;
        var position = 0;
        foreach (var row in ConnectDB.dictDecorate.Values)
        {
            position++;
            row.isDone = IsBought(row.ID) ? 1 : 0;
            if (row.isDone == 0 && numItemDone == 0)
            {
                var isLocked = row.LevelUnlock > GameData.OnGetLevel();
                numItemDone = position / 2 - (isLocked || position % 2 == 0 ? 1 : 0);
            }
        }
        lstItemDecor = [.. ConnectDB.dictDecorate.Values.OrderByDescending(static row => row.isDone)];
    }

    /// <summary>Pays for a decoration and makes it the player's, in one step that is stored whole.</summary>
    /// <returns>Whether it was bought just now.</returns>
    public static bool Buy(ItemDecorCfg row)
    {
        if (IsBought(row.ID) || !IsAffordable(row))
        {
            return false;
        }
        Map.TotalCard -= row.Star;
        Store.dataDecorate.SetData(Store.dataDecorate.GetDecorateData(row.ID) with { Unlock = 1 });
        Store.TotalStars++;
        Deeds.DecorationBought();
        Log.Info($"The player has decoration {row.ID}.");
        return true;
    }

    /// <summary>Who has heard of a decoration is not told of it again.</summary>
    public static void MarkShown(int id) =>
        DataSyncUtils.ByItself(() => Store.dataDecorate.SetData(Store.dataDecorate.GetDecorateData(id) with { ShowOption = 1 }));

    /// <summary>Earlier progress counted all hospitals' decorations in one row.</summary>
    private static void CarryOver()
    {
        var (first, last, shift) = GameSetting.IDHospital switch
        {
            1 => (1, 30, 0),
            2 => (31, 62, 30),
            3 => (63, 94, 62),
            4 => (95, 226, 94),
            _ => (1, 0, 0),
        };
        for (var id = first; id <= last; id++)
        {
            if (DataManager.Instance.GetItemDeocoUnlock(GameSetting.IDWorldMap, id) && !IsBought(id - shift))
            {
                Store.dataDecorate.SetData(Store.dataDecorate.GetDecorateData(id - shift) with { Unlock = 1 });
            }
        }
    }
}
