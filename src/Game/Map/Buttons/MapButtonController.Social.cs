namespace Lumaren.Game;

// From the map to the player's team.
public sealed partial class MapButtonController
{
    private const int FirstLevel = 2;

    public RoundButton btnSocial = null!;

    /// <summary>Somebody in the team has written something.</summary>
    public Dot imgNoticeSocial = null!;

    /// <summary>Opens what has to do with teams, as soon as it is known whether the player is in one.</summary>
    /// <param name="action">Called when it has closed again, or the word on why it stays closed.</param>
    public void ClickButtonSocial(Action? action = null)
    {
        CheckShowSocialNoti(false);
        if (!Connection.IsThere)
        {
            TutorialManage.Instance?.StopOnTutorials();
            UIController.Instance.ShowWarning(WARNING_TYPE.NO_INTERNET, action);
            return;
        }
        var teams = SocialDataManager.Instance;
        if (teams.IsJoinTeam())
        {
            SocialDataManager.Remember(teams.teamData);
            EventManager.RaiseTeamDataEvent(teams.prevTeamData, teams.teamData);
            UIController.Instance.InitSocial(action);
            return;
        }
        this.AskForOwnTeam(
            () => UIController.Instance.InitSocial(action),
            () => UIController.Instance.ShowWarning(WARNING_TYPE.SERVER_ERROR, action));
    }

    public void CheckShowSocialNoti(bool active) => imgNoticeSocial.Active = active;

    /// <summary>Until teams open, it leads to the boards.</summary>
    private void CheckShowBtnSocial()
    {
        btnSocial.Active = GameConfigManager.Instance.tableGameConfig.OpenSocial != 0 && GameUtils.CheckUnlockFeature(FirstLevel);
        CheckShowNews();
    }

    /// <summary>Whoever looks at the chat has seen what is new there.</summary>
    private void CheckShowNews() => CheckShowSocialNoti(ChatController.instance is null && SocialDataManager.HasUnread);
}
