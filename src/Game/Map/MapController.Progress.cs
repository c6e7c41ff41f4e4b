namespace Lumaren.Game;

// What the player's progress brings: a new hospital, and the gifts of some levels.
public sealed partial class MapController
{
    private const float UntilReveal = 0.5f;

    /// <summary>The last hospital of the table only announces what is still to come.</summary>
    private static List<HospitalItemData> Hospitals => GameConfigManager.Instance.tableHospitals[GameSetting.IDWorldMap];

    private static DataWorldmap Map => DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap);

    /// <summary>
    /// Whether to tell the player, who has played all that there is, that more will come. A hospital says so once; the first
    /// one never does.
    /// </summary>
    public static bool CanShowCoomingSoon()
    {
        DataSyncUtils.ByItself(static () => DataManager.Instance.GetDataHospital(1).OpenComingSoon = 1);
        var hospital = GameSetting.IDHospital;
        var store = DataManager.Instance.GetDataHospital(hospital);
        if (store.OpenComingSoon != 0 || hospital != Hospitals.Count - 1 || GameData.OnGetLevel() <= GameSetting.TotalLevelHos(hospital))
        {
            return false;
        }
        DataSyncUtils.ByItself(() => store.OpenComingSoon = 1);
        return true;
    }

    /// <summary>Once a run is enough.</summary>
    private static bool HasShownNewArt { get; set; }

    /// <summary>Newer art of the newest hospital is still to come, or was when this visit began: it may be here before the map looks.</summary>
    private bool lacksNewArt;

    /// <summary>Leads to a hospital that has been won but never entered, once it is there or can be fetched. The first three are entered at once.</summary>
    private bool ShowNewHospital(Action next)
    {
        const int FirstToDownload = 4;
        var newest = Map.HospitalUnlocked;
        var store = DataManager.Instance.GetDataHospital(newest);
        var isNew = newest >= FirstToDownload && (MapScene.IsThere(newest) || CanBeFetched(newest)) && store.HospitalGift == 1 && store.OpenMap == 0;
        // Newer art can keep the player out of a hospital that he knows.
        var isMissed = newest > GameSetting.IDHospital && lacksNewArt && !HasShownNewArt;
        if (!isNew && !isMissed)
        {
            return false;
        }
        HasShownNewArt |= isMissed;
        MapButtonController.Instance!.ClickBtnMap(next, newest);
        return true;
    }

    private static bool CanBeFetched(int hospital) =>
        Hospitals.ElementAtOrDefault(hospital - 1) is { ComingSoon: 0 } row && !DownloadBundleHospital.IsCurrent(row);

    /// <summary>
    /// Reveals the next hospital after the last level of the newest one; the visit ends with that. Hospital 2 is revealed on any
    /// visit from its level on, the others right after the last level before them.
    /// </summary>
    private bool ShowHospitalDone(Action next)
    {
        var (level, hospital) = (GameData.OnGetLevel(), Math.Min(Map.HospitalUnlocked, GameSetting.IDHospital));
        var afterLast = GameSetting.TotalLevelHos(hospital) + 1;
        if (hospital == 1 ? level < afterLast : level != afterLast)
        {
            return BringButtonsBack();
        }
        if (hospital == Hospitals.Count - 1)
        {
            // Whoever has seen where endless levels are is not led there again.
            if (TutorialManage.HasTutorial("Tutorial-PlayEndless"))
            {
                return false;
            }
            UIController.Instance.UICompleted(next);
            return true;
        }
        // A letter may have closed a hospital that was there before.
        if (Map.HospitalUnlocked > hospital && DataManager.Instance.GetDataHospital(hospital + 1).HospitalGift == 1)
        {
            return BringButtonsBack();
        }
        Run(DelayNewHos(hospital));
        return true;
    }

    private static bool BringButtonsBack()
    {
        EventDispatcher.instance.Dispatch(EventName.ShowNavi);
        return false;
    }

    private IEnumerator<Wait> DelayNewHos(int finished)
    {
        // Kept before anything else: without it the newest hospital would be the present one.
        GameSetting.ModeGameplay = PlayKind.Level;
        GameSetting.IDHospital = finished;
        SyncMemory.Give(() => Map.HospitalUnlocked = Math.Max(Map.HospitalUnlocked, finished + 1));
        var overlay = UIController.Instance.imgOverlay;
        overlay.Active = true;
        yield return Wait.Seconds(UntilReveal);
        EventDispatcher.instance.Dispatch(EventName.HideNavi);
        overlay.Active = false;
        UIController.Instance.InitUnlockNewHos(finished + 1, Hospitals[finished - 1].Rewards);
    }

    /// <summary>A speciality opens and needs its first doctor, or the player has earned a second one.</summary>
    private static bool CheckShowChooseDoctor(Action next)
    {
        const int FirstWithChoice = 3;
        var level = GameData.OnGetLevel();
        var rows = GameSetting._LoadInfoDoctor.OrderBy(static row => row.Key).Select(static row => row.Value).ToList();
        var due = rows.Sum(row => (level > row.Lv_UnlockBs ? 1 : 0) + (level >= row.LevelUnlockBs ? 1 : 0));
        var hired = Enumerable.Range(1, rows.Count).Sum(static speciality => GameData.GetDataDoctor(speciality).numDoctor);
        for (var speciality = 1; speciality <= rows.Count; speciality++)
        {
            var row = rows[speciality - 1];
            if (row.Lv_UnlockBs == level && speciality >= FirstWithChoice && GameData.GetDataDoctor(speciality).numDoctor == 0)
            {
                UIController.Instance.InitUIChooseDoctor(speciality, 0, next);
                return true;
            }
            if (level >= row.LevelUnlockBs && DataManager.Instance.GetDataHospital(GameSetting.IDHospital).Lv_UpDoctor < row.LevelUnlockBs && hired < due)
            {
                UIController.Instance.InitUIChooseDoctor(0, row.LevelUnlockBs, next);
                return true;
            }
        }
        return false;
    }

    /// <summary>A gift for reaching certain levels.</summary>
    private bool ShowLevelGift(Action next)
    {
        foreach (var gift in ConnectDB.dictSpecialGift.Values)
        {
            var key = "RewardLevel" + gift.Level;
            if (gift.Level == GameData.OnGetLevel() && !TutorialManage.HasTutorial(key))
            {
                Run(DelayBoxReward(gift, key, next));
                return true;
            }
        }
        return false;
    }

    private static IEnumerator<Wait> DelayBoxReward(SpecialGift gift, string key, Action next)
    {
        var overlay = UIController.Instance.imgOverlay;
        overlay.Active = true;
        yield return Wait.Seconds(UntilReveal);
        overlay.Active = false;
        TutorialManage.SetTutorial(key, 1);
        UIController.Instance.InitRewardBoxDecor(gift.ListID, gift.ListQuantiny, isRewardLevel: true, callBack: next);
    }
}
