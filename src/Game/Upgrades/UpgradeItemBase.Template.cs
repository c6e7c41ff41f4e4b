/*
 * Builds the card of an upgrade item and redraws it from the item's current fields. Make must run
 * first, because it fills the control fields that Show, ShowPrice and the highlighting use. After
 * that OnSetUI refreshes rank, price and ad button and calls Show, which sets pictures, texts and
 * visibility and ends with ShowPrice. Taps on the buttons lead back into the buying code, which
 * changes the price or rank and has the card drawn again.
 */
namespace Lumaren.Game;

public abstract partial class UpgradeItemBase
{
    /// <summary>
    /// A row with more than six ranks still gets only five pips.
    /// </summary>
    private const int MostPips = 5;

    internal static readonly (float X, float Y) Large = (290, 660);
    internal static readonly (float X, float Y) Small = (244, 320);

    private readonly Frame _paper = new("upgrades/card", (80, 80));
    /// <summary>
    /// One sweep lasts TurnTime, the same span after which OnFrame swaps light and hand, so
    /// changing one alone would cut a sweep short.
    /// </summary>
    private readonly LightUI _light = new(TypeUI.Custom)
    {
        Sweep = LightSweep.Button with { Start = default, Pause = default, Duration = TurnTime },
        Enabled = false,
    };

    /// <summary>
    /// Made once per item; Show only swaps their pictures and hides the surplus.
    /// </summary>
    private readonly Icon[] _pips = [.. Enumerable.Range(0, MostPips).Select(static _ => new Icon("upgrades/pip-off", 60))];
    private Box _ranks = null!;
    private UpgradeThing _thing = null!;
    private Label _title = null!;
    private Label _level = null!;
    private Box _tip = null!;
    private Box _locked = null!;
    private Box _full = null!;

    public PushButton btnUpgrade = null!;

    /// <summary>An ad makes it cheaper.</summary>
    public PushButton btnAds = null!;

    public RoundButton btnInfo = null!;
    public Box objHand = null!;

    /// <summary>
    /// Decided by type alone, so it holds before any row has been read, as Make needs.
    /// </summary>
    private bool IsLarge => this is UpgradeNurseItem;

    /// <summary>
    /// Null reference until Make has set _thing; CompleteUpgrade animates this box.
    /// </summary>
    private Box objIcon => _thing.Picture;

    /// <summary>The card of an item: a large one for the nurse, whose things matter in every level.</summary>
    internal static Box Make(UpgradeItemBase item)
    {
        var isLarge = item.IsLarge;
        var (width, height) = isLarge ? Large : Small;
        item._thing = isLarge ? new LargeUpgradeThing() : item is UpgradeDoctorItem ? new DoctorUpgradeThing() : new SmallUpgradeThing();
        item._ranks = new Box("Ranks", (200, 36), at: (0, isLarge ? 122 : 102), anchor: Anchor.Bottom) { new Row(-28) };
        Array.ForEach(item._pips, item._ranks.Add);
        // Both variants end up in _tip, so Show can switch them without knowing the size.
        item._tip = !isLarge ? new Note("Upgrade/Recommended", 160, at: (14, 16), anchor: Anchor.TopLeft, paper: "ui/label-rose")
            : new Box("Best", (width - 4, 54), at: (0, -3), anchor: Anchor.Top)
            {
                new Frame("upgrades/ribbon", (80, 54)),
                new Icon("upgrades/first", 58, at: (32, -2), anchor: Anchor.Left),
                new Caption("Upgrade/Recommended", Lettering.Tab, (width - 90, 46), at: (28, 0)),
            };
        // The item joins the box before the title and buttons below have been stored by Into, so
        // Show may only run once this whole initialiser is through.
        return new Box(item.GetType().Name, (width, height))
        {
            item._paper,
            item._light,
            item,
            item._tip,
            new Caption("", isLarge ? Lettering.Heading : Lettering.OpenTab, (width - 84, 46),
                at: (isLarge ? 0 : -24, isLarge ? -62 : -16), anchor: Anchor.Top, align: isLarge ? Anchor.Centre : Anchor.Left).Into(out item._title),
            new RoundButton("ui/info", at: (4, isLarge ? -44 : 10), anchor: Anchor.TopRight) { Tapped = item.OnClickBtnInfo }.Times(0.56f).Into(out item.btnInfo),
            item._thing,
            new Box("Locked")
            {
                new Icon("ui/lock", 70, at: (0, 34)),
                new Caption("", Lettering.Heading with { Colour = Palette.Quiet }, (width - 30, 44), at: (0, 40), anchor: Anchor.Bottom).Into(out item._level),
            }.Into(out item._locked),
            item._ranks,
            new PushButton("", ButtonColour.Blue, "ui/coin", isLarge ? (250, 100) : (206, 80), at: (0, 18), anchor: Anchor.Bottom)
                { Buys = item.OnClickBtnUpgrade }.Into(out item.btnUpgrade),
            new PushButton("", ButtonColour.Blue, "ui/ad-white", (190, 76), at: (isLarge ? 0 : -50, isLarge ? 118 : 98), anchor: Anchor.Bottom)
                { Tapped = item.OnClickBtnWatch }.Times(isLarge ? 0.7f : 0.58f).Into(out item.btnAds),
            new Box("Full", (width, 60), at: (0, 24), anchor: Anchor.Bottom)
            {
                new Row(6),
                new Icon("ui/check", 48),
                new Caption("Upgrade/Full", Lettering.Heading, (150, 50)),
            }.Into(out item._full),
            new Box("Hand", (64, 64), at: (isLarge ? 84 : 74, 32), anchor: Anchor.Bottom) { new Image("level/hand") { DrawnFor = new(64) } }.Into(out item.objHand).Later(),
        };
    }

    /// <summary>Shows the item as it is now.</summary>
    private void Show()
    {
        // OnSetUI counts a maxed item as unlocked, so exactly one of price button, full mark and
        // lock is visible.
        var isOpen = unlocked && !maxedRank;
        // An item can stay recommended after its last rank; it then loses ribbon and coloured
        // paper.
        var isBest = isRecommend && isOpen;
        _paper.Picture = Pictures.Get(!unlocked ? "upgrades/card-off" : isBest ? "upgrades/card-best" : "upgrades/card");
        _title.SetTextI18n("Upgrade/" + data.NameKey);
        _title.Colour = unlocked ? Palette.Ink : Palette.Quiet;
        // At the highest rank there is no next one to describe, hence the default effect.
        _thing.Show(this, maxedRank ? default : UpgradeRules.Effect(data, currentRank));
        (_tip.Active, btnUpgrade.Active, btnInfo.Active, _full.Active, _locked.Active) = (isBest, isOpen, unlocked, maxedRank, !unlocked);
        _level.SetTextI18n("Upgrade/Unlock", I18nExtension.Number(data.LevelUnlock));
        for (var i = 0; i < MostPips; i++)
        {
            // One pip stands for each step between ranks. With MaxRank 4 and rank 2, three pips
            // show: the first filled, the second marked as next, the third off.
            _pips[i].Active = unlocked && i < data.MaxRank - 1;
            _pips[i].Image.Picture = Pictures.Get(
                i < currentRank - 1 ? "upgrades/pip" : i == currentRank - 1 ? "upgrades/pip-next" : "upgrades/pip-off");
        }
        // On the card is room for one of them.
        _ranks.Active = !btnAds.Active;
        ShowPrice(isBest);
    }

    private void ShowPrice(bool isBest)
    {
        // A price still counting down would overwrite the label set below. The ad handler starts
        // its own tween only after Show, so that one survives.
        _sinking?.Stop();
        // Only colours the button; UpgradeItem checks the coins again when tapped.
        var canPay = IsGemPrice ? GameUtils.CheckEnoughGem(currentPrice, out _) : GameUtils.CheckEnoughCoin(currentPrice, out _);
        btnUpgrade.Label.Text = currentPrice == 0
            ? I18nExtension.GetTextI18n("Common/Free").ToUpperInvariant()
            : Words.Number(currentPrice);
        // A free rank shows the word alone, without a currency icon.
        btnUpgrade.Icon!.Active = currentPrice > 0;
        btnUpgrade.Icon.Image.Picture = Pictures.Get(IsGemPrice ? "ui/gem" : "ui/coin");
        // The first match wins: too expensive is off even for the best item, and green for best or
        // free comes before the currency colours.
        btnUpgrade.Colour = !canPay ? ButtonColour.Off : isBest || currentPrice == 0 ? ButtonColour.Green : IsGemPrice ? ButtonColour.Violet : ButtonColour.Blue;
        // The cut of a single ad, not the sum: at 20 per cent, 500 falls to 400 and then to 320,
        // while the label stays the same.
        btnAds.Label.Text = "-" + Words.Percent(AdRules.Reward);
    }

    private void OnClickBtnInfo() => UIController.Instance.InitUIDetail(data);
}
