using System.Text;
using System.Text.Unicode;
using System.Xml;
using System.Xml.Linq;

namespace Lumaren.Content;

/// <summary>A file of content/ as its author wrote it.</summary>
/// <param name="Path">From content/ on, with "/": "figures/people.svg".</param>
public sealed record SourceFile(string Path, byte[] Bytes)
{
    private string? _text;

    /// <summary>The folder in which the path begins.</summary>
    public string Root { get; init; } = "content";

    /// <summary>Throws unless the file is UTF-8, as older editors save other letters, which would be lost.</summary>
    public string Text => _text ??= Decode();

    public ContentException Error(string message, int line = 1, int column = 1) => new($"{Root}/{Path}", line, column, message);

    /// <summary>An error at the place where this element or attribute stands.</summary>
    public ContentException Error(string message, XObject at) =>
        at is IXmlLineInfo place && place.HasLineInfo() ? Error(message, place.LineNumber, place.LinePosition) : Error(message);

    /// <summary>An error at this character of the text.</summary>
    public ContentException ErrorAt(int index, string message)
    {
        var before = Text.AsSpan(0, Math.Max(0, index));
        return Error(message, before.Count('\n') + 1, before.Length - before.LastIndexOf('\n'));
    }

    /// <summary>An error where these words stand for the first time.</summary>
    public ContentException ErrorAt(string words, string message) =>
        ErrorAt(Text.IndexOf(words, StringComparison.Ordinal), message);

    private string Decode()
    {
        var line = 1;
        foreach (var letters in Bytes.AsSpan().Split((byte)'\n'))
        {
            if (!Utf8.IsValid(Bytes.AsSpan(letters)))
            {
                throw Error("has letters that are not UTF-8: save the file with that encoding", line);
            }
            line++;
        }
        return Encoding.UTF8.GetString(Bytes).TrimStart('\uFEFF');
    }
}
