using Lumaren.Play.Lives;

namespace Lumaren.Play.Events;

/// <summary>Runs of the rush that were really played.</summary>
/// <param name="Player">By whom.</param>
/// <param name="Ward">In which hospital.</param>
/// <param name="Level">How far he had come.</param>
/// <param name="Runs">How they went.</param>
internal sealed record PlayedRush(Contestant Player, int Ward, int Level, PlayedLevel[] Runs);
