namespace Lumaren.Game;

/// <summary>The middle of an upgrade's card: the thing itself, and what its next rank makes of it.</summary>
public abstract class UpgradeThing((float X, float Y) size, (float X, float Y) at) : Box("Thing", size, at)
{
    private readonly Caption _value = new("", Lettering.Tab, (84, 42));

    /// <summary>What pops when the rank rises.</summary>
    public Box Picture { get; protected init; } = null!;

    public abstract void Show(UpgradeItemBase item, UpgradeEffect effect);

    /// <summary>The number that a rank brings, on green.</summary>
    protected Box MakeBadge((float X, float Y) at) => new("Value", (92, 46), at) { new Frame("upgrades/value", (60, 52)), _value };

    protected void ShowValue(Box badge, UpgradeEffect effect)
    {
        _value.Label.Text = effect.Value is null ? "" : effect.Text;
        badge.Active = _value.Label.Text.Length > 0;
    }
}
