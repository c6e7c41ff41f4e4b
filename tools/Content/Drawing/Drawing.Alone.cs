/*
 * Builds a small document for one element, so that it can be drawn without the rest of its
 * drawing. Alone copies the element, replaces its transform, wraps it in shells that keep
 * inherited attributes, and adds the styles and what Definitions collects. References finds the
 * links that Definitions follows; Index checks the same links when the drawing is read, so every
 * id looked up here is known. The drawing itself stays unchanged, as the new document gets copies.
 */
using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Lumaren.Content;

// One element taken out of its drawing.
public sealed partial class Drawing
{
    /// <summary>
    /// Repeated on a shell, these would move, hide, fade or clip the lone element, or give an id
    /// twice.
    /// </summary>
    private static readonly HashSet<string> s_notInherited =
        ["id", "transform", "display", "opacity", "clip-path", "mask", "filter", "viewBox", "width", "height", "x", "y"];

    [GeneratedRegex(@"url\(\s*['""]?#([^)'""]+)['""]?\s*\)")]
    private static partial Regex UrlReference();

    private static IEnumerable<(string Id, XObject At)> References(XElement element)
    {
        foreach (var attribute in element.Attributes())
        {
            // The local name matches xlink:href as well as href; links that lead out of the file
            // are passed over.
            if (attribute.Name.LocalName == "href" && attribute.Value.StartsWith('#'))
            {
                yield return (attribute.Value[1..], attribute);
            }
            foreach (Match match in UrlReference().Matches(attribute.Value))
            {
                yield return (match.Groups[1].Value, attribute);
            }
        }
        if (element.Name.LocalName == "style")
        {
            foreach (Match match in UrlReference().Matches(element.Value))
            {
                yield return (match.Groups[1].Value, element);
            }
        }
    }

    /// <summary>
    /// A document with nothing but this element, at the origin, and what it refers to: small, and so quickly drawn.
    /// </summary>
    private XElement Alone(XElement element, bool keepTurn)
    {
        var drawn = element == Root ? Shell(Root, Root.Nodes()) : new XElement(element);
        if (drawn.Name.LocalName == "use")
        {
            drawn.SetAttributeValue("x", null);
            drawn.SetAttributeValue("y", null);
        }
        var turn = keepTurn ? Transform.Of(element, File) : Matrix3x2.Identity;
        FormattableString matrix = $"matrix({turn.M11} {turn.M12} {turn.M21} {turn.M22} 0 0)";
        drawn.SetAttributeValue("transform", matrix.ToString(CultureInfo.InvariantCulture));
        // Ancestors come from the inside out, so the nearest one becomes the innermost shell and
        // the root the outermost.
        foreach (var outer in element.Ancestors().Where(static outer => outer.Name.LocalName != "defs"))
        {
            drawn = Shell(outer, drawn);
        }
        // The copy of the root already holds its styles.
        var styles = element == Root ? [] : Root.Descendants(Root.Name.Namespace + "style").ToList();
        return new XElement(Root.Name, styles, new XElement(Root.Name.Namespace + "defs", Definitions(element, styles)), drawn);
    }

    /// <summary>What an element inherits from one around it.</summary>
    private XElement Shell(XElement outer, object inner)
    {
        var inherited = outer.Attributes()
            .Where(static item => !item.IsNamespaceDeclaration && !s_notInherited.Contains(item.Name.LocalName));
        return new XElement(Root.Name.Namespace + "g", inherited, inner);
    }

    /// <summary>Everything that an element refers to, also by way of others, except what lies in itself.</summary>
    private HashSet<XElement> Definitions(XElement element, IEnumerable<XElement> styles)
    {
        var used = new HashSet<XElement>();
        var open = new Stack<XElement>([element, .. styles]);
        while (open.TryPop(out var next))
        {
            foreach (var (id, _) in next.DescendantsAndSelf().SelectMany(References))
            {
                // Add is false for an element met before, which ends circles of references.
                if (used.Add(_byId[id]))
                {
                    open.Push(_byId[id]);
                }
            }
        }
        // What lies in the element or in another used item is copied along with it; listing it
        // again would give its id twice.
        var outermost = used.Where(item => !item.Ancestors().Any(outer => outer == element || used.Contains(outer))).ToHashSet();
        // The element may be referred to as well, by itself or by a style, and is drawn anyway.
        outermost.Remove(element);
        return outermost;
    }
}
