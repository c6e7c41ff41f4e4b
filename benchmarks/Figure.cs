namespace Lumaren.Benchmarks;

/// <summary>One line of the result.</summary>
/// <param name="Name">What was measured.</param>
/// <param name="Value">What came out.</param>
/// <param name="Limit">More is a failure; without a limit the figure only informs.</param>
internal sealed record Figure(string Name, double Value, double? Limit = null)
{
    public bool IsMissed => Value > Limit || double.IsNaN(Value);
}
