/*
 * Rewards a figure finished in the drawing mini-game, booking everything when the screen is
 * created and not when the button is pressed. OnCreate marks the figure as drawn, sets the rewards
 * to zero on a replay and saves them. UpdateUI only displays the amounts held in GameSetting, and
 * Claim only plays their flight before the map loads. GameSetting.isCompleted decides in each of
 * these steps whether this is a replay.
 */
namespace Lumaren.Game;

/// <summary>A figure is drawn. The first time it pays, as soon as this screen is there.</summary>
public sealed class WinDrawControl : OneScreen<WinDrawControl>
{
    private const string Drawn = "DrawCompleted";
    private const string PayedFor = "Reward_DrawOneline";
    private const float UntilMap = 0.75f;

    private WonCard _card = null!;
    private bool _isClaimed;

    protected override TopbarState Counters => new(blockClick: true) { showCoin = true, showGem = true, awaitsRewards = true };

    [Template("Prefabs/MiniGameDraw/UIWinDraw")]
    internal static SceneObject Template()
    {
        var popup = new WinDrawControl { closeOutSide = false };
        popup._card = new WonCard(popup.OnClaim);
        return new PopupScreen(popup, popup._card);
    }

    [Sample("Prefabs/MiniGameDraw/UIWinDraw")]
    internal static void Sample(WinDrawControl popup) => popup._card.Show(120, 1);

    /// <summary>The player has finished this figure.</summary>
    public static bool IsDrawn(int figure) => DataManager.Instance.GetTutorial(Drawn + GameSetting.GetExactFormat(figure)) != 0;

    /// <summary>The way on is the button.</summary>
    public override void OnBackKey() { }

    protected override void OnCreate()
    {
        // If GivesWay returns true, nothing below runs: the figure is neither marked nor paid
        // here.
        if (GivesWay())
        {
            return;
        }
        base.OnCreate();
        AudioManager.Sound_Win_MiniGame();
        AudioManager.PlaySoundGemRiseUp();
        DataManager.Instance.SetTutorial(Drawn + GameSetting.GetExactFormat(GameSetting.IDGameDraw), 1);
        // This must come before SaveRewards, which reads the same two amounts.
        if (GameSetting.isCompleted)
        {
            GameSetting.rewardCoin = GameSetting.rewardGem = 0;
        }
        SaveRewards();
    }

    protected override void UpdateUI() => _card.Show(GameSetting.rewardCoin, GameSetting.rewardGem);

    private static void SaveRewards()
    {
        if (!GameSetting.isCompleted)
        {
            MiniGameProgress.Finish(GameSetting.IDLevelMiniGame);
            MiniGameIntro.End();
        }
        List<GameRewardItem> rewards =
        [
            GameRewardItem.CreateNew(REWARD_TYPE.COIN, GameSetting.rewardCoin),
            GameRewardItem.CreateNew(REWARD_TYPE.GEM, GameSetting.rewardGem),
        ];
        // With 120 coins and 0 gems only the coin entry stays. A replay leaves an empty list,
        // which is still passed on.
        rewards.RemoveAll(static reward => reward.quantity <= 0);
        GameUtils.SaveListGameRewardItem(rewards, PayedFor, TYPE_ECONOMY.EARN, PayedFor + PayedFor, false);
        AppAnalytics.TrackLevelEndMinigame(DataManager.GetDataModel().currency.TotalLevelMiniGamePullPin - 1, GameSetting.rewardCoin);
        Analytics.TrackLevelMiniComplete();
        Analytics.CustomEventTracking("WinMiniGame", ("LevelMinigame", MiniGameProgress.Number));
    }

    private void OnClaim()
    {
        // The first tap wins; a second would start another flight and load the map again.
        if (!_isClaimed)
        {
            _isClaimed = true;
            Run(Claim());
        }
    }

    private IEnumerator<Wait> Claim()
    {
        if (!GameSetting.isCompleted)
        {
            // Fly waits for landing coins but not for gems. With gems alone, the pause below is
            // all the time they get.
            yield return Wait.Until(Run(_card.Fly(GameSetting.rewardCoin, GameSetting.rewardGem)));
            yield return Wait.Seconds(UntilMap);
        }
        UIController.Instance.CreatLoadingScene(GameSetting.CurrentSceneMap);
        CallLater(nameof(OnHide), LoadingController.UntilHidden, () => OnHide(false));
    }
}
