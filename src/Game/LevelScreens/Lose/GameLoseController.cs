namespace Lumaren.Game;

/// <summary>
/// Comforts the player after a lost level, and makes it easy to try again.
/// </summary>
public sealed partial class GameLoseController : OneScreen<GameLoseController>, IBlocksBackKey
{
    /// <summary>Coins won with an ad before the level; they are the player's whatever happens.</summary>
    public int coinAdsUpgrade { get; private set; }

    private static DataModel Player => DataManager.GetDataModel();

    private static ConfigBoxRewardData data => GameConfigManager.Instance.tableConfigBoxReward.GameLose;

    /// <summary>Level skips that were bought and not used.</summary>
    private static int Skips => Player.iap.GetInt("RewardSkip");

    public void SetData(int fromAd)
    {
        coinAdsUpgrade = fromAd;
        UpdateUI();
    }

    public override void OnClickBtnOutside() { }

    protected override void OnEnable()
    {
        base.OnEnable();
        AudioManager.Instance.PlaySoundGameLose();
        ShowPack();
        Run(Present());
    }

    protected override void OnStart()
    {
        AppAnalytics.TrackGameLose();
        if (GameSetting.ModeGameplay == PlayKind.Survival)
        {
            Analytics.TrackEventMinigameTimeUp("lose", "Failed_Minigame");
        }
        AppAnalytics.TrackLevelEnd(GameData.OnGetLevel(), 0, 0);
    }
}
