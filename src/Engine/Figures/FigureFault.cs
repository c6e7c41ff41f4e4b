namespace Lumaren.Engine;

/// <summary>Something in a figure's files that cannot be so.</summary>
/// <param name="Path">The names that lead to it from the outside: "animations", "nurse", "idle", "keys".</param>
/// <param name="Message">What is wrong, in one line.</param>
public sealed record FigureFault(IReadOnlyList<string> Path, string Message)
{
    public override string ToString() => $"{string.Join('/', Path)}: {Message}";
}
