namespace Lumaren.Game;

/// <summary>
/// Celebrates a won level. Everything that it brings is the player's already; this only shows it, so that closing the game loses
/// nothing.
/// </summary>
public sealed partial class GameWinController : OneScreen<GameWinController>, IBlocksBackKey
{
    private int _level;

    /// <summary>The run has lasted past the end of the rush.</summary>
    private bool _isLate;

    /// <summary>Coins for this level.</summary>
    public int AddCoin { get; private set; }

    /// <summary>Gems found in this level.</summary>
    public int AddGem { get; private set; }

    /// <summary>Coins on top, won with an ad before the level.</summary>
    public int coinAdsUpgrade { get; private set; }

    /// <summary>All coins of the level, for the reports.</summary>
    public int TotalCoinEarn { get; private set; }

    private static DataWorldmap Map => DataManager.Instance.GetDataWorldmap(GameSetting.IDWorldMap);

    private static bool IsNormalLevel => GameSetting.ModeGameplay == PlayKind.Level;

    /// <summary>The piggy bank is there, and this kind of level feeds it.</summary>
    private static bool IsFed => GameSetting.ModeGameplay is PlayKind.Level or PlayKind.Endless && PiggyBankManager.CanShowButtonGamewin();

    /// <summary>Shows what the level has paid.</summary>
    public void SetData(LevelReward reward)
    {
        (_level, AddCoin, AddGem, coinAdsUpgrade) = reward;
        TotalCoinEarn = AddCoin;
        if (IsNormalLevel)
        {
            txtLevel.SetTextI18n("Level", I18nExtension.Number(_level));
        }
        else if (GameSetting.ModeGameplay == PlayKind.Survival)
        {
            txtLevel.SetTextI18n("GameWin/HeldOut", I18nExtension.Text(GoalWords.Count(GameSetting.Reached)));
        }
        else if (GameSetting.ModeGameplay == PlayKind.Rush && !EventEmergencyRushManager.CanShowButton())
        {
            _isLate = true;
            txtLevel.Term = "EmergencyRush/Over";
        }
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // A lost level can still be passed.
        GameLoseController.Instance?.OnHide(false);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        AudioManager.Instance.PlaySoundGamewin();
        Run(DelayAnim());
    }

    protected override void OnStart()
    {
        AppAnalytics.TrackGameWin();
        Reminders.Service?.SendTag("User_Level", Words.Digits(GameData.OnGetLevel()));
        if (GameSetting.ModeGameplay == PlayKind.Survival)
        {
            Analytics.TrackEventMinigameTimeUp("GemEarn", GameSetting.GetExactFormat(AddGem));
            Analytics.TrackEventMinigameTimeUp("CoinEarn", GameSetting.GetExactFormat(AddCoin));
            Analytics.TrackEventMinigameTimeUp("win", "Completed_MinigameEndless");
        }
        if (GameSetting.Num_Levels == GameSetting.TotalLevelHos(GameSetting.IDHospital))
        {
            Analytics.TrackCompeteHos(GameSetting.IDHospital);
        }
    }
}
