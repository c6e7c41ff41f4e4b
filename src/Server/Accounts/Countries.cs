using System.Text;

namespace Lumaren.Server.Accounts;

/// <summary>Where players are, as their systems say, and what each country calls itself.</summary>
internal static class Countries
{
    private static readonly Lazy<Dictionary<string, string>> s_names = new(static () => ContentStore.BuiltIn.Read(
        "tables/Countries.json", static file => Json.Read<Dictionary<string, string>>(Encoding.UTF8.GetString(file))) ?? []);

    /// <summary>The code of a country that there is, "CH"; otherwise nothing.</summary>
    public static string Read(string code) => s_names.Value.ContainsKey(code) ? code : "";

    public static string NameOf(string code) => s_names.Value.GetValueOrDefault(code, "");
}
