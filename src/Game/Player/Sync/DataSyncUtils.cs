using System.Diagnostics.CodeAnalysis;

namespace Lumaren.Game;

/// <summary>
/// Remembers every change of the player's data until it has been pushed to the server. A category is the preference under
/// which the changed map is stored. What belongs to the device alone is never remembered here.
/// </summary>
public static partial class DataSyncUtils
{
    private static readonly HashSet<string> s_ignoredCategories =
        ["daily_task_s", "daily_task_i", "daily_task_data", "daily_task_f", "app_request_data"];

    /// <summary>The changes by category.</summary>
    public static Dictionary<string, SyncChanges> dictDataSync { get; private set; } = [];

    private static bool s_isByItself;

    public static bool IsNeedSync() => dictDataSync.Count > 0;

    public static void ClearSyncDatas() => dictDataSync.Clear();

    /// <summary>
    /// What the game writes by itself, like the time that was played, belongs to the progress, but nobody is asked for its sake.
    /// </summary>
    public static void ByItself(Action write) => ByItself(() =>
    {
        write();
        return true;
    });

    /// <summary>Asks a feature. Whatever it writes for its answer, the player has only looked.</summary>
    public static T ByItself<T>(Func<T> ask)
    {
        var before = s_isByItself;
        s_isByItself = true;
        try
        {
            return ask();
        }
        finally
        {
            s_isByItself = before;
        }
    }

    /// <summary>A question to a feature, made such that whoever asks it has only looked.</summary>
    [return: NotNullIfNotNull(nameof(question))]
    public static Func<T>? Looking<T>(Func<T>? question) => question is null ? null : () => ByItself(question);

    public static void AddChangedKey(string category, string key, object? value, bool byPlayer = true)
    {
        if (ChangesOf(category, key, byPlayer) is { } changes)
        {
            changes.ch[key] = value;
            changes.del.Remove(key);
        }
    }

    public static void AddDeletedKey(string category, string key)
    {
        if (ChangesOf(category, key, byPlayer: true) is { } changes)
        {
            if (!changes.del.Contains(key))
            {
                changes.del.Add(key);
            }
            changes.ch.Remove(key);
        }
    }

    public static bool IsIgnoredKey(string category, string key) =>
        dictIgnoredKey.ContainsKey(category) || dictIgnoredKey.ContainsKey(key) || s_ignoredCategories.Contains(category);

    private static SyncChanges? ChangesOf(string category, string key, bool byPlayer)
    {
        if (IsIgnoredKey(category, key))
        {
            return null;
        }
        SyncMemory.Mark(byPlayer && !s_isByItself);
        if (!dictDataSync.TryGetValue(category, out var changes))
        {
            dictDataSync.Add(category, changes = new SyncChanges());
        }
        return changes;
    }
}
