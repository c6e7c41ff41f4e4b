/*
 * Shows an upgrade's picture at its present rank and, below it, the larger picture of the next.
 * All that concerns the next rank sits in one box, so Show hides it at a single stroke while the
 * item is locked.
 */
namespace Lumaren.Game;

/// <summary>How it is now, an arrow, and how it will be.</summary>
public sealed class LargeUpgradeThing : UpgradeThing
{
    private readonly Image _now = new() { KeepShape = true };
    private readonly Image _next = new() { KeepShape = true };
    private readonly Caption _words = new("", Lettering.OpenTab, (264, 44), at: (0, -158));
    /// <summary>
    /// Turned by 180 degrees because the picture points up, while the next state stands below the
    /// present one.
    /// </summary>
    private readonly Icon _arrow = new("upgrades/arrow-up", 48, at: (0, 78)) { LocalAngle = 180 };
    private readonly Box _badge;
    private readonly Box _change;

    public LargeUpgradeThing() : base((260, 430), at: (0, 26))
    {
        Picture = new Box("Next", (150, 150), at: (0, -40)) { _next };
        _badge = MakeBadge((84, -104));
        _change = new Box("Change")
        {
            _arrow,
            new Halo(190, at: (0, -40)),
            Picture,
            _badge,
            _words,
        };
        Add(new Box("Now", (120, 88), at: (0, 146)) { _now });
        Add(_change);
    }

    public override void Show(UpgradeItemBase item, UpgradeEffect effect)
    {
        _change.Active = item.unlocked;
        _arrow.Active = !item.maxedRank;
        _now.Picture = item.maxedRank ? null : UpgradePictures.Of(item.data, item.currentRank);
        _now.Colour = item.maxedRank ? Colour.Clear : Colour.White;
        // With MaxRank 5, rank 3 gives 4, but rank 5 gives Min(6, 5) = 5, so the large picture
        // stays on the last rank.
        _next.Picture = UpgradePictures.Of(item.data, Math.Min(item.currentRank + 1, item.data.MaxRank));
        _words.Label.SetTextI18n(item.maxedRank ? "" : "Upgrade/" + effect.Caption);
        ShowValue(_badge, effect);
    }
}
