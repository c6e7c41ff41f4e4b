/*
 * Builds the cell of one gift and paints its state. The constructor creates the parts and settles
 * what depends only on the row, such as icon and amount; it does not call SetUI, which the column
 * does in its Refresh. SetUI derives the whole look from the properties of the other half of the
 * class and changes none of them, so it can run as often as needed, and must run after each change
 * of state.
 */
namespace Lumaren.Game;

public sealed partial class SSPItemController
{
    private const float Side = 144;

    private readonly Frame _paper = new("season/cell-free", (140, 140));
    private readonly Halo _halo = new(92, at: (0, 14));
    private readonly SeasonGift _icon = new(74, at: (0, 14));
    private readonly Caption _amount = new("", Lettering.Number with { Size = 28 }, (124, 36), at: (0, -46));
    private readonly Icon _lock = new("season/lock-shut", 48, at: (14, 14), anchor: Anchor.TopRight);
    private readonly Icon _tick = new("season/tick", 64, at: (18, 18), anchor: Anchor.TopRight);
    private readonly Icon _watch = new("ui/ad-white", 44, at: (12, 12), anchor: Anchor.TopRight);
    private readonly Dot _dot = new();
    /// <summary>
    /// Dims only the content of a taken gift. Paper, tick and lock lie outside it and stay clear.
    /// </summary>
    private readonly Group _faded = new();

    /// <summary>What can be taken stirs now and then.</summary>
    private readonly Liveliness _stirs = new("swing 6 1.2 1.6");

    internal SSPItemController(SeasonPassController screen, SSPRewardData row, bool isGold, float above)
        : base(isGold ? "Gold" + row.Level : "Free" + row.Level, (Side, Side), at: (0, above + Side / 2), anchor: Anchor.Top)
    {
        (_screen, _row, IsGold) = (screen, row, isGold);
        // Only a single gift has its quantity written below it. Several gifts, or none, leave the
        // text empty.
        var amount = Rewards is [var only] ? GameUtils.GetRewardQuantityFormat((REWARD_TYPE)only.type, only.quantity) : "";
        _amount.Label.Text = amount;
        _icon.Show(Rewards, isGold);
        // What has no number has the middle for itself.
        _icon.At = _halo.At = new(0, amount.Length > 0 ? 14 : 0);
        // Without a number the icon also grows by 1.3 to use the room.
        _icon.LocalScale = new(amount.Length > 0 ? 1 : 1.3f);
        _icon.Add(_stirs);
        var content = new Box("Content") { _faded, _halo, _icon, _amount };
        Add(new Button { Tapped = OnClick }.Grows(content));
        Add(_paper);
        Add(content);
        Add(_lock);
        Add(_tick);
        Add(_watch);
        Add(_dot);
        // A row may have gifts for gold passes only.
        Active = Rewards is not [{ type: (int)REWARD_TYPE.NONE }];
    }

    /// <summary>Shows whether it can be taken.</summary>
    internal void SetUI()
    {
        // A free gift that can be taken again for an ad does not count as done, so it gets neither
        // the tick nor the faded look.
        var isTaken = IsClaimed && !PaysAgain;
        // The order of the arms matters: ready goes before done. A free gift that waits for an ad
        // gives (false, true, false) and looks ready; a gold one without the pass gives (true,
        // false, false) and looks plain.
        _paper.Picture = Pictures.Get((IsGold, CanClaim || PaysAgain, isTaken) switch
        {
            (true, true, _) => "season/cell-gold-ready",
            (true, _, true) => "season/cell-gold-done",
            (true, _, _) => "season/cell-gold",
            (_, true, _) => "season/cell-free-ready",
            (_, _, true) => "season/cell-free-done",
            _ => "season/cell-free",
        });
        _faded.Opacity = isTaken ? 0.45f : 1;
        _tick.Active = isTaken;
        // After the purchase IsLocked is already false, but the lock stays until its opening has
        // been played.
        _lock.Active = IsLocked || _waitsForKey;
        _watch.Active = PaysAgain;
        // Only a gift that costs nothing more gets the dot and the swing; one offered for an ad
        // has just the watch sign.
        _dot.Active = _stirs.Enabled = CanClaim;
        // The swing may stop halfway, so the icon is set upright again.
        _icon.LocalAngle = 0;
    }
}
