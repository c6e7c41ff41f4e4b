using System.Globalization;

namespace Lumaren.Engine;

/// <summary>The preferences of the running game: numbers and texts that outlive it.</summary>
public static class Preferences
{
    private static PreferenceStore Store => World.Current.Options.Preferences;

    /// <summary>False while the disk takes nothing; the game goes on, and everything is written when it can be.</summary>
    public static bool AreKept => Store.IsKept;

    /// <summary>The names of all that is set.</summary>
    public static IReadOnlyCollection<string> Keys => Store.Keys;

    public static int GetInt(string key, int fallback = 0) => Store.GetInt(key, fallback);

    public static float GetFloat(string key, float fallback = 0) => Store.GetFloat(key, fallback);

    public static string GetText(string key, string fallback = "") => Store.GetText(key, fallback);

    public static void SetInt(string key, int value) => Store.Set(key, value.ToString(CultureInfo.InvariantCulture));

    public static void SetFloat(string key, float value) => Store.Set(key, value.ToString(CultureInfo.InvariantCulture));

    public static void SetText(string key, string value) => Store.Set(key, value);

    /// <inheritdoc cref="PreferenceStore.WriteAtLeisure"/>
    public static void WriteAtLeisure(Action write) => Store.WriteAtLeisure(write);

    public static bool Has(string key) => Store.Has(key);

    public static void Delete(string key) => Store.Delete(key);

    public static void DeleteAll() => Store.DeleteAll();
}
