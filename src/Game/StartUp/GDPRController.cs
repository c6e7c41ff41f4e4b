using System.Globalization;
using System.Text;

namespace Lumaren.Game;

/// <summary>
/// Asks the server at each start whether players are to be asked for their consent, and then lets the service ask until they
/// have given it once.
/// </summary>
public sealed class GDPRController : SingletonPersistent<GDPRController>
{
    private const string Key = "GDPR";

    /// <summary>Who asks.</summary>
    public static IConsent? Service { get; set; }

    private static string FilePath => ServerFiles.PathOf(Key);

    /// <summary>Asks at once, for a button with which players can think again. There is none yet.</summary>
    public static void ShowConsentFormBeforeAction() => Service?.Ask(MajConsentStatus);

    protected override void OnStart()
    {
        var path = FilePath;
        Run(DownloadHandle.Download(DownloadHandle.Url_FileConfigGDPR, 5, file => Keep(path, file), SetGDPR, static () => { }));
    }

    private static void Keep(string path, byte[] file)
    {
        _ = StateIn(Encoding.UTF8.GetString(file));
        WholeFile.Write(path, file);
    }

    /// <summary>A number, or a text that holds one.</summary>
    private static int StateIn(string text) =>
        Json.Parse(text, static all => all["gdpr"] is { } state ? int.Parse(state.ToString(), CultureInfo.InvariantCulture) : 1);

    private void SetGDPR()
    {
        GameSetting.StateOnOffGDPR = StateIn(File.ReadAllText(FilePath));
        if (GameSetting.StateOnOffGDPR != 0 && !Preferences.Has(Key) && Connection.IsThere)
        {
            Run(Ask());
        }
    }

    /// <summary>Nobody can answer before the loading picture is gone.</summary>
    private static IEnumerator<Wait> Ask()
    {
        yield return Wait.Until(static () => GameUtils.InSceneMap() && !LoadingScreen.Instance.Exists());
        Service?.Ask(MajConsentStatus);
    }

    private static void MajConsentStatus(ConsentStatus status)
    {
        if (status == ConsentStatus.Obtained)
        {
            Preferences.SetInt(Key, 1);
        }
    }
}
