namespace Lumaren.Server.Accounts;

/// <summary>Where players are, as their systems say, and what each country calls itself.</summary>
internal static class Countries
{
    private static readonly Lazy<Dictionary<string, string>> s_names = new(static () => ContentStore.BuiltIn.Table<Dictionary<string, string>>("Countries") ?? []);

    /// <summary>The code of a country that there is, "CH"; otherwise nothing.</summary>
    public static string Read(string code) => s_names.Value.ContainsKey(code) ? code : "";

    public static string NameOf(string code) => s_names.Value.GetValueOrDefault(code, "");
}
