namespace Lumaren.Game;

/// <summary>
/// The season pass: a month of steps with gifts on each, and a second row of gifts for whoever has the gold pass. Here everybody
/// learns which season runs, and what of it is open.
/// </summary>
public static partial class SeasonPassManager
{
    /// <summary>The lesson that leads to each new season.</summary>
    public const string Lesson = "TutorialSSPIntro";

    /// <summary>Which season runs, and how long.</summary>
    public static readonly LiveEvent Event = new("SeasonPass", static () => Store, "IDSSP", "SSP_timeStart", "SSP_time")
    {
        IsOpen = static () => ShowSeasonPass && GameUtils.CheckUnlockFeature(GameSetting.LevelUnlock_SSP) && GameSetting.Open_SSP == 1 && HasTables,
        Changed = static () =>
        {
            // The way there is shown once each season; one may come back, if the clock was wrong.
            TutorialManage.SetTutorial(Lesson, Progress.ShowIntro);
            // The last season's medals and steps are no news any more.
            isAddScore = canAutoShow = false;
        },
    };

    /// <summary>The server has told of a season since the game began, or could not be reached.</summary>
    public static bool ShowSeasonPass;

    /// <summary>The pass may show itself again, since a step was reached.</summary>
    public static bool canAutoShow;

    /// <summary>The last level has brought points, which the map has not shown yet.</summary>
    public static bool isAddScore;

    /// <summary>The season that runs, 0 without one.</summary>
    public static int ID => Event.ID;

    public static SeasonPassData data => GameConfigManager.Instance.tableSeasonPass.datas.FirstOrDefault() ?? new SeasonPassData();

    /// <summary>The term of its name.</summary>
    public static string Name => "SeasonPass/EventSSP_" + Words.Digits(IDBundle);

    /// <summary>The steps of the season.</summary>
    public static List<SSPRewardData> Steps => (GameConfigManager.Instance.tableSSPReward ?? LoadTables().Steps).datas;

    /// <summary>The passes that are sold: the gold one, and the one that lifts the player some steps as well.</summary>
    public static List<StoreItemData> Passes => (GameConfigManager.Instance.tableSeasonpassIAP ?? LoadTables().Passes).SeasonPass;

    /// <summary>How far the player is.</summary>
    public static ModelSSPData Progress => DataManager.GetDataModel().seasonPass.GetSSPData(ID);

    /// <summary>The second row of gifts is open, until the season ends.</summary>
    public static bool HasGoldPass { get => Store.GetInt(GoldPass) == 1; set => Store.SetInt(GoldPass, value ? 1 : 0); }

    /// <summary>So many steps are still ahead.</summary>
    public static int StepsLeft => Math.Max(0, data.MaxRankGold - Progress.Level);

    /// <summary>So many medals lead to the last step.</summary>
    public static int PointsLeft => Math.Max(0, Steps.Skip(Progress.Level).Take(StepsLeft).Sum(static step => step.Point) - Progress.Score);

    private static DataIAP Store => DataManager.GetDataModel().iap;

    private static string GoldPass => ID + "GoldPass_purchased";

    /// <summary>A season whose tables have lost a step, or what it sells, stays closed.</summary>
    private static bool HasTables => data.MaxRankGold > 0 && Steps.Count > data.MaxRankGold && Passes.Count >= 2;

    public static bool CanShowButton() => Event.Runs;

    /// <summary>The player has not seen yet what this season is about.</summary>
    public static bool CanShowIntro() => Event.Runs && Progress.ShowIntro != 1;

    /// <summary>Whoever still looks at a season that is over can take gifts, but has no use for what it sells.</summary>
    public static bool CanSell => Event.SecondsLeft > 0;

    public static bool CanShowDailyTask() => Event.SecondsLeft < data.UnlockDailyQuest;

    /// <summary>Whoever has the gold pass sees his new step at once. Asking uses up the occasion.</summary>
    public static bool CanAutoShowPopup()
    {
        var isDue = Event.Runs && HasGoldPass && canAutoShow;
        canAutoShow &= !isDue;
        return isDue;
    }

    /// <summary>A gift waits on a step that the player has reached.</summary>
    public static bool CanClaimReward() =>
        Enumerable.Range(0, Progress.Level + 1).Any(static step => !Progress.ClaimStateFree.Contains(step) || HasGoldPass && !Progress.ClaimStateGold.Contains(step));

    /// <summary>Hands over what lies on a step. Mark and gift are kept together, so that no accident comes between them.</summary>
    /// <param name="step">The step, counted from 0.</param>
    /// <param name="rewards">What lies there.</param>
    /// <param name="isGold">In the second row.</param>
    public static void Claim(int step, List<GameRewardItem> rewards, bool isGold)
    {
        var (store, row) = (DataManager.GetDataModel().seasonPass, isGold ? "Gold" : "Free");
        SyncMemory.Give(() =>
        {
            if (isGold)
            {
                store.AddClaimStateGold(ID, step);
            }
            else
            {
                store.AddClaimStateFree(ID, step);
            }
            GameUtils.SaveListGameRewardItem(rewards, "Reward_SSP", TYPE_ECONOMY.EARN, "Reward_SSP_" + row.ToUpperInvariant(), raiseEvents: false);
        });
        foreach (var reward in rewards.Where(reward => reward.quantity > 0 || rewards.Count == 1))
        {
            Analytics.TrackSSP(
                ("Type", $"Claim{row}Reward"), ("id Reward", Words.Digits(reward.type)), ("TypeReward", ((REWARD_TYPE)reward.type).ToString()),
                ("NumberReward", Words.Digits(reward.quantity)), ("LevelSSP", Words.Digits(step + 1)));
        }
    }

    /// <summary>The player stands on the last step.</summary>
    public static bool IsCompleted() => Progress.Level >= Steps.Count - 1;

    /// <summary>A won level brings points, once the player knows the season. False when there were none.</summary>
    public static bool RewardLevel()
    {
        if (!Event.Runs || Progress.ShowIntro != 1)
        {
            return false;
        }
        DataManager.GetDataModel().seasonPass.AddScore(ID, Chance.Range(data.MinPoint, data.MaxPoint), true);
        isAddScore |= !IsCompleted();
        return true;
    }

    /// <summary>Each day brings new quests; whoever has the gold pass keeps his.</summary>
    public static void ResetData()
    {
        if (HasGoldPass)
        {
            SeasonQuests.BeginDay();
        }
        else
        {
            DataManager.GetDataModel().sspTask.Clear();
        }
    }
}
