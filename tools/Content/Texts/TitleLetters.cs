using System.Text;
using SkiaSharp;

namespace Lumaren.Content;

/// <summary>
/// The letters of a title as a sign painter sets them: on a gentle arch, each a little askew, none like its neighbour.
/// </summary>
internal static class TitleLetters
{
    private const float Size = 104;
    private const float Widest = 700;
    private const float Gap = 5;

    /// <summary>How far the line turns from one end to the other, in degrees for each art pixel.</summary>
    private const float Bend = 0.016f;

    /// <summary>Turn in degrees, way down and size of one letter after the other.</summary>
    private static readonly (float Turn, float Down, float Size)[] s_dance =
        [(-4, 1, 1.1f), (2.5f, -2, 1), (-2, 2, 1.03f), (3, 0, 0.98f), (-1.5f, -2, 1.04f)];

    private static readonly Lazy<SKFont[]> s_fonts = new(static () =>
        [Font("Baloo2_800ExtraBold"), Font("MPLUSRounded1c_800ExtraBold")]);

    /// <summary>The outline of all letters, its middle at the origin. Long titles are smaller.</summary>
    public static SKPath Set(string text)
    {
        var letters = text.EnumerateRunes().Select(Shape).ToList();
        var width = letters.Sum(static letter => letter.Width + Gap) - Gap;
        var arch = float.RadiansToDegrees(1) / Bend;
        var line = new SKPath();
        var x = -width / 2;
        for (var i = 0; i < letters.Count; i++)
        {
            var (shape, own) = letters[i];
            var (turn, down, size) = s_dance[i % s_dance.Length];
            var place = SKMatrix.CreateRotationDegrees((x + own / 2) * Bend, 0, arch)
                .PreConcat(SKMatrix.CreateTranslation(0, down))
                .PreConcat(SKMatrix.CreateRotationDegrees(turn, 0, -Size / 3))
                .PreConcat(SKMatrix.CreateScale(size, size))
                .PreConcat(SKMatrix.CreateTranslation(-own / 2, 0));
            shape.Transform(place);
            line = line.Op(shape, SKPathOp.Union);
            x += own + Gap;
        }
        var bounds = line.TightBounds;
        var fit = Math.Min(1, Widest / bounds.Width);
        line.Transform(SKMatrix.CreateScale(fit, fit).PreConcat(SKMatrix.CreateTranslation(-bounds.MidX, -bounds.MidY)));
        return line;
    }

    private static (SKPath Shape, float Width) Shape(Rune letter)
    {
        var font = s_fonts.Value.FirstOrDefault(font => font.ContainsGlyph(letter.Value)) ?? s_fonts.Value[0];
        var text = letter.ToString();
        // The outlines of some letters overlap themselves.
        return (font.GetTextPath(text).Simplify(), font.MeasureText(text));
    }

    /// <summary>The fonts are part of the engine.</summary>
    private static SKFont Font(string name) =>
        new(SKTypeface.FromStream(typeof(World).Assembly.GetManifestResourceStream(name)!), Size) { Hinting = SKFontHinting.None, LinearMetrics = true };
}
