namespace Lumaren.Game;

/// <summary>Invites the player to sign in by a name, and shows what the first time brings.</summary>
public sealed partial class LoginFBController : OneScreen<LoginFBController>
{
    private const string IsInvited = "FS_FB";

    protected override bool CoversMap => true;

    private static TableLevelUnlockFeature Levels => GameConfigManager.Instance.tableLevelUnlockFeature;

    /// <summary>What the first time brings.</summary>
    private static List<GameRewardItem> Reward
    {
        get
        {
            var row = GameConfigManager.Instance.tableRewardConfig.FaceBook[0];
            return [GameRewardItem.CreateNew(REWARD_TYPE.GEM, row.Gem), GameRewardItem.CreateNew(REWARD_TYPE.COIN, row.Coin)];
        }
    }

    private static DataCommon Common => DataManager.GetDataModel().common;

    public static bool CanShowButton() =>
        GameSetting.Open_Facebook != 0 && DataLoginUtils.SyncLoginType == 0 && GameUtils.CheckUnlockFeature(Levels.Level_unlock_Facebook);

    /// <summary>Once at its level, and then whenever enough levels have been won since.</summary>
    public static bool CanAutoShowPopup()
    {
        var isTime = APIServerManager.CountLevelShowFaceBook >= Levels.Num_Level_show_Fb;
        var isDue = GameSetting.Open_Facebook != 0
            && DataLoginUtils.SyncLoginType == 0
            && (isTime || Common.GetInt(IsInvited, 0) == 0 && GameData.OnGetLevel() == Levels.Level_unlock_Facebook);
        if (isDue)
        {
            Common.SetInt(IsInvited, 1);
            APIServerManager.CountLevelShowFaceBook = 0;
        }
        return isDue;
    }

    /// <summary>A level is won, and the next one is not open yet. Whoever plays on without a name is invited again some time.</summary>
    public static void CountLevel()
    {
        if (DataLoginUtils.SyncLoginType == 0 && GameData.OnGetLevel() > Levels.Level_unlock_Facebook)
        {
            APIServerManager.CountLevelShowFaceBook++;
        }
    }

    /// <summary>The player is in.</summary>
    public void AfterLogin()
    {
        OnHide(true);
        MapButtonController.Instance?.ShowFeatures();
    }

    /// <summary>Whoever signs in for the first time gets the reward once, also if he has closed the invitation since.</summary>
    public static void GiveReward()
    {
        const string Why = "Reward_LoginFaceBook";
        if (DataManager.Instance.m_DataSocial.RewardLoginFB != 1)
        {
            DataManager.Instance.m_DataSocial.RewardLoginFB = 1;
            GameUtils.SaveListGameRewardItem(Reward, Why, TYPE_ECONOMY.EARN, Why, false);
            UIController.Instance.ShowRewards(Reward);
        }
    }

    private static void OnClickBtnLogin()
    {
        if (Connection.IsThereOrWarn())
        {
            APIServerManager.Instance.LoginByFacebook();
        }
    }
}
