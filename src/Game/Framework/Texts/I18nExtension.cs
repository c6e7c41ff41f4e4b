namespace Lumaren.Game;

/// <summary>The short way for screens to set and get texts.</summary>
public static class I18nExtension
{
    public static void SetTextI18n(this Label? label, string? key, IReadOnlyDictionary<string, string?>? paramValues = null) =>
        I18nManager.Instance.SetLabelTerm(label, key, paramValues);

    public static string GetTextI18n(string term, IReadOnlyDictionary<string, string?>? paramValues = null) =>
        I18nManager.Instance.GetTextI18n(term, paramValues);

    /// <summary>The values of a term that names one number.</summary>
    public static IReadOnlyDictionary<string, string?> Number(int number) => Text(Words.Number(number));

    /// <summary>The values of a term that names one thing.</summary>
    public static IReadOnlyDictionary<string, string?> Text(string? text) => new Dictionary<string, string?> { ["0"] = text };
}
