/*
 * Finds what went wrong on an evening by comparing three sources: the last view of each game, the
 * server's tables with its journal, and the story that the tool kept. Judge runs one check after
 * another, and each yields a sentence for every contradiction it meets, so an empty result means
 * that the sources agree on what is checked. The journal is read once, when the judge is made, so
 * the players must have finished by then. The database has to stay open until Judge returns.
 */
using Lumaren.Server.Storage;
using Lumaren.Server.Teams;

namespace Lumaren.Play.Teams;

/// <summary>Compares what the games show, what the server has stored and what the tool remembers.</summary>
internal sealed class TeamJudge(Database database, TeamStory story, long intruder)
{
    /// <summary>What everybody begins with.</summary>
    public const int FirstCoins = 1000;

    /// <summary>
    /// The journal keeps kinds as plain numbers, and the pattern in JudgeLines needs a constant.
    /// </summary>
    private const int Said = (int)LineKind.Said;
    private const int CoinsOfHelp = 100;
    private const int CoinsForLife = 10;

    private readonly IReadOnlyList<Entry> _journal = Journal.Read(database);
    private readonly TeamTable _teams = new(database, TimeProvider.System);
    private readonly TalkTable _talks = new(database, TimeProvider.System);

    /// <summary>
    /// The collection is filled before it is returned, so no check is left to run after the caller
    /// has closed the database.
    /// </summary>
    public IEnumerable<string> Judge() =>
        [.. story.Ends.OfType<TeamNews>().SelectMany(JudgeGame), .. JudgeTeams(), .. JudgeLines(), .. JudgeDeeds(), .. JudgeTalk(), .. JudgeListeners(), .. JudgeLetters()];

    private IEnumerable<string> JudgeGame(TeamNews end)
    {
        // Look leaves out knocks unless the player leads the team, since only a leader's game is
        // expected to show them. It sorts the members by number, so the view must list them in
        // that order too.
        var (shown, stored) = (end.View!, Look(end.Player));
        if (shown.Team != stored.Team || shown.Leader != stored.Leader || !shown.Members.SequenceEqual(stored.Members))
        {
            yield return $"player {end.Player} sees {Tell(shown)}, but it is {Tell(stored)}";
        }
        else if (!shown.Lines.SequenceEqual(stored.Lines))
        {
            // Counts the equal lines at the start, which gives the first place that differs. If 5
            // lines are shown and the same 5 and one more are stored, the place is 5 and the shown
            // text comes out empty.
            var place = shown.Lines.Zip(stored.Lines).TakeWhile(static pair => pair.First == pair.Second).Count();
            yield return $"player {end.Player} reads at {place} of {shown.Lines.Length} \"{shown.Lines.ElementAtOrDefault(place)}\", but of {stored.Lines.Length} it is \"{stored.Lines.ElementAtOrDefault(place)}\"";
        }
        var (coins, lives) = (Helps(LineKind.Coins), Helps(LineKind.Lives));
        // Only letters whose gift he has taken count, as the others have not changed his coins.
        // The comma after the 1 keeps types such as 12 from matching.
        var taken = _journal.Count(each => each.What == "letter" && each.Player == end.Player && end.View!.Letters.Contains(each.Number) && each.Text.Contains("\"type\":1,", StringComparison.Ordinal));
        // Giving coins costs 100 and giving lives earns 10. With 2 coin letters taken, coins given
        // once and lives 3 times, he is due 1000 + 100 * (2 - 1) + 10 * 3 = 1130.
        var due = FirstCoins + CoinsOfHelp * (taken - coins) + CoinsForLife * lives;
        if (shown.Coins != due)
        {
            yield return $"player {end.Player} has {shown.Coins} coins, not {due}: he has given coins {coins} times and lives {lives} times, and got coins {taken} times";
        }

        int Helps(LineKind kind) => _journal.Count(each => each.What == "help" && each.Player == end.Player && each.Kind == (int)kind);
    }

    private static string Tell(TeamView view) => view.Team.Length == 0 ? "no team" : $"{view.Team}, led by {view.Leader}, with {string.Join(' ', view.Members)}";

    /// <summary>The team of a player, as the server's file knows it.</summary>
    private TeamView Look(long player) => _teams.Of(player) is not { } team ? TeamView.None : new(
        TeamView.Describe(team.Id, team.Name, team.Logo, team.Description, team.AsksLeader, team.Level),
        team.Leader,
        [.. _teams.Members(team.Id).Select(static member => member.Player).Order()],
        [.. _talks.Newest(team.Id).Where(line => line.Kind != LineKind.Knock || team.Leader == player)
            .Select(static line => TeamView.Describe(line.Id, (int)line.Kind, line.Player, line.Text, line.Helpers))]);

    /// <summary>
    /// A team without any members is reported too, since All holds for an empty list.
    /// </summary>
    private IEnumerable<string> JudgeTeams() => _teams.All()
        .Where(team => _teams.Members(team.Id).All(member => member.Player != team.Leader))
        .Select(team => $"team {team.Id} is led by {team.Leader}, who is not in it");

    /// <summary>Each line once, and those of a player in the order in which he has said them.</summary>
    private IEnumerable<string> JudgeLines()
    {
        // The intruder's lines are left out because the story has no Begun news to compare them
        // with.
        foreach (var author in _journal.Where(each => each is { What: "line", Kind: Said } && each.Player != intruder).GroupBy(static each => each.Player))
        {
            var words = author.Select(static each => each.Word).ToList();
            foreach (var doubled in words.GroupBy(static word => word).Where(static same => same.Count() > 1))
            {
                yield return $"player {author.Key} has said \"{doubled.Key}\" once, and it stands there {doubled.Count()} times";
            }
            // PlaceOf gives the place of the Begun news. Words begun at 4 and 9 must stand in that
            // order; other players' news in between do not matter. A word that was never begun
            // gets -1 and sorts first.
            if (!words.SequenceEqual(words.OrderBy(word => story.PlaceOf(word))))
            {
                yield return $"the lines of player {author.Key} stand in another order: {string.Join(' ', words)}";
            }
        }
        // Looks through entries of every kind, not only lines, and reports just the first.
        if (_journal.FirstOrDefault(each => each.Text.Contains(Intruder.Forged, StringComparison.Ordinal) && each.Player != intruder) is { } forged)
        {
            yield return $"the intruder has written in the name of {forged.Player}";
        }
    }

    /// <summary>What a game has shown as done was stored.</summary>
    private IEnumerable<string> JudgeDeeds()
    {
        foreach (var done in story.Done)
        {
            // Works in one direction only: the server may know more than the games have shown, as
            // after a cut. Say and Help are matched by the line's number, while Found, Join and
            // Leave need only some entry of that player. Other deeds pass unchecked.
            var isStored = done.Deed switch
            {
                TeamDeed.Say => _journal.Any(each => each.What == "line" && each.Number == done.Line && each.Player == done.Player && each.Word == done.Word),
                TeamDeed.Help => _journal.Any(each => each.What == "help" && each.Number == done.Line && each.Player == done.Player),
                // Somebody may have let him in meanwhile, and left him the team.
                TeamDeed.Found => _journal.Any(each => each.What is "team" or "change" && each.Player == done.Player),
                TeamDeed.Join => _journal.Any(each => each.What == "came" && each.Player == done.Player),
                TeamDeed.Leave => _journal.Any(each => each.What == "left" && each.Player == done.Player),
                _ => true,
            };
            if (!isStored)
            {
                yield return $"player {done.Player} has seen that it is done, but the server knows nothing of it: {done.Deed} {done.Word}";
            }
        }
    }

    /// <summary>While the intruder floods the chat no line is cut, and everybody still gets his words in.</summary>
    private IEnumerable<string> JudgeTalk() => story.All.OfType<TeamNews>()
        .GroupBy(static news => news.Player)
        .SelectMany(static player => player.SkipWhile(static news => news.Kind != TeamNewsKind.HasPlayed))
        .Where(static news => news.Kind is TeamNewsKind.CutOff or TeamNewsKind.Refused)
        .Select(static news => $"player {news.Player} could not say \"{news.Word}\" while somebody flooded the chat");

    /// <summary>Whoever hears a line is in the team at that moment.</summary>
    private IEnumerable<string> JudgeListeners()
    {
        var lines = _journal.Where(static each => each.What == "line").ToDictionary(static each => each.Number);
        foreach (var news in story.All)
        {
            // Numbers that the journal does not have as lines are passed over.
            foreach (var line in news.Heard.Where(lines.ContainsKey).Select(number => lines[number]))
            {
                if (!WasIn(news.Player, line))
                {
                    yield return $"player {news.Player} has heard line {line.Number} of team {line.Team}, where he was not";
                }
            }
        }
    }

    /// <summary>A request is told again each time that somebody helps, also to those who have come later.</summary>
    private bool WasIn(long player, Entry line)
    {
        // His last coming or leaving before the line decides. If he came to the team at place 10
        // and left at 20, he may hear its line of place 15 but not that of 25. For requests,
        // coming to that team later is enough.
        var ways = _journal.Where(each => each.What is "came" or "left" && each.Player == player).ToList();
        return ways.LastOrDefault(each => each.Place < line.Place) is { What: "came" } last && last.Team == line.Team
            || line.Kind is (int)LineKind.Lives or (int)LineKind.Coins && ways.Exists(each => each.What == "came" && each.Team == line.Team && each.Place > line.Place);
    }

    /// <summary>Each help for a player has sent a letter.</summary>
    private IEnumerable<string> JudgeLetters()
    {
        var askers = _journal.Where(static each => each.What == "line").ToDictionary(static each => each.Number, static each => each.Player);
        // A help entry names the helper, so the one who was helped is found through the number of
        // the line he had asked with.
        var helps = _journal.Where(static each => each.What == "help").CountBy(help => askers[help.Number]).ToDictionary();
        var letters = _journal.Where(static each => each.What == "letter").CountBy(static letter => letter.Player).ToDictionary();
        // The union also catches a player who has only helps or only letters; the missing count is
        // 0.
        return helps.Keys.Union(letters.Keys).Where(player => helps.GetValueOrDefault(player) != letters.GetValueOrDefault(player))
            .Select(player => $"player {player} was helped {helps.GetValueOrDefault(player)} times and got {letters.GetValueOrDefault(player)} letters");
    }
}
