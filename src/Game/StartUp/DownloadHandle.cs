using System.Text;

namespace Lumaren.Game;

/// <summary>
/// Downloads one file at a time into the player's folder. A file that does not arrive, or is not what it should be, leaves
/// the one before it in its place.
/// </summary>
public abstract class DownloadHandle : Component
{
    public const string Url_DatabaseDev = "/files/Lumaren/DBDev/Android/Ver140/Database.zip";
    public const string Url_FileConfigDev = "/files/Lumaren/DBDev/Android/Ver140/hospital.json";
    public const string Url_DatabaseLive = "/files/Lumaren/DBLive/Android/Ver140/Database.zip";
    public const string Url_FileConfigLive = "/files/Lumaren/DBLive/Android/Ver140/hospital.json";
    public const string Url_FileConfigGDPR = "/files/Lumaren/DBLive/Android/ConfigGDPR.json";
    public const string Url_FileConfigDecoUi = "/files/Lumaren/DBLive/Android/Decor_Config.json";

    public const string Url_UpdatePicture = "/files/Lumaren/Bundles/bg_content.png";

    /// <summary>Where the tables come from in this run.</summary>
    public static string Url_Database = "";

    /// <summary>Where the switches come from in this run.</summary>
    public static string Url_FileConfig = "";

    /// <summary>A download is under way.</summary>
    private bool _isBusy;

    /// <summary>Which download is running, as the heir counts them.</summary>
    protected int IndexDownload { get; set; }

    /// <summary>Begins a download, unless one is under way.</summary>
    /// <param name="url">What to fetch.</param>
    /// <param name="timeout">Seconds after which it has failed.</param>
    /// <param name="keep">Puts the file into its place; fails if it is not what it should be. Runs beside the game.</param>
    protected void DownloadFile(string url, int timeout, Action<byte[]> keep)
    {
        if (!_isBusy)
        {
            _isBusy = true;
            Run(Download(url, timeout, keep, OnSavedToDisk, OnDownloadError));
        }
    }

    /// <summary>The same for a file of switches. Whatever else the server answers, it replaces none.</summary>
    /// <param name="url">What to fetch.</param>
    /// <param name="timeout">Seconds after which it has failed.</param>
    /// <param name="path">Its place.</param>
    protected void DownloadSwitches(string url, int timeout, string path) => DownloadFile(url, timeout, file =>
    {
        _ = Json.Parse(Encoding.UTF8.GetString(file), static all => all.AsObject());
        WholeFile.Write(path, file);
    });

    /// <summary>The file is in its place.</summary>
    protected virtual void OnSavedToDisk() => _isBusy = false;

    /// <summary>There is no new file.</summary>
    protected virtual void OnDownloadError() => _isBusy = false;

    /// <summary>Fetches a file and tells how it went, once.</summary>
    /// <param name="url">What to fetch.</param>
    /// <param name="timeout">Seconds after which it has failed.</param>
    /// <param name="keep">Puts the file into its place; runs beside the game.</param>
    /// <param name="saved">Called when it is there.</param>
    /// <param name="failed">Called when it is not.</param>
    /// <param name="progress">Hears how much has come, on any thread.</param>
    internal static IEnumerator<Wait> Download(string url, int timeout, Action<byte[]> keep, Action saved, Action failed, Action<float>? progress = null)
    {
        using var stop = new CancellationTokenSource();
        var fetching = Fetch(url, keep, progress, stop.Token);
        var end = Clock.RealTime + timeout;
        yield return Wait.Until(() => fetching.IsCompleted || Clock.RealTime >= end);
        if (fetching.IsCompletedSuccessfully)
        {
            saved();
            yield break;
        }
        stop.Cancel();
        Log.Warning($"{url} was not downloaded: {fetching.Exception?.InnerException?.GetBaseException().Message ?? "it took too long."}");
        failed();
    }

    private static async Task Fetch(string url, Action<byte[]> keep, Action<float>? progress, CancellationToken stop)
    {
        var server = Connection.Server ?? throw new InvalidOperationException("There is no server.");
        var file = await (progress is null ? server.Get(url, stop) : server.Get(url, progress, stop));
        stop.ThrowIfCancellationRequested();
        keep(file);
    }
}
