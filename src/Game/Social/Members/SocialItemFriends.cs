namespace Lumaren.Game;

/// <summary>A friend in a list: his place, face, name, team and stars. There are no lists of friends yet.</summary>
public class SocialItemFriends : Box
{
    private readonly PlaceMark _place = new((18, 0), Anchor.Left);
    private readonly FriendPortrait imgAvatar = new(84, (116, 0), Anchor.Left);
    private readonly Label txtName;
    private readonly Label txtTeamName;
    private readonly Label txtStar;
    private readonly Box _team;

    public SocialItemFriends() : base("Friend", (0, TeamList<SocialItemFriends>.Pitch), anchor: Anchor.AcrossTop)
    {
        Add(new Box("Paper", (-8, -10), anchor: Anchor.Fill) { new Frame("boards/row", (100, 84)) });
        Add(_place);
        Add(imgAvatar);
        Add(SocialItemTeam.Text(Lettering.Heading, (290, 70), 224, Anchor.Left, out txtName));
        _team = new Box("Team", (270, 70), at: (526, 0), anchor: Anchor.Left)
        {
            new Icon("ui/team", 54, anchor: Anchor.Left),
            SocialItemTeam.Text(Lettering.Body, (200, 70), 66, Anchor.Left, out txtTeamName),
        };
        Add(_team);
        Add(new Icon("ui/star", 50, at: (806, 0), anchor: Anchor.Left));
        Add(SocialItemTeam.Text(Lettering.Number, (110, 60), 862, Anchor.Left, out txtStar));
    }

    /// <summary>Who it is for the service with which he has signed in.</summary>
    public string _fbID { get; private set; } = "";

    /// <param name="friend">The player.</param>
    /// <param name="team">The name of his team, if he has one.</param>
    public virtual void SetData(MemberData friend, string team)
    {
        _fbID = friend.username;
        _place.Show(friend.rank);
        imgAvatar.Show(friend.id, friend.avatar_id, friend.avatar_frame, isLeader: false, friend.avatar_url);
        (txtName.Text, txtTeamName.Text, txtStar.Text) = (friend.name, team, Words.Number(friend.star));
        _team.Active = friend.team_id != 0;
    }
}
