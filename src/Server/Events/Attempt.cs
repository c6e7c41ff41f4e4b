namespace Lumaren.Server.Events;

/// <summary>A level or run that was played.</summary>
/// <param name="Seconds">How long it took.</param>
/// <param name="Points">What it has brought.</param>
/// <param name="IsWon">A lost one brings nothing.</param>
internal readonly record struct Attempt(int Seconds, int Points, bool IsWon);
