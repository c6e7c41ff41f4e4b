namespace Lumaren.Game;

/// <summary>What the leader of a team can do with a member: look at him, hand the team over to him, or remove him.</summary>
public sealed class MemberManager : Box
{
    private static readonly (float, float) s_button = (196, 80);

    private MemberData _member = new();
    private TeamData? _team;

    /// <param name="at">Where it stands.</param>
    /// <param name="close">The leader has chosen to look at him, and needs the other buttons no more.</param>
    public MemberManager((float X, float Y) at, Action close) : base("Manager", (492, 84), at, Anchor.Right)
    {
        Add(new Row(8) { Align = Anchor.Right });
        Add(new RoundButton("ui/info")
        {
            Name = "ShowMember",
            Tapped = () =>
            {
                var (team, member) = (_team, _member);
                close();
                UIController.Instance.InitUIMemberAbout(team, member);
            },
        });
        Add(new PushButton("Social/Hand_over", ButtonColour.Blue, size: s_button) { Name = "HandOver", Tapped = () => UIController.Instance.InitHandOverPopup(_member) });
        Add(new PushButton("Social/Remove", ButtonColour.Coral, size: s_button)
        {
            Name = "RemoveMember",
            Tapped = () => UIController.Instance.InitNoticeSocial("Social/Remove_Content", TypeNotice.KickMember, _member),
        });
    }

    /// <param name="team">The team; without it there is nothing to choose.</param>
    public void Show(TeamData? team, MemberData member)
    {
        (_team, _member) = (team, member);
        Active = team is not null;
    }
}
