namespace Lumaren.Game;

/// <summary>What can be said of a team in four lines: members, points, whom it lets in, and from which level on.</summary>
public sealed class TeamFacts : Box
{
    private const int Seats = 50;

    private readonly TextDot _members = new("Social/Members");
    private readonly TextDot txtArea = new("Social/Team_points");
    private readonly TextDot txtType = new("Social/Team_type");
    private readonly TextDot txtLevel = new("Social/Request_Level");

    public TeamFacts((float X, float Y) at) : base("Facts", (TextDot.Width, 4 * TextDot.Height), at)
    {
        Add(new Column());
        Add(_members);
        Add(txtArea);
        Add(txtType);
        Add(txtLevel);
    }

    public static string MembersOf(TeamData team) => $"{Words.Digits(team.member)}/{Words.Digits(Seats)}";

    public void Show(TeamData team)
    {
        _members.Value.Text = MembersOf(team);
        txtArea.Value.Text = Words.Number(team.score);
        txtType.Value.SetTextI18n(team.type == 0 ? "Social/Type1" : "Social/Type2");
        txtLevel.Value.Text = Words.Digits(team.require_star);
    }
}
