namespace Lumaren.Play.Players;

/// <summary>A visit of the nurse to a station.</summary>
/// <param name="Purpose">What she is to do there.</param>
/// <param name="Item">The thing that she takes or brings; 0 if there is none.</param>
/// <param name="Machine">The machine that is tapped, where several stand at one station.</param>
internal sealed record Visit(int Station, Purpose Purpose, int Item = 0, int Machine = 1);

internal enum Purpose
{
    Take,
    Bring,
    Clean,
    Heat,
    ThrowAway,
}
