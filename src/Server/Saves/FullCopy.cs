namespace Lumaren.Server.Saves;

/// <summary>An account's newest copy with all that it holds, by category and key.</summary>
internal sealed record FullCopy(Copy About, IReadOnlyDictionary<string, Dictionary<string, string>> Content);
