namespace Lumaren.Play.Events;

/// <summary>How a weekend on a shared board went.</summary>
/// <param name="Played">Levels and runs that counted.</param>
/// <param name="Mishaps">Questions and answers that were lost, late or doubled.</param>
/// <param name="Deaths">How often a game or the server was killed.</param>
/// <param name="Faults">What must never happen.</param>
internal sealed record SharedResult(int Played, int Mishaps, int Deaths, List<string> Faults);
