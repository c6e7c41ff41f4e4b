namespace Lumaren.Game;

/// <summary>What the server says of an event that comes each month: which one it is, and its days.</summary>
public class MonthConfig : EventConfig
{
    /// <summary>Its number, which never comes twice.</summary>
    public int id;

    /// <summary>The month whose tables and pictures it has; 0 leaves that to the calendar of this device.</summary>
    public int id_bundle;

    /// <summary>Where newer art than the built-in one can be fetched; empty when there is none.</summary>
    public string link_download = "";

    /// <summary>The state of that art.</summary>
    public string flag_download = "";

    /// <summary>The versions of the game for which it is meant, with commas; empty for all.</summary>
    public string version = "";

    /// <summary>It has begun, also by the clocks of this place.</summary>
    public bool HasBegun => TimeUtils.HasBegunHere(time_from);

    /// <summary>The art that is still to be fetched; nothing if all is there.</summary>
    /// <param name="name">What the bundle is called, without its number.</param>
    /// <param name="key">Under this name, with the number, its state is remembered.</param>
    public DownLoadItem? MissingArt(string name, string key)
    {
        var (bundle, kept) = (name + Words.Digits(id_bundle), key + Words.Digits(id_bundle));
        return link_download.Length == 0 || ArtBundles.IsCurrent(bundle, kept, flag_download) ? null : new(id, bundle, flag_download, kept, link_download);
    }

    protected override bool IsThere => version.Length == 0 || version.Split(',').Contains(GameVersion.Text);
}
