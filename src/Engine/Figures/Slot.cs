namespace Lumaren.Engine;

/// <summary>A place for a part on a bone. Skins fill it, animations and the game may change what it shows.</summary>
internal sealed record Slot(string Name, int Bone);
