namespace Lumaren.Game;

/// <summary>A decoration: whether it has been bought and whether it was announced.</summary>
public sealed record ModelDecorateData(int id, int Unlock, int ShowOption);
