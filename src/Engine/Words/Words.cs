using System.Globalization;

namespace Lumaren.Engine;

/// <summary>The texts of the game in the player's language. A text is called by its term, "Pause/Title".</summary>
public static class Words
{
    /// <summary>The language by the name of its file, "en". It is remembered; a name that is not known changes nothing.</summary>
    public static string Language
    {
        get => Book.Language;
        set => Book.Language = value;
    }

    private static WordBook Book => World.Current.Words;

    /// <summary>The text of a term in the present language; null if there is none.</summary>
    public static string? Find(string? term) => Book.Find(term);

    /// <summary>Whether a term is one, even if the present language has no text for it.</summary>
    public static bool Knows(string? term) => Book.Knows(term);

    /// <summary>Puts a value in the place that a text leaves for it: the name "0" stands there as {[0]}.</summary>
    public static string Fill(string text, string name, string? value) =>
        text.Replace($"{{[{name}]}}", value, StringComparison.Ordinal);

    /// <summary>A number as the present language writes it, in groups of three figures: 12,480 or 12.480.</summary>
    public static string Number(long number) => number.ToString("N0", CultureInfo.InvariantCulture).Replace(",", Find("Thousands") ?? ",", StringComparison.Ordinal);

    /// <summary>A number with what stands behind its point: 1.5 or 1,5.</summary>
    public static string Fraction(float number) => number.ToString(CultureInfo.InvariantCulture).Replace(".", Find("Point") ?? ".", StringComparison.Ordinal);

    /// <summary>A share as the present language writes it: 50% or 50 %.</summary>
    public static string Percent(long share) => Fill(Find("Percent") ?? "{[0]}%", "0", Number(share));

    /// <summary>A number in bare figures, the same in every language: for names, reports, and wherever a group of three would only take room.</summary>
    public static string Digits(long number) => number.ToString(CultureInfo.InvariantCulture);

    /// <summary>Adds a language, or replaces the one that lies in the content.</summary>
    public static void Add(string language, IReadOnlyDictionary<string, string> texts) => Book.Add(language, texts);
}
