using System.Globalization;
using System.Text;

namespace Lumaren.Engine;

/// <summary>
/// Hides words that nobody should have to read. It finds whole words only, so that none is hidden for a few letters in it; but
/// also those with gaps between their letters, and with letters that merely look like theirs.
/// </summary>
public sealed class WordFilter
{
    private const char Star = '*';
    private const char Blank = ' ';
    private const char Stop = '.';
    private const int MostGaps = 40;

    private readonly ILookup<char, string> _words;

    /// <param name="words">
    /// The words, in small letters. Where one has a blank, a hyphen or nothing may stand as well. One with a full stop counts only where no
    /// word follows: "ich bring dich um acht" threatens nobody.
    /// </param>
    public WordFilter(IEnumerable<string> words) => _words = words.Select(static word => string.Join(Blank, word.Split(Blank).Select(LookAlikes.Of)))
        .Where(static word => word.Length > 1).Distinct().OrderByDescending(static word => word.Length).ToLookup(static word => word[0]);

    /// <summary>The same text with stars in place of such words, and without shouting.</summary>
    public string Replace(string text)
    {
        text = Manners.Of(text);
        StringBuilder? clean = null;
        for (var at = 0; at < text.Length; at++)
        {
            if (!IsLetter(text, at) || !IsEdge(text, at - 1, at))
            {
                continue;
            }
            foreach (var word in _words[LookAlikes.FirstOf(text[at])])
            {
                if (EndOf(text, at, word) is { } end)
                {
                    clean ??= new(text);
                    for (var hidden = at; hidden < end; hidden++)
                    {
                        clean[hidden] = char.IsWhiteSpace(text[hidden]) ? text[hidden] : Star;
                    }
                    at = end - 1;
                    break;
                }
            }
        }
        return clean?.ToString() ?? text;
    }

    /// <summary>Where this word ends, if it begins here.</summary>
    private static int? EndOf(string text, int start, string word)
    {
        var (at, last, letters, gaps, hasLetter) = (start, start, 0, 0, false);
        for (var i = 0; i < word.Length; i++)
        {
            if (word[i] == Blank)
            {
                at += gaps == 0 && at < text.Length && char.GetUnicodeCategory(text[at]) == UnicodeCategory.DashPunctuation ? 1 : 0;
                while (gaps == 0 && at < text.Length && char.IsWhiteSpace(text[at]))
                {
                    at++;
                }
                continue;
            }
            if (word[i] == Stop)
            {
                // Behind a blank somebody may still write on.
                return at < text.Length && (text.AsSpan(at).TrimStart() is not [var next, ..] || char.IsLetterOrDigit(next)) ? null : at;
            }
            // Somebody may have spaced its letters out; two of them in a row end that.
            var before = at;
            while (i > 0 && at < text.Length && !IsLetter(text, at) && at - before < MostGaps)
            {
                at++;
            }
            gaps += at > before ? 1 : 0;
            if (at >= text.Length || LookAlikes.FirstOf(text[at]) != word[i] || (gaps != 0 && gaps != letters))
            {
                return null;
            }
            letters++;
            hasLetter |= char.IsLetter(text[at]);
            (last, at) = (at, After(text, at));
            if (i + 1 == word.Length || word[i] != word[i + 1])
            {
                at = SkipDrawnOut(text, last, at);
            }
        }
        return hasLetter && IsEdge(text, last, at) ? at : null;
    }

    /// <summary>Where the next letter can stand. Accents, and signs that nobody sees, belong to the one before.</summary>
    private static int After(string text, int at)
    {
        at++;
        while (at < text.Length && CharUnicodeInfo.GetUnicodeCategory(text, at) is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark or UnicodeCategory.Format)
        {
            at += char.IsSurrogate(text[at]) ? 2 : 1;
        }
        return at;
    }

    /// <summary>With three equal letters or more it is still the same word: "nooo".</summary>
    private static int SkipDrawnOut(string text, int letter, int at)
    {
        var (end, more) = (at, 0);
        while (end < text.Length && char.ToLowerInvariant(text[end]) == char.ToLowerInvariant(text[letter]))
        {
            (end, more) = (After(text, end), more + 1);
        }
        return more >= 2 ? end : at;
    }

    /// <summary>Signs that look like letters count as such within a word only: an exclamation ends it.</summary>
    private static bool IsLetter(string text, int at) => char.IsLetterOrDigit(text[at])
        || (LookAlikes.FirstOf(text[at]) != text[at] && After(text, at) is var next && next < text.Length && char.IsLetterOrDigit(text[next]));

    /// <summary>Whether a word can end here: at a gap, or where another script begins. An apostrophe holds a word together.</summary>
    private static bool IsEdge(string text, int left, int right) =>
        left < 0 || right >= text.Length
        || (!IsInWord(text, left) || !IsInWord(text, right))
        || ScriptOf(text[left]) != ScriptOf(text[right]);

    private static bool IsInWord(string text, int at) => IsLetter(text, at) || text[at] is '\'' or '’';

    private static int ScriptOf(char letter) => letter switch
    {
        >= '\u3040' and < '\u30A0' => 1,
        >= '\u30A0' and < '\u3100' => 2,
        >= '\u3400' and < '\uA000' => 3,
        _ => 0,
    };
}
