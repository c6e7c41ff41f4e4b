namespace Lumaren.Game;

/// <summary>Asks once more before somebody leaves a team, is removed from it, or gets it.</summary>
public sealed partial class NoticeSocial : OneScreen<NoticeSocial>
{
    private Action _yes = static () => { };

    /// <summary>What a yes does.</summary>
    public TypeNotice Type { get; private set; }

    /// <summary>The player has said himself that he wants to go.</summary>
    public bool IsLeaving { get; private set; }

    /// <summary>Whom it is about.</summary>
    public int idMemClick { get; private set; }

    /// <param name="text">The term of what it says.</param>
    /// <param name="type">What a yes does.</param>
    /// <param name="idMemberClick">Whom it is about, if not the player.</param>
    /// <param name="name">What he is called.</param>
    public void SetUI(string text, TypeNotice type, int idMemberClick, string name = "")
    {
        txtContent.SetTextI18n(text);
        txtName.Text = name;
        (Type, idMemClick) = (type, idMemberClick);
        _yes = type switch
        {
            TypeNotice.LeaveTeam => LeaveTeam,
            TypeNotice.KickMember => KickTeam,
            TypeNotice.HandOver => HandOver,
            _ => () => OnHide(true),
        };
        enterYes?.Submitted = _ => _yes();
        // That the player is in no team any more is told once.
        closeOutSide = type != TypeNotice.KickedMember;
        if (type == TypeNotice.KickMember)
        {
            MakeRoomForName();
        }
        btnNo.Active = type is TypeNotice.LeaveTeam or TypeNotice.KickMember;
        (btnCancel.Label.Term, btnCancel.Colour) = btnNo.Active ? ("Common/Yes", ButtonColour.Coral) : ("Common/OK", ButtonColour.Green);
    }

    public override void Show()
    {
        base.Show();
        enterYes?.StartWriting();
    }

    public void LeaveTeam()
    {
        // The team may say farewell before the server answers.
        IsLeaving = true;
        this.AskAndWait<APIResultBase>(new Question("team_leave", ("team_id", TeamID), ("confirmed", 1)), _ => HasLeft());
    }

    private void HasLeft()
    {
        SocialDataManager.Remember(null);
        UIController.Instance.AskForOwnTeam(static () => InfoMyTeam.Instance?.OnHide(true));
        OnHide(true);
    }

    public void KickTeam() => this.AskAndWait<APIResultBase>(
        new Question("team_leave", ("team_id", TeamID), ("confirmed", 1), ("user_id", idMemClick)) { Name = "APITeamKick" }, _ => Tell(EventName.KickMember));

    /// <summary>A tap alone gives no team away: the player has to write a yes.</summary>
    public void HandOver()
    {
        var yes = I18nExtension.GetTextI18n("Social/Yes");
        if (enterYes!.Text != yes && enterYes.Text != yes.ToLowerInvariant())
        {
            UIController.Instance.ShowWarning(WARNING_TYPE.Try_Again1, enterYes.StartWriting);
            return;
        }
        this.AskAndWait<APIResultBase>(
            new Question("team_change_leader", ("team_id", TeamID), ("old_owner_id", DataLoginUtils.SyncUserId), ("new_owner_id", idMemClick)) { Name = "APIChangeLeaderTeam" },
            _ =>
            {
                Tell(EventName.HandOverMember);
                // The team tells only the others.
                SocialDataManager.Instance.LoadTeamDatas(null, raiseEvent: false);
            });
    }

    private static int TeamID => DataManager.Instance.m_DataSocial.TeamID;

    private void Tell(EventName what)
    {
        EventDispatcher.instance.Dispatch(what, idMemClick);
        OnHide(true);
    }
}
