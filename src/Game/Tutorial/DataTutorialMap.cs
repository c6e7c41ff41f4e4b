namespace Lumaren.Game;

/// <summary>A lesson of the map.</summary>
public sealed class DataTutorialMap : DataTutorial;
