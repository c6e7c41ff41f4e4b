using System.Globalization;

namespace Lumaren.Play.Simulations;

/// <summary>Something that a simulation has measured, and between which limits it should lie.</summary>
internal sealed record Figure(string Name, double Value, string Unit = "", double? Least = null, double? Most = null)
{
    // Asked this way round, something that could not be measured is missed too.
    public bool IsMissed => !(Value >= (Least ?? double.NegativeInfinity) && Value <= (Most ?? double.PositiveInfinity));

    /// <summary>"83% (75-95)", with the limits that there are.</summary>
    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Value:0.#}{Unit}") + (Least, Most) switch
    {
        (null, null) => "",
        ({ } least, null) => string.Create(CultureInfo.InvariantCulture, $" ({least}+)"),
        (null, { } most) => string.Create(CultureInfo.InvariantCulture, $" (to {most})"),
        ({ } least, { } most) => string.Create(CultureInfo.InvariantCulture, $" ({least}-{most})"),
    };
}
