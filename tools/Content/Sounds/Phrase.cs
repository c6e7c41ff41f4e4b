namespace Lumaren.Content;

/// <summary>Lines that are played together.</summary>
/// <param name="Length">In beats.</param>
internal sealed record Phrase(IReadOnlyList<Note> Notes, double Length)
{
    private const double Exact = 0.001;

    /// <summary>Without bars every line goes its own way; with bars, short lines begin again until the longest ends.</summary>
    public static Phrase Read(ScoreNode node, InstrumentReader instruments, double bar)
    {
        var lines = node.Children.Select(line => Line.Read(line, instruments, bar)).ToList();
        if (lines.Count == 0)
        {
            throw node.Error("needs lines like [\"wood C5:0.1 G5\"]");
        }
        var length = lines.Max(static line => line.Length);
        if (bar == 0)
        {
            return new([.. lines.SelectMany(static line => line.Notes)], length);
        }
        foreach (var line in lines)
        {
            if (line.Length == 0 || Math.Abs(Math.IEEERemainder(length, line.Length)) > Exact)
            {
                throw line.Source.Error($"this line has {line.Length:0.###} beats, which does not fit into the {length:0.###} of its phrase");
            }
        }
        return new([.. lines.SelectMany(line => new Phrase(line.Notes, line.Length).Repeat(length))], length);
    }

    /// <summary>The notes again and again until this length is full.</summary>
    public IEnumerable<Note> Repeat(double length)
    {
        for (var start = 0.0; start < length - Exact; start += Length)
        {
            foreach (var note in Notes)
            {
                yield return note with { Start = start + note.Start };
            }
        }
    }
}
