namespace Lumaren.Game;

/// <summary>
/// Downloads bundles of art one after another. What does not arrive, or is damaged, stays in the queue, and the art before it
/// stays as well.
/// </summary>
public abstract class BundleQueue<T> : SingletonPersistent<T> where T : BundleQueue<T>
{
    private readonly OrderedDictionary<int, DownLoadItem> _waiting = [];

    /// <summary>Written on another thread.</summary>
    private volatile float _share;

    /// <summary>What is being downloaded now.</summary>
    public DownLoadItem? itemDownloading { get; private set; }

    /// <summary>How much of it has come, from 0 to 1.</summary>
    public float Share => _share;

    /// <summary>So many addresses have failed in a row.</summary>
    protected int Failures { get; private set; }

    /// <summary>Adds a bundle, unless it is on its way, and goes on with the queue.</summary>
    public void Queue(DownLoadItem item)
    {
        if (itemDownloading?.ID != item.ID)
        {
            _waiting[item.ID] = item;
        }
        CanAutoDownloadBundle();
    }

    /// <summary>Downloads what is in the queue, unless that is under way.</summary>
    public void CanAutoDownloadBundle()
    {
        if (itemDownloading is null)
        {
            if (Failures > 0 && _waiting.Count > 1)
            {
                // What has failed does not keep the others waiting.
                var (id, failed) = _waiting.GetAt(0);
                _waiting.RemoveAt(0);
                _waiting.Add(id, failed);
            }
            Failures = 0;
            Next();
        }
    }

    /// <summary>The art is there.</summary>
    protected virtual void OnSavedToDisk(DownLoadItem item) => ArtBundles.Open(item.Name);

    /// <summary>An address has failed. Nothing more happens by itself.</summary>
    protected virtual void OnDownloadError(DownLoadItem item) { }

    /// <summary>Goes on once the world can be reached.</summary>
    protected IEnumerator<Wait> Reload()
    {
        yield return Wait.Until(static () => Connection.IsThere);
        CanAutoDownloadBundle();
    }

    /// <summary>Tries the first bundle of the queue, each time at its next address.</summary>
    protected void Next()
    {
        itemDownloading = _waiting.Values.FirstOrDefault();
        _share = 0;
        if (itemDownloading is { } item)
        {
            var folder = ArtBundles.Folder;
            Run(DownloadHandle.Download(
                item.Links[Failures % item.Links.Length], item.timeOut, file => ArtBundles.Keep(item.Name, file, folder),
                () => Save(item), () => Fail(item), share => _share = share));
        }
    }

    private void Save(DownLoadItem item)
    {
        ServerFiles.Note(item.PlayerPrefsKey, item.IDBundle);
        if (item.UserKeyDownHos is { } key)
        {
            ServerFiles.Note(key, Words.Digits(item.flagUser));
        }
        _waiting.Remove(item.ID);
        (itemDownloading, Failures) = (null, 0);
        OnSavedToDisk(item);
        Next();
    }

    private void Fail(DownLoadItem item)
    {
        (itemDownloading, Failures) = (null, Failures + 1);
        OnDownloadError(item);
    }
}
