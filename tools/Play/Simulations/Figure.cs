using System.Globalization;

namespace Lumaren.Play.Simulations;

/// <summary>Something that a simulation has measured, and between which limits it should lie.</summary>
/// <param name="Name">The head of its column.</param>
/// <param name="Value">What was measured.</param>
/// <param name="Unit">What is written behind it.</param>
/// <param name="Least">The lower limit, if there is one.</param>
/// <param name="Most">The upper limit, if there is one.</param>
/// <param name="Tries">
/// A share of so many tries that chance has decided: it is missed only where chance cannot explain it. Nothing explains a single
/// exception from 0 or 100 %.
/// </param>
internal sealed record Figure(string Name, double Value, string Unit = "", double? Least = null, double? Most = null, int? Tries = null)
{
    /// <summary>In so many standard deviations lie all results but three of a thousand.</summary>
    private const int Deviations = 3;

    /// <summary>The value is the middle one of these. It is missed where more than half of them are, and chance cannot explain that.</summary>
    public double[]? MiddleOf { get; init; }

    // Asked this way round, something that could not be measured is missed too; where nobody tried, there was nothing to measure.
    public bool IsMissed => MiddleOf is { } all
        ? new Figure(Name, 100.0 * all.Count(one => one < Least || one > Most) / all.Length, Most: 50, Tries: all.Length).IsMissed
        : Tries != 0 && !(Value >= (Least - Chance(Least) ?? double.NegativeInfinity) && Value <= (Most + Chance(Most) ?? double.PositiveInfinity));

    /// <summary>It lies outside its limits, perhaps by chance: more tries would tell.</summary>
    public bool IsDoubtful => Tries is not null && (Value < Least || Value > Most);

    /// <summary>"83% (75-95)", with the limits that there are.</summary>
    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Value:0.#}{Unit}") + (Least, Most) switch
    {
        (null, null) => "",
        ({ } least, null) => string.Create(CultureInfo.InvariantCulture, $" ({least}+)"),
        (null, { } most) => string.Create(CultureInfo.InvariantCulture, $" (to {most})"),
        ({ } least, { } most) => string.Create(CultureInfo.InvariantCulture, $" ({least}-{most})"),
    };

    /// <summary>How far chance carries a share that lies at its limit. Few tries take large steps, and half of one proves nothing.</summary>
    private double Chance(double? limit) =>
        (Tries, limit) is ({ } tries, { } share) ? Deviations * Math.Sqrt(share * (100 - share) / tries) + 50.0 / tries : 0;
}
