namespace Lumaren.Game;

/// <summary>Downloads what there is to wear. It tries again and again, after pauses that grow.</summary>
public sealed class DownloadBundleFashion : BundleQueue<DownloadBundleFashion>
{
    private const string Name = "fashion";
    private const string Key = "DownloadBundleFashion";
    private const int OnlyOne = 1;
    private const double FirstPause = 5;
    private const double LongestPause = 600;

    /// <summary>It will try again by itself.</summary>
    private bool _isResting;

    /// <summary>Fetches the outfits if the server has newer ones.</summary>
    public void CanDownLoadFashion()
    {
        var table = GameConfigManager.Instance.tableFashions;
        string[] links = [.. ((string[])[table.Link1And, table.Link2And, table.Link3And]).Where(static link => link.Length > 0)];
        if (!ArtBundles.IsCurrent(Name, Key, table.flagDownload) && links.Length > 0 && itemDownloading is null && !_isResting)
        {
            Queue(new(OnlyOne, Name, table.flagDownload, Key, links) { timeOut = 300 });
        }
    }

    protected override void OnSavedToDisk(DownLoadItem item)
    {
        base.OnSavedToDisk(item);
        ConnectDB.LoadDataFashion();
    }

    protected override void OnDownloadError(DownLoadItem item) => Run(TryAgain());

    private IEnumerator<Wait> TryAgain()
    {
        _isResting = true;
        yield return Wait.RealSeconds((float)Math.Min(LongestPause, FirstPause * Math.Pow(2, Failures - 1)));
        yield return Wait.Until(static () => Connection.IsThere);
        _isResting = false;
        Next();
    }
}
