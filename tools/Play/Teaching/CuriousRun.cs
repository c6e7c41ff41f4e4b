using Lumaren.Play.Simulations;

namespace Lumaren.Play.Teaching;

/// <summary>Somebody who knows everything tries out the stations first. He tells what went wrong in the level, in an empty text if nothing did.</summary>
/// <param name="Earned">What the hospital's levels before this one have paid.</param>
/// <param name="Seed">The same seed gives the same game.</param>
internal sealed record CuriousRun(int Hospital, int Level, IReadOnlyList<int> Earned, int Seed) : IJob<string>
{
    public IEnumerable<string> Do()
    {
        using var pupil = new Pupil(Hospital, Level, Earned, Seed, known: null);
        pupil.TryStations(new Random(Seed));
        return [pupil.Play() ?? ""];
    }
}
