namespace Lumaren.Game;

/// <summary>A lesson of the ward.</summary>
public sealed class DataTutorialGamePlay : DataTutorial;
