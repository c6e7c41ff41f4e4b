namespace Lumaren.Game;

/// <summary>Downloads the art of fashion weeks. The server's next word about the week lets it begin.</summary>
public sealed class DownloadBundleFashionWeek : BundleQueue<DownloadBundleFashionWeek>;
