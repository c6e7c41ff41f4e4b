namespace Lumaren.Content;

/// <summary>One note of one instrument.</summary>
/// <param name="Start">In beats from the beginning of its line, later in seconds from the beginning of the sound.</param>
/// <param name="Pitches">Semitones, middle C being 60; several if it glides.</param>
/// <param name="Strength">1 is as strong as it gets.</param>
/// <param name="Place">Its number in a chord, from the lowest on.</param>
internal sealed record Note(Instrument Instrument, double Start, double Length, IReadOnlyList<float> Pitches, float Strength, int Place = 0);
