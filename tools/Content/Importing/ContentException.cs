namespace Lumaren.Content;

/// <summary>Something in a file is wrong. It is told in one line that the build and editors understand.</summary>
public sealed class ContentException(string path, int line, int column, string message) : Exception(message)
{
    public override string ToString() => $"{path}({Math.Max(1, line)},{Math.Max(1, column)}): error: {Message}";
}
