/*
 * Feeds a TeamJudge with an evening that went well, then spoils one thing at a time and expects
 * exactly that one complaint. The judge compares two sources: the server's tables in the database,
 * and the story of what the players did and saw. The constructor fills both so that they agree,
 * with Ada and Ben in team 1 and one message from Ada. Each test adds to either side before it
 * calls Judge.
 */
using Lumaren.Play.Teams;
using Lumaren.Server.Storage;
using Lumaren.Server.Teams;

namespace Lumaren.Play.Tests.Teams;

public sealed class TeamJudgeTests : IDisposable
{
    private const int Ada = 1;
    private const int Ben = 2;
    private const int Eve = 3;

    private readonly Database _database = new(null);
    /// <summary>
    /// Two places, 0 and 1, at which players are heard.
    /// </summary>
    private readonly TeamStory _story = new(2, []);
    private readonly TeamTable _teams;
    private readonly TalkTable _talks;

    public TeamJudgeTests()
    {
        Journal.BeginIn(_database);
        (_teams, _talks) = (new(_database, TimeProvider.System), new(_database, TimeProvider.System));
        // The first team gets the number 1, which all later calls rely on.
        _teams.Add(new(0, "Owls", Ada));
        _teams.Enter(1, Ada);
        _teams.Enter(1, Ben);
        Say(Ada, "a1-1 Hello");
        _story.Hear(0, new(TeamNewsKind.Begun, TeamDeed.Say) { Word = "a1-1", Player = Ada });
        _story.Hear(0, new(TeamNewsKind.Done, TeamDeed.Say) { Word = "a1-1", Line = 1, Player = Ada, Heard = [1] });
    }

    public void Dispose() => _database.Dispose();

    [Fact]
    public void An_evening_on_which_all_went_well_has_no_faults()
    {
        See(0, Ada, "1: -1 of 1 \"a1-1 Hello\"");
        See(1, Ben, "1: -1 of 1 \"a1-1 Hello\"");
        Assert.Empty(Judge());
    }

    [Theory]
    [InlineData("doubled", "stands there 2 times")]
    [InlineData("stranger", "where he was not")]
    [InlineData("unknown", "the server knows nothing of it")]
    [InlineData("leaderless", "who is not in it")]
    [InlineData("letter", "was helped 1 times and got 0 letters")]
    [InlineData("missing", "reads at 0")]
    [InlineData("coins", "has 900 coins, not 1000")]
    public void Whatever_went_wrong_is_found(string what, string said)
    {
        // Each case disturbs only one side or one value. Assert.Single below also fails if a
        // disturbance causes a second complaint.
        switch (what)
        {
            case "doubled":
                // The same word is stored again, while the story tells of one deed only.
                Say(Ada, "a1-1 Hello");
                break;
            case "stranger":
                _story.Hear(1, new(TeamNewsKind.Begun) { Player = Eve, Heard = [1] });
                break;
            case "unknown":
                _story.Hear(1, new(TeamNewsKind.Done, TeamDeed.Say) { Word = "b1-1", Line = 7, Player = Ben });
                break;
            case "leaderless":
                _teams.Leave(1, Ada);
                break;
            case "letter":
                // Ben's help is recorded on the server, but no letter reaches Ada in return.
                _talks.Help(_talks.Add(new(0, 1, LineKind.Lives, Ada)), Ben, DateTimeOffset.UnixEpoch);
                break;
            case "missing":
                // Ada's last view has no lines, though the server holds one.
                See(0, Ada);
                break;
            case "coins":
                // Eve has no team to look at, so only her coins can be wrong.
                _story.Hear(0, new(TeamNewsKind.End) { Player = Eve, View = TeamView.None with { Coins = 900 } });
                break;
        }
        Assert.Contains(said, Assert.Single(Judge()));
    }

    private void Say(int player, string text) => _talks.Add(new(0, 1, LineKind.Said, player) { Text = text });

    /// <summary>
    /// Tells what a player sees at the end. The coins are the ones everybody starts with, so such a
    /// view never causes the complaint about coins.
    /// </summary>
    private void See(int place, int player, params string[] lines) => _story.Hear(place, new(TeamNewsKind.End)
    {
        Player = player,
        View = new(TeamView.Describe(1, "Owls", 1, "", asksLeader: false, 0), Ada, [Ada, Ben], lines) { Coins = TeamJudge.FirstCoins },
    });

    /// <summary>
    /// The intruder's number is none of the three players'.
    /// </summary>
    private IEnumerable<string> Judge() => new TeamJudge(_database, _story, intruder: 9).Judge();
}
