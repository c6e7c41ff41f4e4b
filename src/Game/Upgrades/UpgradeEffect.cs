using System.Globalization;

namespace Lumaren.Game;

/// <summary>What a rank brings.</summary>
/// <param name="Caption">In words: a term among those of the upgrades.</param>
/// <param name="Value">The term in which its numbers stand; empty without numbers.</param>
/// <param name="Now">What there is now, or by how many per cent or seconds it changes.</param>
/// <param name="Next">What there will be.</param>
public readonly record struct UpgradeEffect(string Caption, string Value, int Now, int Next)
{
    /// <summary>The numbers as players read them: "3", "+25 %".</summary>
    public string Text => Value.Length == 0 ? "" : I18nExtension.GetTextI18n("Upgrade/" + Value, new Dictionary<string, string?>
    {
        ["0"] = Now.ToString(CultureInfo.InvariantCulture),
        ["1"] = Next.ToString(CultureInfo.InvariantCulture),
    });
}
