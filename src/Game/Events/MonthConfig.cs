namespace Lumaren.Game;

/// <summary>What the server says of an event that comes each month: which one it is, and its days.</summary>
public class MonthConfig : EventConfig
{
    /// <summary>Its number, which never comes twice.</summary>
    public int id;

    /// <summary>The month whose tables and pictures it has; 0 leaves that to the calendar of this device.</summary>
    public int id_bundle;

    /// <summary>The versions of the game for which it is meant, with commas; empty for all.</summary>
    public string version = "";

    /// <summary>It has begun, also by the clocks of this place.</summary>
    public bool HasBegun => TimeUtils.HasBegunHere(time_from);

    protected override bool IsThere => version.Length == 0 || version.Split(',').Contains(GameVersion.Text);
}
