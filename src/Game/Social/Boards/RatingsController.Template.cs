/*
 * Builds the page of the boards around one RatingsController: four buttons that choose a board, a
 * list of teams and a list of players. The controller activates one list at a time.
 */
namespace Lumaren.Game;

public sealed partial class RatingsController
{
    private readonly BoardChoice btnTopTeam;
    private readonly BoardChoice btnTopPlayers;
    private readonly BoardChoice btnWorld;
    private readonly BoardChoice btnCountry;
    private readonly TeamList<SocialItemTeam> _teams;
    private readonly SocialItemTeam itemMyTeamGlobal = new() { Active = false };
    private readonly MemberList _players = new(TeamColumn.Beside);
    private List<TeamData> _shown = [];

    private RatingsController()
    {
        btnTopTeam = new("Social/Top_teams", "ui/team", ClickButtonTopGlobalTeam);
        btnTopPlayers = new("Social/Top_players", "ui/star", CLickButtonTopGlobalPlayers);
        // _open is read at the tap, not here, so the choice between teams and players stays when
        // the region changes. The two buttons above return to the world instead.
        btnWorld = new("Social/World", "ui/globe", () => Open(_open.IsTeams, isCountry: false));
        btnCountry = new("Social/Country", "ui/home", () => Open(_open.IsTeams, isCountry: true));
        // A row takes its team from whatever _shown holds when the list asks for it. Index 0 gets
        // rank 1.
        _teams = new(static () => new SocialItemTeam(), (row, place) => row.ShowInfoTeam(place + 1, _shown[place]), at: TeamColumn.Beside);
        _teams.AddOwn(itemMyTeamGlobal);
    }

    public static Box Page()
    {
        var page = new RatingsController();
        return new Box("Ratings")
        {
            page,
            new TeamColumn(TeamColumn.OnPage)
            {
                new Halo(180, at: (0, 276)),
                new Icon("ui/trophy", 160, at: (0, 276)),
                new Box("What", (376, 222), at: (0, 60)) { new Column(14), page.btnTopTeam, page.btnTopPlayers },
                new Box("Where", (376, 222), at: (0, -230)) { new Column(14), page.btnWorld, page.btnCountry },
            },
            page._teams,
            page._players,
        };
    }
}
