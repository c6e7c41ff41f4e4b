namespace Lumaren.Game;

/// <summary>Texts by their term; whatever is no term is taken as a text that is ready to be read.</summary>
public sealed class I18nManager : SingletonPersistent<I18nManager>
{
    public bool CheckTermExist(string term) => Words.Knows(term);

    /// <summary>Shows a term on a label, which then follows the player's language; any other text is shown as it is.</summary>
    public void SetLabelTerm(Label? label, string? newTerm, IReadOnlyDictionary<string, string?>? paramValues)
    {
        if (!label.Exists())
        {
            return;
        }
        if (string.IsNullOrEmpty(newTerm) || !CheckTermExist(newTerm))
        {
            label.Text = newTerm ?? "";
            return;
        }
        label.Term = newTerm;
        foreach (var (name, value) in paramValues ?? new Dictionary<string, string?>())
        {
            label.SetValue(name, value);
        }
    }

    /// <summary>The text of a term with its places filled; a term without a text comes back as it is.</summary>
    public string GetTextI18n(string term, IReadOnlyDictionary<string, string?>? paramValues)
    {
        if (Words.Find(term) is not { Length: > 0 } text)
        {
            return term;
        }
        foreach (var (name, value) in paramValues ?? new Dictionary<string, string?>())
        {
            text = Words.Fill(text, name, value);
        }
        return text;
    }
}
