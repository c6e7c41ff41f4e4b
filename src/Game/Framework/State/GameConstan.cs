using System.Globalization;

namespace Lumaren.Game;

/// <summary>What never changes, and the comparison of versions.</summary>
public static class GameConstan
{
    public const string NameGame = "Lumaren";

    /// <summary>The zipped database as it is downloaded.</summary>
    public const string dataName = "Database.zip";

    public const int totalHos = 5;
    public const int totalWorldMap = 2;

    public static readonly string[] StepAutoShowSpecialOffer = ["UIUpgrade", "BackMap"];
    public static readonly string[] StepAutoShowDontGiveUp = ["UIStore", "BackMap"];
    public static readonly string[] StepAutoShowStarterPack = ["UIEditProfile", "BackMap"];

    /// <summary>Where players write to when they need help.</summary>
    public static string MailSupport
    {
        get => Preferences.GetText("MailSupport");
        set => Preferences.SetText("MailSupport", value);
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

    public static float ConvertStringToFloat(string str) => float.Parse(str, CultureInfo.InvariantCulture);

    private static int[] Parts(string version) =>
        Array.ConvertAll(version.Split('.'), static part => int.Parse(part, CultureInfo.InvariantCulture));
}
