/*
 * Shows one of four boards, chosen by teams or players and by world or country. A tap leads to
 * Open, which shows what _boards has or lets Fetch ask the server; the reply goes to Take, which
 * stores and shows it, or to Refuse. Whatever appears goes through Show, which sets _open, the
 * buttons and both lists together. The player's own team has a row apart, switched on or off late
 * in the frame.
 */
namespace Lumaren.Game;

/// <summary>The boards: the best teams and the best players, of the world and of the player's country. Each is fetched once.</summary>
public sealed partial class RatingsController : Component
{
    /// <summary>
    /// A key is here only once its reply has arrived. Empty lists under a key mean a board without
    /// entries; a missing key means one still to be fetched.
    /// </summary>
    private readonly Dictionary<(bool IsTeams, bool IsCountry), (List<TeamData> Teams, List<MemberData> Players)> _boards = [];
    private (bool IsTeams, bool IsCountry) _open;

    /// <summary>Without a country there is only the world.</summary>
    private static bool HasCountry => DataLoginUtils.PlayerCountryCode.Length > 0;

    public void ClickButtonTopGlobalTeam() => Open(isTeams: true, isCountry: false);

    public void ClickButtonTopCountryTeam() => Open(isTeams: true, isCountry: true);

    public void CLickButtonTopGlobalPlayers() => Open(isTeams: false, isCountry: false);

    public void ClickButtonTopCountryPlayers() => Open(isTeams: false, isCountry: true);

    /// <summary>Shows the player's own team below the board of the world, while it isn't in sight there.</summary>
    public void CheckRankMyTeam() => this.Ask<APIGetRankTeamResult>(APIGetRankTeamResult.Question, reply =>
    {
        if (reply.IsSucessRequest())
        {
            ShowMyTeam(reply.datas);
        }
    });

    internal void ShowMyTeam(TeamData team) => itemMyTeamGlobal.ShowInfoTeam(team.rank, team);

    /// <summary>Examples for pictures of the boards.</summary>
    internal void FillWithSamples()
    {
        DataLoginUtils.SyncUserId = 13;
        (DataLoginUtils.PlayerCountryCode, DataLoginUtils.PlayerCountry) = ("CH", "Schweiz");
        foreach (var isCountry in (ReadOnlySpan<bool>)[false, true])
        {
            // With all four keys filled, Open has no reason to call Fetch.
            _boards[(true, isCountry)] = (TeamSamples.Teams, []);
            _boards[(false, isCountry)] = ([], TeamSamples.Players);
        }
    }

    protected override void OnEnable()
    {
        btnCountry.Active = HasCountry;
        btnCountry.Label.Text = DataLoginUtils.PlayerCountry;
        // Each enabling starts at the teams of the world, even if another board was open before.
        // Once stored, that board needs no new request.
        ClickButtonTopGlobalTeam();
    }

    /// <summary>
    /// Ranks count from 1 and rows from 0, so a team of rank 7 is looked for in row 6. A rank of 0
    /// keeps the row hidden.
    /// </summary>
    protected override void OnLateFrame() =>
        itemMyTeamGlobal.Active = _open is (IsTeams: true, IsCountry: false) && itemMyTeamGlobal.teamData.rank is > 0 and var rank && !_teams.IsInSight(rank - 1);

    /// <summary>The board of the world shows itself at once, that of a country when it has come.</summary>
    private void Open(bool isTeams, bool isCountry)
    {
        // A stored board is shown without a request. One of the world that is not stored is shown
        // empty and then fetched; for a country the earlier board stays until Take. A refusal
        // stores nothing, so opening the board later asks again.
        var board = (isTeams, isCountry);
        if (!isCountry || _boards.ContainsKey(board))
        {
            Show(board);
        }
        if (!_boards.ContainsKey(board))
        {
            Fetch(board);
        }
    }

    private void Fetch((bool IsTeams, bool IsCountry) board)
    {
        switch (board)
        {
            case (true, false):
                this.AskAndWait<APIListResult<TeamData>>(new Question("team_top_global", ("page", 0)), reply => Take(board, reply.Rows, []), _ => Refuse(board));
                break;
            case (true, true):
                this.AskAndWait<APIListResult<TeamData>>(
                    new Question("team_top_country", ("country", DataLoginUtils.PlayerCountry), ("page", 0)), reply => Take(board, reply.Rows, []), _ => Refuse(board));
                break;
            case (false, false):
                // This is the one reply sorted here, highest TotalPoint first; the other three
                // keep the order in which they came.
                this.AskAndWait<APIListResult<MemberData>>(
                    new Question("user_top_global") { Name = "APIPlayersTopGlobal" }, reply => Take(board, [], [.. reply.Rows.OrderByDescending(static player => player.TotalPoint)]),
                    _ => Refuse(board));
                break;
            default:
                this.AskAndWait<APIListResult<MemberData>>(
                    new Question("user_top_country", ("country", DataLoginUtils.PlayerCountry), ("page", 0)) { Name = "APIPlayersTopCountry" }, reply => Take(board, [], reply.Rows),
                    _ => Refuse(board));
                break;
        }
    }

    private void Take((bool IsTeams, bool IsCountry) board, List<TeamData> teams, List<MemberData> players)
    {
        // Must come before Show, which looks for the key to choose its word: with the key an empty
        // board says that it is empty, without it nothing is said yet.
        _boards[board] = (teams, players);
        Show(board);
    }

    /// <summary>The board of the world lies open already, and says why it stays empty. That of a country does not open.</summary>
    private void Refuse((bool IsTeams, bool IsCountry) board)
    {
        if (board == _open)
        {
            Show(board, "Social/Server_error");
        }
    }

    private void Show((bool IsTeams, bool IsCountry) board) => Show(board, _boards.ContainsKey(board) ? "Social/Rank_empty" : "");

    private void Show((bool IsTeams, bool IsCountry) board, string word)
    {
        _open = board;
        (btnTopTeam.IsOpen, btnTopPlayers.IsOpen) = (board.IsTeams, !board.IsTeams);
        (btnWorld.IsOpen, btnCountry.IsOpen) = (!board.IsCountry, board.IsCountry);
        // A board that is not stored yields two empty lists, which clears away the rows of the
        // earlier one.
        var (teams, players) = _boards.GetValueOrDefault(board, ([], []));
        _teams.Active = board.IsTeams;
        _players.Active = !board.IsTeams;
        // Must be set before the list is shown, since the rows index into it and the count has to
        // match.
        _shown = teams;
        _teams.Show(teams.Count, word);
        _players.Show(null, players, word);
    }
}
