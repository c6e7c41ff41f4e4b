using System.Globalization;
using System.Text;

namespace Lumaren.Engine;

/// <summary>
/// A text set in lines, in canvas pixels. It depends on no window: the same text breaks at the same places everywhere.
/// </summary>
internal sealed class TextBlock
{
    /// <summary>Rounding must not break a line that was measured to fit.</summary>
    private const float Tolerance = 0.1f;

    private const int MissingLetter = '□';

    private readonly List<Letter> _letters = [];
    private readonly List<float> _widths = [];

    /// <summary>Places count from the beginning of each line.</summary>
    public List<Letter> Letters => _letters;

    /// <summary>The width of each line.</summary>
    public IReadOnlyList<float> Widths => _widths;

    /// <summary>The widest line, and the height of all.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>The font of most letters.</summary>
    public Typeface Face { get; private set; } = Typeface.Heavy;

    /// <summary>A line ends where no reader would pause.</summary>
    public bool BreaksWords { get; private set; }

    public void Set(string text, in TextStyle style)
    {
        _letters.Clear();
        _widths.Clear();
        BreaksWords = false;
        Line(text, style);
        Break(style.Width + Tolerance);
        var widest = 0f;
        foreach (var width in _widths)
        {
            widest = Math.Max(widest, width);
        }
        Size = new(widest, _widths.Count * style.LineHeight * style.Size);
    }

    /// <summary>Sets the whole text in one line.</summary>
    private void Line(string text, in TextStyle style)
    {
        // Figures and Latin letters in a Japanese text are as high as the letters around them.
        Face = LineBreaks.HasWide(text) ? Typeface.World : style.Weight == Weight.Heavy ? Typeface.Heavy : Typeface.Bold;
        var (x, index, colour) = (0f, 0, default(Colour?));
        while (index < text.Length)
        {
            if (style.Markup && ColourMark.Read(text.AsSpan(index)) is { Length: > 0 } mark)
            {
                (index, colour) = (index + mark.Length, mark.Colour);
                continue;
            }
            // Half a letter is read as the sign for a broken one.
            _ = Rune.DecodeFromUtf16(text.AsSpan(index), out var rune, out var length);
            var (face, number) = Find(Face, rune);
            var advance = number < 0 ? 0 : face.Advance(number) * style.Size;
            var inset = 0f;
            if (style.EvenFigures && rune.Value is >= '0' and <= '9')
            {
                inset = (face.FigureWidth * style.Size - advance) / 2;
                advance += 2 * inset;
            }
            else if (LineBreaks.IsBlank(rune.Value) || (rune.Value == '\u00A0' && IsBetweenWords(text, index)))
            {
                advance += style.WordGap;
            }
            else if (!style.EvenFigures && _letters.Count > 0 && _letters[^1] is var last && last.Face == face && last.Number >= 0)
            {
                x += face.Kerning(last.Number, number) * style.Size;
            }
            _letters.Add(new Letter(face, number, rune.Value, index, x, advance, inset, colour));
            x += advance;
            index += length;
        }
    }

    /// <summary>Whether a blank that keeps a line together parts two words, and not the thousands of a number or a word and its mark.</summary>
    private static bool IsBetweenWords(string text, int index) =>
        index > 0 && index + 1 < text.Length && char.IsLetterOrDigit(text[index + 1]) && !(char.IsDigit(text[index - 1]) && char.IsDigit(text[index + 1]));

    /// <summary>A letter of any script: from the font itself, from the one that has more, or a box. -1 is not seen.</summary>
    private static (Typeface Face, int Number) Find(Typeface main, Rune rune)
    {
        if (rune.Value == '\n' || Rune.GetUnicodeCategory(rune) is UnicodeCategory.Control or UnicodeCategory.Format)
        {
            return (main, -1);
        }
        if (main.Find(rune.Value) is > 0 and var own)
        {
            return (main, own);
        }
        if (Typeface.World.Find(rune.Value) is > 0 and var other)
        {
            return (Typeface.World, other);
        }
        return Rune.GetUnicodeCategory(rune) is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark
            ? (main, -1)
            : (Typeface.World, Typeface.World.Find(MissingLetter));
    }

    private void Break(float width)
    {
        var (first, mayBreak, pause) = (0, 0, 0);
        for (var i = 0; i < _letters.Count; i++)
        {
            var letter = _letters[i];
            if (letter.Code == '\n')
            {
                End(first, i + 1);
                first = i + 1;
                continue;
            }
            if (i > first && LineBreaks.MayPart(_letters[i - 1].Code, letter.Code))
            {
                mayBreak = i;
                pause = LineBreaks.PartsPhrases(_letters[i - 1].Code, letter.Code) ? i : pause;
            }
            if (i > first && !LineBreaks.IsBlank(letter.Code) && letter.X + letter.Width - _letters[first].X > width)
            {
                var hasPause = pause > first;
                var next = hasPause ? pause : mayBreak > first ? mayBreak : i;
                BreaksWords |= !hasPause;
                End(first, next);
                first = next;
                i = next - 1;
            }
        }
        End(first, _letters.Count);
    }

    private void End(int first, int next)
    {
        var (start, width) = (first < next ? _letters[first].X : 0, 0f);
        for (var i = first; i < next; i++)
        {
            var letter = _letters[i] with { X = _letters[i].X - start, Line = _widths.Count };
            _letters[i] = letter;
            if (!LineBreaks.IsBlank(letter.Code))
            {
                width = Math.Max(width, letter.X + letter.Width);
            }
        }
        _widths.Add(width);
    }
}
