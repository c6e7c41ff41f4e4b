/*
 * Settles a won run and leads on to the next one or out of the game. OnCreate takes the catch from
 * the run controller, switches the country, moves the rank and saves the rewards, all before a
 * button is tapped. UpdateUI shows that catch as tiles. Either button then goes through Leave to
 * Claim, which only plays the flight of the rewards and changes the scene.
 */
namespace Lumaren.Game;

/// <summary>The sledge has brought its patient home. Everything from the road is the player's, and the next run is harder.</summary>
public sealed partial class NextMinigameRun : OneScreen<NextMinigameRun>
{
    private const string PayedFor = "Reward_CpmpleteGameRun";
    private const float UntilNext = 1;

    /// <summary>
    /// Starts empty, so the tiles and the flight have a catch to read even without a run
    /// controller.
    /// </summary>
    private RunnerCatch _catch = new();
    private bool _isClaimed;

    protected override TopbarState Counters => TopbarState.ForRewards();

    /// <summary>The way on is one of the buttons.</summary>
    public override void OnBackKey() { }

    protected override void OnCreate()
    {
        // Returning here keeps the steps below from switching the country and paying out for a
        // popup that gives way.
        if (GivesWay())
        {
            return;
        }
        base.OnCreate();
        AudioManager.Sound_Win_MiniGame();
        AudioManager.PlaySoundGemRiseUp();
        // Alternates between 1 and 2; any value other than 2, such as 0, becomes 2.
        GameSetting.BackGroundMiniGameRunner = GameSetting.BackGroundMiniGameRunner == 2 ? 1 : 2;
        if (MiniGameRunController.Instance is { } game)
        {
            _catch = game.Catch;
            SaveReward(game.data.maxRank);
        }
    }

    protected override void UpdateUI() => LoadReward(_catch.Rewards, _catch.Points);

    private void SaveReward(int maxRank)
    {
        // Climbs by one and starts over after the top: with a maxRank of 3 the ranks go 0, 1, 2,
        // 3, 0.
        GameSetting.RankMinigameRun = GameSetting.RankMinigameRun < maxRank ? GameSetting.RankMinigameRun + 1 : 0;
        GameUtils.SaveListGameRewardItem(_catch.Rewards, PayedFor, TYPE_ECONOMY.EARN, PayedFor, false);
        Log.Info($"The runner has arrived and goes on with rank {GameSetting.RankMinigameRun}.");
    }

    private void OnClaim() => Leave(isCountinue: true);

    private void ClickQuit() => Leave(isCountinue: false);

    private void Leave(bool isCountinue)
    {
        // Never reset, so one popup runs Claim once, whichever button comes first.
        if (!_isClaimed)
        {
            _isClaimed = true;
            Run(Claim(isCountinue));
        }
    }

    private IEnumerator<Wait> Claim(bool isCountinue)
    {
        buttons.ShrinkAway();
        yield return Wait.Seconds(0.5f);
        // With no rewards this is 0 from the start and the wait below ends at once.
        var flying = _catch.Rewards.Count;
        foreach (var (reward, tile) in _catch.Rewards.Zip(_tiles))
        {
            EffectController.Instance.CollectRewards((REWARD_TYPE)reward.type, tile.TakeDown(), () => flying = 0);
        }
        // The first one that lands is enough.
        yield return Wait.Until(() => flying == 0);
        yield return Wait.Seconds(UntilNext);
        if (isCountinue)
        {
            MiniGameRunController.Instance!.RestartGame();
        }
        else
        {
            UIController.Instance.CreatLoadingScene(GameSetting.CurrentSceneMap, showTips: false);
            // The popup stays until the loading scene has had its time, and is hidden only then.
            yield return Wait.Seconds(LoadingController.UntilHidden);
        }
        OnHide(true);
    }
}
