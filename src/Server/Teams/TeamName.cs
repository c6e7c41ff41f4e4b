using System.Globalization;
using System.Text;

namespace Lumaren.Server.Teams;

/// <summary>What a team may be called: something that can be read, and told apart from the others.</summary>
internal static class TeamName
{
    private const int Longest = 12;

    /// <summary>Letters that look alike, also those of other alphabets.</summary>
    private static readonly string[] s_alike =
    [
        "o0оοòóôõöøσ", "a4аαàáâãäåą", "e3еεèéêëę", "l1i!|ìíîïıіιł", "s5$ѕśş", "b8вβ", "pрρ", "cсçćς", "yуýÿγ", "xхχ", "kкκ",
        "mм", "hн", "tтτ", "uυùúûü", "nηñń", "vν", "zźżζ", "wω",
    ];

    private static readonly Dictionary<char, char> s_first =
        s_alike.SelectMany(static alike => alike.Select(letter => (letter, alike[0]))).ToDictionary(static pair => pair.letter, static pair => pair.Item2);

    /// <summary>The name as it is shown; nothing if nobody could read it.</summary>
    public static string? Read(string text)
    {
        var name = Text.OneLine(text, Longest);
        return name.EnumerateRunes().Any(Rune.IsLetterOrDigit) ? name : null;
    }

    /// <summary>Two names that look alike have the same.</summary>
    public static string LooksOf(string name)
    {
        var looks = new StringBuilder();
        foreach (var letter in name.Normalize(NormalizationForm.FormKC).ToLowerInvariant().Where(static letter =>
            !char.IsWhiteSpace(letter) && char.GetUnicodeCategory(letter) is not (UnicodeCategory.NonSpacingMark or UnicodeCategory.DashPunctuation)))
        {
            looks.Append(s_first.GetValueOrDefault(letter, letter));
        }
        return looks.ToString();
    }
}
