namespace Lumaren.Game;

// Whoever was removed from the team hears it, also if that was while he played a level or did not play at all.
public sealed partial class SocialDataManager
{
    private static bool s_hasToTell;

    /// <summary>Nothing else wants the player's attention: he is on the map, or looks at the teams.</summary>
    private static bool CanTell => UIController.Instance.IsOnMap && !UIController.Instance.imgOverlay.Active
        && (UIController.Instance.IsNoActivePopup() ? IsMapFree : UIController.Instance.currentPopup?.Get<SocialManager>() is { Answers: true });

    /// <summary>All that is new has been shown, or the map waits at a hint that keeps nobody from anything.</summary>
    private static bool IsMapFree => MapButtonController.canShowHand || TutorialManage.Instance is { hasTutorial: true } && !TutorialManage.HoldsMap;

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
