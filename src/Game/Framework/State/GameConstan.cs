using System.Globalization;

namespace Lumaren.Game;

/// <summary>What never changes, and the comparison of versions.</summary>
public static class GameConstan
{
    public const string NameGame = "Lumaren";

    public const int totalHos = 5;

    public static readonly string[] StepAutoShowStarterPack = ["UIEditProfile", "BackMap"];

    /// <summary>Where players write to when they need help.</summary>
    public static string MailSupport
    {
        get => ServerFiles.StateOf("MailSupport") ?? "";
        set => ServerFiles.Note("MailSupport", value);
    }

    /// <summary>Whether the second version is later than the first; without one, the flag file's counts.</summary>
    public static bool CompareString(string oldVersion, string? newVersion)
    {
        var older = Parts(oldVersion);
        var newer = Parts(string.IsNullOrEmpty(newVersion) ? GameSetting.strVersion ?? "" : newVersion);
        for (var i = 0; i < Math.Min(older.Length, newer.Length); i++)
        {
            if (older[i] != newer[i])
            {
                return newer[i] > older[i];
            }
        }
        return newer.Length > older.Length;
    }

    private static int[] Parts(string version) =>
        Array.ConvertAll(version.Split('.'), static part => int.Parse(part, CultureInfo.InvariantCulture));
}
