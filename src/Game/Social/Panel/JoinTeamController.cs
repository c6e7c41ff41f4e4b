/*
 * Offers teams to a player who has none, beside a column that explains why and opens the search by
 * name. Page builds the component together with its list, OnEnable asks the server, and Show takes
 * the rows from the reply or from a sample. The list reads its rows out of teamDatas, which Show
 * therefore sets before it passes on the count.
 */
namespace Lumaren.Game;

/// <summary>Shows teams that would let the player in, and leads to all others.</summary>
public sealed class JoinTeamController : Component
{
    private List<TeamData> teamDatas = [];
    private TeamList<SocialItemTeam> _list = null!;

    public static Box Page()
    {
        var page = new JoinTeamController();
        // Captures the page and not its present list, so rows drawn later see whatever Show has
        // stored since.
        page._list = new(static () => new SocialItemTeam(), (row, place) => row.ShowInfoTeam(place + 1, page.teamDatas[place]), at: TeamColumn.Beside);
        return new Box("JoinTeam")
        {
            page,
            new TeamColumn(TeamColumn.OnPage)
            {
                new Halo(270, at: (0, 206)),
                new SideFigure("hi", at: (0, 72)) { LocalScale = new(-150, 150) },
                new Caption("Social/Why_join", Lettering.Body, (380, 250), at: (0, -50)),
                new PushButton("Social/Search", ButtonColour.Blue, size: (340, 100), at: (0, 44), anchor: Anchor.Bottom)
                {
                    Name = "SearchTeam", Tapped = UIController.Instance.InitUIFindTeam,
                },
            },
            page._list,
        };
    }

    internal void Show(List<TeamData> teams)
    {
        teamDatas = teams;
        _list.Show(teams.Count, "Social/Join_empty");
    }

    protected override void OnEnable()
    {
        // Teams already held are kept when the page is enabled again. After an empty reply or an
        // error the count is still 0, so the next enabling asks once more.
        if (teamDatas.Count == 0)
        {
            this.AskAndWait<APIListResult<TeamData>>(new Question("team_offer_join"), reply => Show(reply.Rows), _ => _list.Show(0, "Social/Server_error"));
        }
    }
}
