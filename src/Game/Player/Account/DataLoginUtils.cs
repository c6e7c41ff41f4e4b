using System.Security.Cryptography;

namespace Lumaren.Game;

/// <summary>By what the server knows this device and its player. All of it belongs to the device and outlives a restore.</summary>
public static partial class DataLoginUtils
{
    private const string PlatformId = "device";

    /// <summary>The player's number on the server, 0 before the first login.</summary>
    public static int SyncUserId
    {
        get => Preferences.GetInt("SyncUserId");
        set
        {
            Preferences.SetInt("SyncUserId", value);
            AppAnalytics.SetUserID();
        }
    }

    /// <summary>-1 before the first login, 0 as a device, 1 by a name.</summary>
    public static int SyncLoginType
    {
        get => Preferences.GetInt("SyncLoginType", -1);
        set => Preferences.SetInt("SyncLoginType", value);
    }

    public static string SyncUserName
    {
        get => Preferences.GetText("SyncUserName");
        set => Preferences.SetText("SyncUserName", value);
    }

    public static string SyncDeviceId
    {
        get => Preferences.GetText("SyncDeviceId");
        set => Preferences.SetText("SyncDeviceId", value);
    }

    /// <summary>The date of the copy that the server last took.</summary>
    public static string SyncLastTime
    {
        get => Preferences.GetText("SyncLastTime", DateTimeUtils.ToStringFormatExact(TimeUtils.StableServerTime));
        set => Preferences.SetText("SyncLastTime", value);
    }

    /// <summary>1 while changes alone are not enough: the next push brings everything.</summary>
    public static int SyncAllDatas
    {
        get => Preferences.GetInt("SyncAllDatas");
        set => Preferences.SetInt("SyncAllDatas", value);
    }

    /// <summary>1 after a choice, until the server has what was chosen.</summary>
    public static int SyncForceLastDeviceId
    {
        get => Preferences.GetInt("SyncForceLastDeviceId");
        set => Preferences.SetInt("SyncForceLastDeviceId", value);
    }

    /// <summary>The player's name, as far as the server and this device know. Copies of progress may hold an older one.</summary>
    public static string SyncFullName
    {
        get => Preferences.GetText("SyncFullName");
        set => Preferences.SetText("SyncFullName", value);
    }

    /// <summary>The code by which the player invites others.</summary>
    public static string ReferralCode
    {
        get => Preferences.GetText("player_referal_code");
        set => Preferences.SetText("player_referal_code", value);
    }

    /// <summary>The server has not heard yet how the player looks now, and what he is called.</summary>
    public static bool HasNewProfile
    {
        get => Preferences.GetInt("need_retry_push_profile_data") == 1;
        set => Preferences.SetInt("need_retry_push_profile_data", value ? 1 : 0);
    }

    /// <summary>The code of the country that the player's system names, "CH"; empty if it names none.</summary>
    public static string Region => World.Current.Options.Locale.Split('-') is [_, .., { Length: 2 } region] ? region.ToUpperInvariant() : "";

    public static string PlayerCountry
    {
        get => Preferences.GetText("country") is { Length: > 0 } country ? country : "United States";
        set => Preferences.SetText("country", value);
    }

    public static string PlayerCountryCode
    {
        get => Preferences.GetText("countryCode");
        set => Preferences.SetText("countryCode", value);
    }

    /// <summary>
    /// The secret by which this device proves itself. Each server has its own, and a lost save finds its account by it.
    /// </summary>
    public static string Secret
    {
        get
        {
            if (Credentials.Read(SecretKey) is { Length: > 0 } known)
            {
                return known;
            }
            Credentials.Write(SecretKey, RandomNumberGenerator.GetHexString(Credentials.LengthOfSecret, lowercase: true));
            return Credentials.Read(SecretKey);
        }
    }

    private static string SecretKey => Credentials.Secret + Connection.Server?.Name;

    /// <summary>Without its secret the device is a new one to the server, with a new account.</summary>
    public static void ForgetSecret() => Credentials.Write(SecretKey, "");

    /// <summary>The name of this device. Each save folder is one.</summary>
    public static string GetDeviceID()
    {
        if (SyncDeviceId.Length == 0)
        {
            if (Credentials.Read(PlatformId) is { Length: > 0 } known)
            {
                SyncDeviceId = known;
            }
            else
            {
                CreateNewDeviceID();
            }
        }
        return SyncDeviceId;
    }

    /// <summary>A new name needs a new secret too: the server knows the old one by the old name.</summary>
    public static void CreateNewDeviceID()
    {
        ForgetSecret();
        SyncDeviceId = PlatformName() + new Guid(RandomNumberGenerator.GetBytes(16)).ToString("D");
        Credentials.Write(PlatformId, SyncDeviceId);
    }

    internal static string PlatformName() => OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "macOS" : "Linux";
}
