/*
 * Runs the rating popup in two steps, a gift that is given once and then the question.
 * CanAutoShowPopup decides whether it is due, and OnStart picks the page from the saved thanked
 * flag. Claim stores the gift, sends the tiles flying and starts AskAfter, which waits for them
 * before ShowQuestion swaps the page. The flags live in DataCommon, so whoever has claimed before
 * meets the question directly.
 */
namespace Lumaren.Game;

/// <summary>Asks whether the player likes the game, and thanks for the answer before it is given.</summary>
public sealed partial class RateController : PopWindowsBase
{
    private const string IsThanked = "RewardRateFree";
    private const string IsRated = "rate";
    private const float UntilQuestion = 1;

    /// <summary>"OK" as soon as the question was asked at its level.</summary>
    public static string Time
    {
        get => Common.GetString("rate_time");
        set => Common.SetString("rate_time", value);
    }

    /// <summary>
    /// Once the gift has been claimed there is nothing to count up, so no counters are asked for.
    /// </summary>
    protected override TopbarState? Counters =>
        Common.GetInt(IsThanked) == 1 ? null : new(blockClick: true) { showCoin = true, showGem = true, awaitsRewards = true };

    protected override bool CoversMap => true;

    private static DataCommon Common => DataManager.GetDataModel().common;

    private static int Level => GameConfigManager.Instance.tableLevelUnlockFeature.Level_unlock_RateInMap;

    /// <summary>Once at its level, and again after enough levels were won, until the player has said yes.</summary>
    public static bool CanAutoShowPopup() => Common.GetInt(IsRated) != 1 && GameUtils.CheckUnlockFeature(Level)
        && (FirstShow() || GameSetting.streakWinRate >= GameConfigManager.Instance.tableGameConfig.StreakWinLevelRate && Begin());

    /// <summary>The first time, at exactly its level.</summary>
    public static bool FirstShow()
    {
        // The level must match exactly: with a target of 12, a player at 13 fails here and depends
        // on the winning streak in CanAutoShowPopup.
        if (GameData.OnGetLevel() != Level || Time.Length > 0)
        {
            return false;
        }
        // Written before the popup opens, so merely asking uses up the first showing.
        Time = "OK";
        return Begin();
    }

    protected override void OnStart()
    {
        Track("OpenPopup");
        // A player who was thanked earlier may tap outside at once. Others must claim first, and
        // ShowQuestion allows it afterwards.
        closeOutSide = Common.GetInt(IsThanked) == 1;
        ShowPage(isQuestion: closeOutSide);
    }

    /// <summary>Levels are counted anew from here.</summary>
    private static bool Begin()
    {
        // Both ways to the popup pass here, so the streak has to grow to its full length again
        // before the next showing.
        GameSetting.streakWinRate = 0;
        return true;
    }

    private static void Track(string state) => Analytics.CustomEventTracking("TrackingRate", ("State", state),
        ("Level", Words.Digits(GameData.OnGetLevel())), ("Hospital", Words.Digits(GameSetting.IDHospital)), ("WorldMap", Words.Digits(GameSetting.IDWorldMap)));

    private void Claim()
    {
        const string Why = "Reward_Rate";
        // Switched off first, so a second tap cannot give the gift twice.
        btnClaim.Active = false;
        var rewards = GameConfigManager.Instance.tableRewardRate.Rewards;
        // The flag and the gift are written in the same action; keep them together, or one could
        // be stored without the other.
        SyncMemory.Give(() =>
        {
            Common.SetInt(IsThanked, 1);
            GameUtils.SaveListGameRewardItem(rewards, Why, TYPE_ECONOMY.EARN, "Reward_Rate_Free", raiseEvents: false);
        });
        // Counts down as each tile arrives: three rewards go 3, 2, 1, 0. An empty table starts at
        // 0, so the question still follows.
        var flying = rewards.Count;
        foreach (var (reward, tile) in rewards.Zip(tiles.Children.OfType<Tile>()))
        {
            EffectController.Instance.CollectRewards((REWARD_TYPE)reward.type, tile.TakeDown(), () => flying--);
        }
        Run(AskAfter(() => flying <= 0));
    }

    /// <summary>Nobody is asked while his gifts are still being counted.</summary>
    private IEnumerator<Wait> AskAfter(Func<bool> isCounted)
    {
        yield return Wait.Until(isCounted);
        yield return Wait.Seconds(UntilQuestion);
        ShowQuestion();
    }

    /// <summary>The gift, or the question that follows it.</summary>
    private void ShowPage(bool isQuestion)
    {
        (objRewardRate.Active, objRate.Active) = (!isQuestion, isQuestion);
        txtTitle.Term = isQuestion ? "Rate/Title" : "Rate/Gift_title";
        nurse.Play(isQuestion ? "think" : "present");
    }

    private void ShowQuestion()
    {
        ShowPage(isQuestion: true);
        objRate.LocalScale = new(0.85f);
        // The page swells and settles in 0.35 seconds (0.15 + 0.1 + 0.1), and only then does a tap
        // outside close it.
        new Sequence(objRate)
            .Append(objRate.ScaleTo(1.01f, 0.15f).With(Ease.Linear))
            .Append(objRate.ScaleTo(0.995f, 0.1f).With(Ease.Linear))
            .Append(objRate.ScaleTo(1, 0.1f).With(Ease.Linear))
            .Call(() => closeOutSide = true);
    }

    private void SayYes()
    {
        Track("ClickBtnYes");
        // The player counts as rated only if the store page opened; otherwise the popup stays and
        // can be answered again.
        if (WebPages.Open("Store"))
        {
            Common.SetInt(IsRated, 1);
            OnHide(true);
        }
    }

    private void SayLater()
    {
        Track("ClickBtnLater");
        // Leaves the rated flag alone, so a later streak can bring the question back.
        if (SupportChat.ShowCustomRateMessage())
        {
            OnHide(true);
        }
    }
}
