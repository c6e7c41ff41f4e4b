using Lumaren.Server.Teams;
using Line = Lumaren.Server.Teams.Line;

namespace Lumaren.Server.Village;

/// <summary>What villagers remember of their chat, so that nobody repeats himself or the others.</summary>
internal sealed class VillageMemory
{
    /// <summary>What somebody has said rests for so long.</summary>
    private static readonly TimeSpan s_rest = TimeSpan.FromDays(3);

    /// <summary>Whoever has wished good morning does so again on the next day.</summary>
    private static readonly TimeSpan s_turn = TimeSpan.FromHours(10);

    private readonly Dictionary<string, DateTimeOffset> _texts = [];
    private readonly Dictionary<(long Speaker, string Occasion), DateTimeOffset> _occasions = [];
    private readonly Dictionary<long, DateTimeOffset> _speakers = [];
    private readonly Dictionary<string, DateTimeOffset> _last = [];
    private readonly List<DateTimeOffset> _times = [];

    public void Hear(Line line)
    {
        if (line.Player > 0 || line.Kind is not (LineKind.Said or LineKind.Lives or LineKind.Coins))
        {
            return;
        }
        _speakers[line.Player] = line.Time;
        if (line.Kind == LineKind.Said)
        {
            _times.Add(line.Time);
        }
        if (line is { Kind: LineKind.Said, Sticker: 0 })
        {
            var occasion = VillageLines.OccasionOf(line.Text);
            _texts[VillageLines.TermOf(line.Text)] = _occasions[(line.Player, occasion)] = _last[occasion] = line.Time;
        }
    }

    /// <summary>How much has been said since then.</summary>
    public int LinesSince(DateTimeOffset when) => _times.Count(time => time > when);

    /// <summary>Nobody has said this for days.</summary>
    public bool HasRested(string text, DateTimeOffset when) => !(_texts.GetValueOrDefault(VillageLines.TermOf(text)) > when - s_rest);

    /// <summary>It is not his turn to say something like that.</summary>
    public bool HasHadTurn(long speaker, string occasion, DateTimeOffset when) => _occasions.GetValueOrDefault((speaker, occasion)) > when - s_turn;

    public bool HasSpokenSince(long speaker, DateTimeOffset when) => _speakers.GetValueOrDefault(speaker) > when;

    /// <summary>Somebody has said something for this occasion since then.</summary>
    public bool HasBeenSaidSince(string occasion, DateTimeOffset when) => _last.GetValueOrDefault(occasion) > when;
}
