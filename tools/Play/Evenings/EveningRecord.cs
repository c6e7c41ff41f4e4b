namespace Lumaren.Play.Evenings;

/// <summary>An evening with the game.</summary>
/// <param name="Number">Counted from 1.</param>
/// <param name="Level">The level that he has come to.</param>
/// <param name="Minutes">Where his time went.</param>
/// <param name="Introductions">What introduced itself on each visit to the map.</param>
/// <param name="Moments">One after the other.</param>
/// <param name="Fault">What has held him up for ever, if anything did.</param>
internal sealed record EveningRecord(
    int Number, int Level, Dictionary<Pastime, double> Minutes, IReadOnlyList<string[]> Introductions, IReadOnlyList<Moment> Moments, string? Fault)
{
    public double Share(Pastime pastime) => 100 * Minutes.GetValueOrDefault(pastime) / Math.Max(0.01, Minutes.Values.Sum());
}
