namespace Lumaren.Play.Teams;

/// <summary>What nobody should write, and somebody always does.</summary>
internal static class Mischief
{
    private static readonly string[] s_texts =
    [
        "<b>bold</b> <color=#f00>red</color> &amp; </script>",
        "{[0]} Social/Yes Village/marked",
        "one\ntwo\r\nthree\tfour\0five",
        "\u202Eelttil a\u202C \u2067left\u2069 \u200Bthin\u200D",
        "'; DROP TABLE lines; -- \" \\ \\n %s {0}",
        "🦉👩‍⚕️🇨🇭 日本語のチーム مرحبا",
        "Good evening!",
        "Who has a life for me?",
        "👍",
    ];

    private static readonly string[] s_names = ["<b>Owls", "{[0]}", "Ow\nls", "\u202Eslwo", "'; DROP", "日本の病院", "Social/Yes", "Öwls 🦉", "Nightshift"];

    /// <summary>A line that begins with a word of its own.</summary>
    public static string Line(string word, Random chance)
    {
        const int Longest = 299;
        return chance.Next(6) == 0 ? word + new string('m', Longest - word.Length) : $"{word} {s_texts[chance.Next(s_texts.Length)]}";
    }

    /// <summary>A name for a team. Some are taken, some are none.</summary>
    public static string Name(Random chance) => s_names[chance.Next(s_names.Length)] + (chance.Next(3) == 0 ? "" : $"{chance.Next(100)}");
}
