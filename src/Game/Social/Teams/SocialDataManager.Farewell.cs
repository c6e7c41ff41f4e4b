namespace Lumaren.Game;

// Whoever was removed from the team hears it, also if that was while he played a level or did not play at all.
public sealed partial class SocialDataManager
{
    private static bool s_hasToTell;

    /// <summary>Nothing else wants the player's attention: he is on the map, or looks at the teams.</summary>
    private static bool CanTell => UIController.Instance.IsOnMap && !UIController.Instance.imgOverlay.Active
        && (UIController.Instance.IsNoActivePopup() ? MapButtonController.canShowHand : UIController.Instance.currentPopup?.Get<SocialManager>() is { Answers: true });

    protected override void OnFrame()
    {
        if (s_hasToTell && CanTell)
        {
            s_hasToTell = false;
            UIController.Instance.InitNoticeSocial("Social/No_longer_in", TypeNotice.KickedMember);
        }
    }

    /// <summary>The player is in no team any more.</summary>
    private static void NoteFarewell() =>
        s_hasToTell |= DataManager.Instance.m_DataSocial.TeamID != 0 && NoticeSocial.Instance is not { IsLeaving: true };
}
