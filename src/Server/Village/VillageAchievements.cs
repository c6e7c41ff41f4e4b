using System.Text.Json.Nodes;

namespace Lumaren.Server.Village;

/// <summary>What villagers have achieved, as far as it follows from the levels that they have won.</summary>
internal sealed class VillageAchievements(ContentStore content, Wards wards)
{
    /// <summary>Counts all levels.</summary>
    private const int Levels = 19;

    /// <summary>Those that count the levels of a ward, the first ward first.</summary>
    private static readonly int[] s_wards = [13, 14, 15, 27];

    private readonly Lazy<Dictionary<int, Row>> _rows = new(() => content.Rows<Row>("Achievement"));

    /// <summary>As games keep them, by their numbers.</summary>
    public JsonObject Of(int wins)
    {
        var all = new JsonObject { [Words.Digits(Levels)] = Write(Levels, wins) };
        foreach (var (place, id) in s_wards.Index())
        {
            all[Words.Digits(id)] = Write(id, wards.WinsIn(place + 1, wins));
        }
        return all;
    }

    private JsonObject Write(int id, int score) => new()
    {
        ["id"] = id,
        ["sc"] = score,
        ["lv"] = _rows.Value.GetValueOrDefault(id)?.ListLevel.Count(goal => goal <= score) ?? 0,
    };

    private sealed class Row
    {
        public List<int> ListLevel { get; init; } = [];
    }
}
