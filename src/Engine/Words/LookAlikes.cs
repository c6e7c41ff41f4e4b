using System.Globalization;
using System.Text;

namespace Lumaren.Engine;

/// <summary>Letters that look alike, also those of other alphabets: who reads them sees the same.</summary>
public static class LookAlikes
{
    /// <summary>From a narrow letter to the same one as wide as Japanese ones are.</summary>
    private const int Wide = 'ａ' - 'a';

    private static readonly string[] s_alike =
    [
        "o0оοòóôõöøσ", "a4аαàáâãäåą", "e3еεèéêëę", "l1i!|ìíîïıіιł", "s5$ѕśş", "b8вβ", "pрρ", "cсçćς", "yуýÿγ", "xхχ", "kкκ",
        "mм", "hн", "tтτ", "uυùúûü", "nηñń", "vν", "zźżζ", "wω",
    ];

    private static readonly Dictionary<char, char> s_first =
        s_alike.SelectMany(static alike => alike.Select(letter => (letter, alike[0]))).ToDictionary(static pair => pair.letter, static pair => pair.Item2);

    /// <summary>One letter for all that look like this one.</summary>
    public static char FirstOf(char letter)
    {
        var small = char.ToLowerInvariant(letter);
        if (small is (>= '０' and <= '９') or (>= 'ａ' and <= 'ｚ'))
        {
            small = (char)(small - Wide);
        }
        return s_first.GetValueOrDefault(small, small);
    }

    /// <summary>Two texts that look alike have the same. Gaps and hyphens do not count.</summary>
    public static string Of(string text)
    {
        var looks = new StringBuilder();
        foreach (var letter in text.Where(static letter =>
            !char.IsWhiteSpace(letter) && char.GetUnicodeCategory(letter) is not (UnicodeCategory.NonSpacingMark or UnicodeCategory.Format or UnicodeCategory.DashPunctuation)))
        {
            looks.Append(FirstOf(letter));
        }
        return looks.ToString();
    }
}
