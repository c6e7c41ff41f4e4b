namespace Lumaren.Game;

/// <summary>The middle of an upgrade's card: the thing itself, and what its next rank makes of it.</summary>
public abstract class UpgradeThing((float X, float Y) size, (float X, float Y) at) : Box("Thing", size, at)
{
    private readonly Caption _value = new("", Lettering.Tab, (84, 42));

    /// <summary>What pops when the rank rises.</summary>
    public Box Picture { get; protected init; } = null!;

    public abstract void Show(UpgradeItemBase item, UpgradeEffect effect);

    /// <summary>Room for a number on green.</summary>
    protected Box MakeBadge((float X, float Y) at) => new("Value", (92, 46), at) { new Frame("upgrades/value", (60, 52)), _value };

    /// <summary>The number that the next rank brings.</summary>
    protected void ShowValue(Box badge, UpgradeEffect effect) => ShowValue(badge, effect.Value is null ? "" : effect.Text);

    protected void ShowValue(Box badge, string value)
    {
        _value.Label.Text = value;
        badge.Active = value.Length > 0;
    }
}
