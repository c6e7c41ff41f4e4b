namespace Lumaren.Game;

/// <summary>Something that patients ask for.</summary>
/// <param name="Number">Its number in tables and on trays.</param>
/// <param name="Station">Hands it out, or is the machine that the patient visits; 0 for none.</param>
public sealed record Order(int Number, int Station)
{
    /// <summary>The station whose revenue it brings; 0 for none.</summary>
    public int Pays { get; init; } = Station;

    /// <summary>The last number of its kind, if there is one for each speciality.</summary>
    public int Last { get; init; } = Number;

    /// <summary>The station where it is made when none is left, or 0.</summary>
    public int MadeAt { get; init; }

    /// <summary>It is the result of a sample, and to be had only when the lab is done with it.</summary>
    public bool IsResult { get; init; }

    /// <summary>The patient goes there and comes back; otherwise the nurse brings it.</summary>
    public bool IsVisit { get; init; }

    /// <summary>Only in this hospital it is a visit; elsewhere the number means a thing.</summary>
    public int VisitOnlyIn { get; init; }

    /// <summary>What the sign above the patient shows instead of the thing.</summary>
    public string? Sign { get; init; }
}
