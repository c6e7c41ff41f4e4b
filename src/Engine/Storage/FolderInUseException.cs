namespace Lumaren.Engine;

/// <summary>Another game keeps its progress in this folder.</summary>
public sealed class FolderInUseException(string folder) : Exception($"Another game keeps its progress in {folder}.");
