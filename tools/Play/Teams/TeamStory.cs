using System.Collections.Concurrent;

namespace Lumaren.Play.Teams;

/// <summary>What the tool itself remembers of an evening, as the games have told it.</summary>
/// <param name="players">How many play.</param>
/// <param name="happened">What has happened on any evening.</param>
internal sealed class TeamStory(int players, ConcurrentDictionary<TeamDeed, bool> happened)
{
    private readonly List<TeamNews> _all = [];
    private readonly TeamDeed?[] _open = new TeamDeed?[players];
    private readonly TeamNewsKind[] _stages = new TeamNewsKind[players];
    private readonly TeamNews?[] _ends = new TeamNews?[players];

    /// <summary>What each game has shown at the end.</summary>
    public IReadOnlyList<TeamNews?> Ends => _ends;

    /// <summary>All that has happened, in no order that counts.</summary>
    public IReadOnlyList<TeamNews> Done => [.. _all.Where(static news => news.Kind == TeamNewsKind.Done)];

    public IReadOnlyList<TeamNews> All => _all;

    public int Count(TeamNewsKind kind, TeamDeed? deed = null) => _all.Count(news => news.Kind == kind && (deed is null || news.Deed == deed));

    /// <summary>The place of a line among all that were begun.</summary>
    public int PlaceOf(string word) => _all.FindIndex(news => news.Kind == TeamNewsKind.Begun && news.Word == word);

    /// <summary>What has not happened yet on any evening. Nobody need be turned away.</summary>
    public IReadOnlyList<TeamDeed> Missing => [.. Enum.GetValues<TeamDeed>().Where(deed => deed != TeamDeed.TurnAway && !happened.ContainsKey(deed))];

    /// <summary>Everybody has come so far.</summary>
    public bool AreAt(TeamNewsKind stage) => Locked(() => _stages.All(each => each >= stage));

    public void Hear(int player, TeamNews news) => Locked(() =>
    {
        _all.Add(news);
        if (news.Kind == TeamNewsKind.Done)
        {
            happened[news.Deed] = true;
        }
        _open[player] = news.Kind == TeamNewsKind.Begun ? news.Deed : null;
        _stages[player] = news.Kind >= TeamNewsKind.Arrived ? news.Kind : _stages[player];
        _ends[player] = news.Kind == TeamNewsKind.End ? news : null;
        return true;
    });

    /// <summary>A game was killed; what the player was doing may have happened or not.</summary>
    public void HearEnd(int player) => Locked(() =>
    {
        _stages[player] = _ends[player] is null ? default : TeamNewsKind.End;
        if (_open[player] is { } deed)
        {
            _all.Add(new(TeamNewsKind.CutOff, deed));
            _open[player] = null;
        }
        return true;
    });

    private T Locked<T>(Func<T> work)
    {
        lock (_all)
        {
            return work();
        }
    }
}
