/*
 * Turns an element's transform attribute into one matrix. Of cuts the text into steps, Read makes
 * a matrix of each, and Of multiplies them. Text that is no step, an unknown name or a wrong count
 * of numbers ends in an error at the attribute.
 */
using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Lumaren.Content;

/// <summary>Where an element stands and how it is turned there.</summary>
public static partial class Transform
{
    /// <summary>What takes the element's own points to its parent: its transform, and x and y if it is a use.</summary>
    public static Matrix3x2 Of(XElement element, SourceFile file)
    {
        var whole = element.Name.LocalName == "use" ? Matrix3x2.CreateTranslation(Number("x"), Number("y")) : Matrix3x2.Identity;
        if (element.Attribute("transform") is { } transform)
        {
            var steps = Step().Matches(transform.Value);
            // Whatever the pattern did not match is left over here; without this check it would be
            // skipped silently.
            if (Step().Replace(transform.Value, "").Trim(' ', ',', '\n', '\r', '\t').Length > 0)
            {
                throw file.Error($"\"{transform.Value}\" is no transform", transform);
            }
            // Matrix3x2 applies the left factor first, while SVG applies the last step first,
            // hence the reverse order. With "translate(10 0) scale(2)" the point (1, 0) becomes
            // (2, 0) and then (12, 0).
            foreach (var step in steps.Reverse())
            {
                whole *= Read(step) ?? throw file.Error($"\"{step.Value}\" is no transform", transform);
            }
        }
        return whole;

        float Number(string name) => float.Parse(element.Attribute(name)?.Value ?? "0", CultureInfo.InvariantCulture);
    }

    [GeneratedRegex(@"(\w+)\s*\(([-+.\deE\s,]*)\)")]
    private static partial Regex Step();

    /// <summary>
    /// Numbers need no space between them: "10-5" gives 10 and -5.
    /// </summary>
    [GeneratedRegex(@"[-+]?(\d+\.?\d*|\.\d+)([eE][-+]?\d+)?")]
    private static partial Regex NumberText();

    private static Matrix3x2? Read(Match step)
    {
        var numbers = NumberText().Matches(step.Groups[2].Value)
            .Select(static number => float.Parse(number.Value, CultureInfo.InvariantCulture)).ToArray();
        // Name and count are matched together, so "rotate(90 5)" gives null, as an unknown name
        // does.
        return (step.Groups[1].Value, numbers) switch
        {
            ("translate", [var x]) => Matrix3x2.CreateTranslation(x, 0),
            ("translate", [var x, var y]) => Matrix3x2.CreateTranslation(x, y),
            ("scale", [var size]) => Matrix3x2.CreateScale(size),
            ("scale", [var x, var y]) => Matrix3x2.CreateScale(x, y),
            ("rotate", [var angle]) => Matrix3x2.CreateRotation(float.DegreesToRadians(angle)),
            ("rotate", [var angle, var x, var y]) => Matrix3x2.CreateRotation(float.DegreesToRadians(angle), new Vector2(x, y)),
            ("skewX", [var angle]) => Matrix3x2.CreateSkew(float.DegreesToRadians(angle), 0),
            ("skewY", [var angle]) => Matrix3x2.CreateSkew(0, float.DegreesToRadians(angle)),
            ("matrix", [var a, var b, var c, var d, var e, var f]) => new Matrix3x2(a, b, c, d, e, f),
            _ => null,
        };
    }
}
