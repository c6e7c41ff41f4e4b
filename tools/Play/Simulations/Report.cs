namespace Lumaren.Play.Simulations;

/// <summary>Prints what a simulation finds, a row at a time, and decides how the tool ends.</summary>
internal sealed class Report
{
    private const int ShownFaults = 20;

    /// <summary>Room for a figure with its limits.</summary>
    private const int Narrowest = 17;

    private readonly HashSet<string> _faults = [];
    private string _names = "";
    private bool _isMissed;

    /// <summary>Prints figures side by side, below their names, and which of them lie outside their limits.</summary>
    /// <param name="figures">The same ones in all rows of a table.</param>
    /// <param name="note">What else there is to say.</param>
    public void Add(Figure[] figures, string note = "")
    {
        var names = string.Join('|', figures.Select(static figure => figure.Name));
        if (_names != names)
        {
            _names = names;
            Print(figures, static figure => figure.Name, "");
        }
        var missed = figures.Where(static figure => figure.IsMissed).Select(static figure => figure.Name).ToArray();
        _isMissed |= missed.Length > 0;
        Print(figures, static figure => figure.ToString(), missed.Length == 0 ? note : $"{note}  <- {string.Join(", ", missed)}");
    }

    /// <summary>Something that must never happen. It is told at the end, once.</summary>
    public void AddFault(string fault) => _faults.Add(fault);

    /// <summary>Tells what went wrong. 0 if nothing did and every figure lay within its limits, else 1.</summary>
    public int End()
    {
        _faults.Take(ShownFaults).ToList().ForEach(Console.Error.WriteLine);
        return _isMissed || _faults.Count > 0 ? 1 : 0;
    }

    private static void Print(Figure[] figures, Func<Figure, string> text, string note) =>
        Console.WriteLine(string.Concat(figures.Select(figure => text(figure).PadLeft(Math.Max(Narrowest, figure.Name.Length + 2)))) + "  " + note);
}
