using System.Security.Cryptography;
using System.Text;

namespace Lumaren.Game;

/// <summary>
/// Players' own pictures. Each is fetched once: it stays in memory for the run, and as a file on this device. What is no picture
/// leaves no file.
/// </summary>
public sealed class SocialResouces : SingletonPersistent<SocialResouces>
{
    private const int LargestFile = 2 << 20;
    private const int MostPixels = 1024;
    private const double LongestWait = 10;
    private const double DaysKept = 4;

    /// <summary>So wide are the faces from which players choose.</summary>
    private const float FaceWidth = 52;

    private Dictionary<string, Picture> dictUserProfileAvatars = [];

    private static string Folder => Path.Combine(World.Current.Options.DataFolder, "user_datas");

    /// <param name="avatarUrl">Where the picture lies.</param>
    /// <param name="onLoaded">Hears of it, at once or later. Without a picture nobody is called.</param>
    public static void Load(string avatarUrl, Action<Picture> onLoaded)
    {
        if (IsInstanced)
        {
            Instance.LoadFaceBookOrGoogleAvatar(avatarUrl, onLoaded);
        }
    }

    public void LoadFaceBookOrGoogleAvatar(string avatarUrl, Action<Picture> onLoaded)
    {
        var key = CreateMD5Hash(avatarUrl);
        if (dictUserProfileAvatars.TryGetValue(key, out var known))
        {
            onLoaded(known);
        }
        else if (ReadKept(key) is { } kept)
        {
            dictUserProfileAvatars[key] = kept;
            onLoaded(kept);
        }
        else if (Uri.TryCreate(avatarUrl, UriKind.Absolute, out var address) && (address.Scheme == Uri.UriSchemeHttp || address.Scheme == Uri.UriSchemeHttps))
        {
            Run(Download(address, key, onLoaded));
        }
    }

    public void ClearAvatarCache() => dictUserProfileAvatars = [];

    protected override void OnStart()
    {
        EventManager.onLogoutEvent += ClearAvatarCache;
        ClearCacheFiles();
    }

    protected override void OnDestroy() => EventManager.onLogoutEvent -= ClearAvatarCache;

    /// <summary>Whoever is not met any more needs no room on the device, and others may have new pictures by now.</summary>
    private static void ClearCacheFiles()
    {
        try
        {
            foreach (var file in new DirectoryInfo(Folder) is { Exists: true } folder ? folder.GetFiles() : [])
            {
                if ((Clock.UtcNow.UtcDateTime - file.LastWriteTimeUtc).TotalDays >= DaysKept)
                {
                    file.Delete();
                }
            }
        }
        catch (Exception wrong) when (wrong is IOException or UnauthorizedAccessException)
        {
            // Then it goes the next time.
        }
    }

    private static string CreateMD5Hash(string address) => Convert.ToHexStringLower(MD5.HashData(Encoding.ASCII.GetBytes(address)));

    private static Picture? Read(string key, byte[] file) => Photo.ReadRound("photos/" + key, file, MostPixels, FaceWidth);

    private static Picture? ReadKept(string key)
    {
        try
        {
            var path = PathOf(key);
            return File.Exists(path) ? Read(key, File.ReadAllBytes(path)) : null;
        }
        catch (Exception wrong) when (wrong is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    private static string PathOf(string key) => Path.Combine(Folder, key + ".jpg");

    private static void Keep(string key, byte[] file)
    {
        try
        {
            Directory.CreateDirectory(Folder);
            File.WriteAllBytes(PathOf(key), file);
        }
        catch (Exception wrong) when (wrong is IOException or UnauthorizedAccessException)
        {
            // Then it is fetched again the next time.
        }
    }

    private IEnumerator<Wait> Download(Uri address, string key, Action<Picture> onLoaded)
    {
        using var stop = new CancellationTokenSource();
        if (Connection.Server?.GetSmall(address, LargestFile, stop.Token) is not { } coming)
        {
            yield break;
        }
        var end = Clock.RealTime + LongestWait;
        yield return Wait.Until(() => coming.IsCompleted || Clock.RealTime >= end);
        stop.Cancel();
        if (coming.IsCompletedSuccessfully && Read(key, coming.Result) is { } picture)
        {
            Keep(key, coming.Result);
            dictUserProfileAvatars[key] = picture;
            onLoaded(picture);
        }
    }
}
