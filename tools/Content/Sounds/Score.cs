namespace Lumaren.Content;

/// <summary>A sound before it is heard.</summary>
/// <param name="Seconds">How long it lasts if it loops; otherwise it ends when the last note has died away.</param>
/// <param name="Level">How loud it is at its loudest, or on the whole if it is a tune that loops; in decibels.</param>
/// <param name="Room">How much of the room is heard, from 0 to 1.</param>
/// <param name="IsTune">Tunes are broad, from left to right, and played by people who are not quite exact.</param>
internal sealed record Score(ScoreNode Source, string Name, IReadOnlyList<Note> Notes, double Seconds, bool Loops, float Level, float Room, bool IsTune);
