using System.Text;
using System.Xml;
using System.Xml.Linq;

namespace Lumaren.Content;

/// <summary>A file of content/ as its author wrote it.</summary>
/// <param name="Path">From content/ on, with "/": "figures/people.svg".</param>
public sealed record SourceFile(string Path, byte[] Bytes)
{
    public string Text => Encoding.UTF8.GetString(Bytes).TrimStart('\uFEFF');

    public ContentException Error(string message, int line = 1, int column = 1) => new(Path, line, column, message);

    /// <summary>An error at the place where this element or attribute stands.</summary>
    public ContentException Error(string message, XObject at) =>
        at is IXmlLineInfo place && place.HasLineInfo() ? Error(message, place.LineNumber, place.LinePosition) : Error(message);
}
