using System.Globalization;

namespace Lumaren.Server.Saves;

/// <summary>
/// What a save has in it: "5f0c.15 a2b7.2" holds all that was done until the 15th copy of one line and the second of another. Each
/// account goes on with a line of its own, the last one of its copies.
/// </summary>
internal sealed class History
{
    /// <summary>Nobody has had to do with so many copies. Whatever a stranger's push names besides does not stay.</summary>
    private const int MostLines = 200;

    private const int LongestLine = 40;

    /// <summary>With it begin the lines of games whose hospital has taken the place of another one.</summary>
    private const string Mark = "other-";

    private readonly OrderedDictionary<string, long> _lines = [];

    private History(IEnumerable<(string Name, long)> lines)
    {
        // The own line is the last one, and always stays.
        foreach (var (line, number) in lines.Where(static line => line.Name.Length <= LongestLine).TakeLast(MostLines))
        {
            _lines[line] = number;
        }
    }

    public static History Read(string revision) => new(
        from part in revision.Split(' ')
        let dot = part.LastIndexOf('.')
        where dot > 0
        select (part[..dot], long.TryParse(part.AsSpan(dot + 1), NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : 0));

    /// <summary>Whether nothing is lost if this takes the place of the other.</summary>
    public bool Holds(History other) => other._lines.All(each => each.Value <= NumberOf(each.Key));

    /// <summary>Whether both have once been the same hospital.</summary>
    public bool Meets(History other) => _lines.Keys.Any(other._lines.ContainsKey);

    /// <summary>Whether this is another hospital, which is to take that one's place.</summary>
    public bool Replaces(History other) =>
        _lines.Any(line => line.Key.StartsWith(Mark, StringComparison.Ordinal) && line.Value > other.NumberOf(line.Key));

    /// <summary>What both have in them.</summary>
    public History With(History other) => new(
        [.. other._lines.Keys.Except(_lines.Keys).Concat(_lines.Keys).Select(line => (line, Math.Max(NumberOf(line), other.NumberOf(line))))]);

    /// <summary>Something new has been done.</summary>
    public History Next() => With(new(_lines.TakeLast(1).Select(static own => (own.Key, own.Value + 1))));

    public override string ToString() =>
        string.Join(' ', _lines.Select(static each => string.Create(CultureInfo.InvariantCulture, $"{each.Key}.{each.Value}")));

    private long NumberOf(string line) => _lines.GetValueOrDefault(line);
}
