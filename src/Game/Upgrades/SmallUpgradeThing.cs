/*
 * Shows on a small card the picture of the upgrade at its current rank, with a sign and a badge
 * for the coming effect. The constructor hands the picture to the base class and builds the parts
 * once; Show then switches and fills them.
 */
namespace Lumaren.Game;

/// <summary>The thing as it stands in the ward, and beside it what will be better.</summary>
public sealed class SmallUpgradeThing : UpgradeThing
{
    private readonly Image _thing = new() { KeepShape = true };
    private readonly Icon _effect = new("upgrades/effect-faster", 58, at: (54, 24));
    private readonly Box _badge;

    public SmallUpgradeThing() : base((212, 116), at: (0, 42))
    {
        Picture = new Box("Now", (104, 100), at: (-46, 0)) { _thing };
        _badge = MakeBadge((54, -28));
        Add(new Frame("upgrades/panel", (60, 60)));
        Add(Picture);
        Add(_effect);
        Add(_badge);
    }

    public override void Show(UpgradeItemBase item, UpgradeEffect effect)
    {
        _thing.Picture = UpgradePictures.Of(item.data, item.currentRank);
        _thing.Colour = Colour.White.WithOpacity(item.unlocked ? 1 : 0.3f);
        _effect.Active = item.unlocked && !item.maxedRank;
        if (_effect.Active)
        {
            _effect.Image.Picture = UpgradePictures.OfEffect(effect.Caption);
        }
        // Without the effect beside it, when locked or at the highest rank, the picture moves to
        // the middle.
        Picture.At = Picture.At with { X = _effect.Active ? -46 : 0 };
        ShowValue(_badge, _effect.Active ? effect : default);
    }
}
