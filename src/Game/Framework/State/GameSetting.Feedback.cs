using System.Runtime.InteropServices;
using System.Text.RegularExpressions;

namespace Lumaren.Game;

// A letter to those who make the game.
public static partial class GameSetting
{
    private const string Line = "---------------------------------------------------------------------------------";

    /// <summary>There is somebody to write to. The address comes over the net: anything more in it would write to others too, or add to the letter.</summary>
    public static bool CanContactUs => PlainAddress().IsMatch(GameConstan.MailSupport);

    /// <summary>Opens a letter that tells who plays what.</summary>
    public static void ContactUs()
    {
        if (Connection.IsThereOrWarn() && CanContactUs)
        {
            WebPages.Show(new Uri($"mailto:{GameConstan.MailSupport}?subject={Uri.EscapeDataString("Lumaren_Feedback.")}&body={Uri.EscapeDataString(Letter())}"));
        }
    }

    private static string Letter() =>
        string.Concat(Enumerable.Repeat(" \n", 10))
        + $"Please tell us what we can improve in the game\n{Line}\nPlease keep this user information: \n"
        + $"[UserID:]{DataLoginUtils.SyncUserId} -- {DataLoginUtils.SyncUserName} -- {DataLoginUtils.SyncFullName}\n"
        + $"[Current Level:]{GameData.OnGetLevel()}\n[Current World:]{IDWorldMap}\n[Version:]{GameVersion.Text}\n"
        + $"[Platform:]{DataLoginUtils.PlatformName()} Version {RuntimeInformation.OSDescription}\n[DeviceID:] {DataLoginUtils.SyncDeviceId}\n-{Line}\n\n\n\n\n";

    [GeneratedRegex(@"\A[A-Za-z0-9._-]+@[A-Za-z0-9-]+(\.[A-Za-z0-9-]+)+\z")]
    private static partial Regex PlainAddress();
}
