namespace Lumaren.Game;

/// <summary>
/// The three quests of the day. Each has its own list, from what happens by the way to an evening's aim, and is drawn when the
/// player comes to the season.
/// </summary>
public static class SeasonQuests
{
    public const int Slots = 3;

    private const int Upgrade = 1;
    private const int WinLevels = 9;
    private const int NobodyLeaves = 12;

    private static DataSSPTask Store => DataManager.GetDataModel().sspTask;

    /// <summary>Medals wait for a quest that is done. On the last step they lead nowhere.</summary>
    public static bool CanClaim => !SeasonPassManager.IsCompleted()
        && Enumerable.Range(1, Slots).Any(static slot => Store.GetSSPTaskData(slot) is { ClaimState: 0 } task && task.Score >= Current(slot)?.Goal);

    /// <summary>The player has come to the season: from now on, what he does counts.</summary>
    public static void Begin()
    {
        DataManager.Instance.CheckResetNewDay();
        for (var slot = 1; slot <= Slots; slot++)
        {
            Get(slot);
        }
    }

    /// <summary>
    /// The quest of a slot, drawn now if there is none. Whoever has the gold pass gets the next one as soon as he has taken the medals.
    /// </summary>
    /// <returns>Nothing if none can be done.</returns>
    public static SSPQuestData? Get(int slot) =>
        Current(slot) is { } quest && !(SeasonPassManager.HasGoldPass && Store.GetSSPTaskData(slot).ClaimState != 0) ? quest : Draw(slot);

    /// <summary>Draws another one, for an ad.</summary>
    public static void Refresh(int slot)
    {
        var task = Store.GetSSPTaskData(slot);
        task.RefreshCount++;
        Store.SaveSSPState(task);
        Draw(slot);
    }

    /// <summary>A new day for whoever keeps his quests: each can be swapped once more, and one that can't be done any more gives way.</summary>
    public static void BeginDay()
    {
        for (var slot = 1; slot <= Slots; slot++)
        {
            var task = Store.GetSSPTaskData(slot);
            task.RefreshCount = 0;
            Store.SaveSSPState(task);
            if (task.Score == 0 && Current(slot) is { } quest && !CanBeDone(slot, quest))
            {
                Draw(slot);
            }
        }
    }

    /// <summary>Pays the medals.</summary>
    public static void Claim(int slot, SSPQuestData quest)
    {
        Store.SetClaimState(slot, 1);
        GameUtils.SaveGameRewardType(REWARD_TYPE.POINT_SSP, quest.Point, "SSP", TYPE_ECONOMY.EARN, "SSPItem" + Words.Digits(quest.ID), raiseEvents: false);
    }

    /// <summary>Draws until another one can be done. Whatever was drawn comes again only after all others.</summary>
    /// <returns>Nothing if there is none.</returns>
    private static SSPQuestData? Draw(int slot) => DataSyncUtils.ByItself(() =>
    {
        var (rows, task) = (RowsOf(slot), Store.GetSSPTaskData(slot));
        var last = task.CurrentQuest;
        for (var tries = 2 * rows.Count; tries > 0; tries--)
        {
            if (rows.TrueForAll(row => task.ListQuest.Contains(row.ID)))
            {
                task.ListQuest.Clear();
            }
            var fresh = rows.FindAll(row => !task.ListQuest.Contains(row.ID));
            var drawn = fresh[Chance.Range(0, fresh.Count)];
            Store.AddListQuest(slot, drawn.ID);
            if (drawn.ID != last && CanBeDone(slot, drawn))
            {
                return drawn;
            }
        }
        task.CurrentQuest = -1;
        Store.SaveSSPState(task);
        return null;
    });

    /// <summary>Levels of this hospital that still can be won. Behind them come endless ones, which count as none.</summary>
    private static int LevelsLeft => GameSetting.TotalLevelHos(GameSetting.IDHospital) + 1 - GameData.OnGetLevel();

    /// <summary>Each deed counts for one slot only. Whoever has upgraded everything cannot go on with that, and in endless levels somebody nearly always leaves.</summary>
    private static bool CanBeDone(int slot, SSPQuestData quest) =>
        Enumerable.Range(1, Slots).All(other => other == slot || Store.GetSSPTaskData(other).CurrentQuest != quest.ID)
        && quest.ID switch
        {
            Upgrade => !GameUtils.CheckFullUpgrade(),
            WinLevels => LevelsLeft >= quest.Goal,
            NobodyLeaves => LevelsLeft > 0,
            _ => true,
        };

    private static SSPQuestData? Current(int slot)
    {
        var current = Store.GetSSPTaskData(slot).CurrentQuest;
        return RowsOf(slot).Find(row => row.ID == current);
    }

    private static List<SSPQuestData> RowsOf(int slot)
    {
        var table = GameConfigManager.Instance.tableSSPQuest;
        return slot switch { 1 => table.Task1, 2 => table.Task2, _ => table.Task3 };
    }
}
