namespace Lumaren.Game;

/// <summary>Downloads the art of seasons. A season whose art does not come is shown with what is built in.</summary>
public sealed class DownloadBundle : BundleQueue<DownloadBundle>
{
    protected override void OnSavedToDisk(DownLoadItem item)
    {
        base.OnSavedToDisk(item);
        SeasonPassManager.GoOn();
    }

    protected override void OnDownloadError(DownLoadItem item) => SeasonPassManager.GoOn();
}
