/*
 * Hands single values straight to Preferences under the exact key given; unlike a store's maps,
 * this adds no prefix and tells the cloud save nothing itself.
 */
namespace Lumaren.Game;

/// <summary>Values of the preferences that are not part of a store's maps.</summary>
public static class DataUtils
{
    /// <summary>
    /// ToString brings the stack trace and inner exceptions along.
    /// </summary>
    public static void LogException(Exception exception) => Log.Error(exception.ToString());

    public static string GetString(string key, string fallback = "") => Preferences.GetText(key, fallback);

    public static void SetString(string key, string value) => Preferences.SetText(key, value);

    public static int GetInt(string key, int fallback = 0) => Preferences.GetInt(key, fallback);

    public static void SetInt(string key, int value) => Preferences.SetInt(key, value);

    public static void DeleteKey(string key) => Preferences.Delete(key);
}
