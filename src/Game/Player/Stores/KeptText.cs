namespace Lumaren.Game;

/// <summary>
/// Progress that is stored as one text. A text that can no longer be read is kept aside, the last good one takes its place,
/// and the log says so once: nothing the player owns is overwritten by an empty start.
/// </summary>
internal static class KeptText
{
    private const string Good = "_good";
    private const string Damaged = "_damaged";

    /// <summary>Reads a stored text; one that was never written gives nothing.</summary>
    public static T? Read<T>(string key) where T : class
    {
        var text = Preferences.GetText(key);
        if (text.Length == 0 && !Preferences.Has(key + Good))
        {
            return null;
        }
        if (Parse<T>(text, out var damage) is { } read)
        {
            if (Preferences.GetText(key + Good) != text)
            {
                Preferences.SetText(key + Good, text);
            }
            return read;
        }
        var good = Parse<T>(Preferences.GetText(key + Good), out _);
        Preferences.SetText(key + Damaged, text);
        Preferences.SetText(key, good is null ? "" : Preferences.GetText(key + Good));
        Log.Error($"The stored text \"{key}\" is kept as \"{key + Damaged}\" and the last good one is used, as it cannot be read", damage!);
        return good;
    }

    public static void Write<T>(string key, T value)
    {
        try
        {
            Preferences.SetText(key, Json.Write(value));
        }
        catch (Exception failure)
        {
            Log.Error($"The text \"{key}\" was not stored", failure);
        }
    }

    /// <summary>Empties a text on purpose, its good copy with it.</summary>
    public static void Clear(string key)
    {
        Preferences.SetText(key, "");
        Preferences.Delete(key + Good);
    }

    private static T? Parse<T>(string text, out Exception? damage) where T : class
    {
        damage = null;
        try
        {
            return Json.Read<T>(text);
        }
        catch (Exception failure)
        {
            damage = failure;
            return null;
        }
    }
}
