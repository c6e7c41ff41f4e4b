namespace Lumaren.Content;

/// <summary>Lines that are played together.</summary>
/// <param name="Length">In beats.</param>
internal sealed record Phrase(IReadOnlyList<Note> Notes, double Length)
{
    private const double Exact = 0.001;

    /// <param name="node">The lines.</param>
    /// <param name="instruments">Who may play.</param>
    /// <param name="bar">Beats between two bar lines, 0 if there are none.</param>
    /// <param name="fills">Whether short lines begin again until the longest ends, as in tunes and loops.</param>
    public static Phrase Read(ScoreNode node, InstrumentReader instruments, double bar, bool fills)
    {
        var lines = node.Children.Select(line => Line.Read(line, instruments, bar)).ToList();
        if (lines.Count == 0)
        {
            throw node.Error("needs lines like [\"wood C5:0.1 G5\"]");
        }
        var length = lines.Max(static line => line.Length);
        if (!fills)
        {
            return new([.. lines.SelectMany(static line => line.Notes)], length);
        }
        foreach (var line in lines)
        {
            if (!Fits(line.Length, length))
            {
                throw line.Source.Error($"this line has {line.Length:0.###} beats, which do not fit into the {length:0.###} of the longest");
            }
        }
        return new([.. lines.SelectMany(line => new Phrase(line.Notes, line.Length).Repeat(length))], length);
    }

    /// <summary>Whether this can be repeated until the whole length is full.</summary>
    public static bool Fits(double part, double whole) => part > 0 && Math.Abs(Math.IEEERemainder(whole, part)) <= Exact;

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
