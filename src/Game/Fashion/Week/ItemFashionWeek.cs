/*
 * Draws one gift on the path of the fashion week, with the bar that leads to the next one, and
 * handles taps on it. The constructor builds the parts once and places them by level, then SetUI
 * chooses the pictures and marks for the current state. That state comes from the player's store:
 * EmeraldRank tells whether the gift is reached, HasClaimed whether it is gone. A successful claim
 * in OnClick runs SetUI again and hands over to the screen through GoOn.
 */
namespace Lumaren.Game;

/// <summary>A gift of the fashion week. A tap takes it, or tells what is in it.</summary>
public sealed class ItemFashionWeek : Box
{
    /// <summary>From one gift to the next.</summary>
    public const float Way = 302;

    private const float Width = 196;
    private const float Height = 270;

    private readonly FashionWeekController _screen;
    private readonly FashionWeekData _tier;
    private readonly Frame _paper = new("fashion-week/tier", (156, 180));
    private readonly Image _badge = new() { DrawnFor = new(54) };
    private readonly SeasonGift _gift = new(96, at: (0, 40));
    private readonly Caption _claim = new("Common/Claim", Lettering.Tab, (176, 44), at: (0, 1), anchor: Anchor.Bottom);
    private readonly Icon _tick = new("ui/check", 50, anchor: Anchor.Bottom);
    private readonly Icon _lock = new("ui/lock", 50, anchor: Anchor.Bottom);

    /// <summary>What can be taken stirs now and then.</summary>
    private readonly Liveliness _stirs = new("swing 6 1.2 1.6");

    /// <summary>
    /// Levels count from 1 and set the place from the left: level 1 stands at 14, level 2 at 316
    /// and level 3 at 618.
    /// </summary>
    internal ItemFashionWeek(FashionWeekController screen, FashionWeekData tier) : base("Tier" + tier.Level, (Width, Height), at: (Way * (tier.Level - 1) + 14, 0), anchor: Anchor.Left)
    {
        (_screen, _tier) = (screen, tier);
        var face = tier.Face;
        // Only a single thing gets a number. Face narrows a mixed gift down to its clothes, so
        // such a gift counts as one thing here; several things without clothes show no number.
        var amount = face is [var only] ? GameUtils.GetRewardQuantityFormat((REWARD_TYPE)only.type, only.quantity) : "";
        _gift.Show(face);
        _gift.Add(_stirs);
        // What has no number has more room.
        (_gift.LocalScale, _gift.At) = amount.Length > 0 ? (Vector2.One, new Vector2(0, 40)) : (new Vector2(1.2f), new Vector2(0, 26));
        // The last gift has no bar, as nothing follows it. The others get one of 302 - 196 + 28 =
        // 134, centred halfway to the next gift. At rank 5 the bars of levels 1 to 4 are full,
        // that of level 5 shows WayToNext and later ones are empty. SetUI does not refresh this
        // value.
        if (tier.Level < DataFashionWeek.Length)
        {
            Add(new ProgressBar(Way - Width + 2 * Hidden, at: (Way / 2, 0)) { Value = WayFrom(tier.Level) });
        }
        var content = new Box("Content")
        {
            new Halo(132, at: (0, 40)),
            _gift,
            new Caption(amount, Lettering.Number, (176, 44), at: (0, -46)),
            new Box("Badge", (70, 70), at: (0, 35), anchor: Anchor.Top) { _badge, new Caption(Words.Digits(tier.Level), Lettering.Tab, (60, 44)) },
            new Box("State", (Width, 50), at: (0, 2), anchor: Anchor.Bottom) { _claim, _tick, _lock },
        };
        Add(new Button { Tapped = OnClick }.Grows(content));
        // Added after the bar and before the content, so that the paper covers the ends of the bar
        // and the gift lies on the paper.
        Add(new Box("Paper") { _paper });
        Add(content);
        SetUI();
    }

    /// <summary>So much of each bar lies below the papers at its ends.</summary>
    private const float Hidden = 14;

    private static DataFashionWeek Store => DataManager.GetDataModel().fashionWeek;

    private bool IsReached => Store.EmeraldRank >= _tier.Level;

    /// <summary>It waits for the player.</summary>
    public bool CanTake => IsReached && !Store.HasClaimed(_tier.Level);

    /// <summary>How full the bar behind a gift is.</summary>
    private static float WayFrom(int level) => Store.EmeraldRank == level ? Store.WayToNext : Store.EmeraldRank > level ? 1 : 0;

    /// <summary>
    /// Exactly one of the three marks shows: claim when reached and not taken, tick when reached
    /// and taken, lock otherwise. Run it again whenever the claim or the rank changes.
    /// </summary>
    private void SetUI()
    {
        _paper.Picture = Pictures.Get(CanTake ? "fashion-week/tier-ready" : "fashion-week/tier");
        _badge.Picture = Pictures.Get(CanTake ? "fashion-week/badge-ready" : IsReached ? "fashion-week/badge-claimed" : "fashion-week/badge-locked");
        _stirs.Enabled = CanTake;
        // A gift that stops swinging halfway would otherwise stay tilted.
        _gift.LocalAngle = 0;
        (_claim.Active, _tick.Active, _lock.Active) = (CanTake, IsReached && !CanTake, !IsReached);
    }

    private void OnClick()
    {
        // Claim both tries and records, so the rewards are shown only if it succeeds. If it
        // refuses, a reached gift does nothing, and one not yet reached opens a bubble if it holds
        // more than one reward.
        if (Store.Claim(_tier))
        {
            SetUI();
            UIController.Instance.ShowRewards(_tier.Rewards, _screen.GoOn);
            EventManager.RaiseOnCheckShowNotiEvent();
        }
        else if (!IsReached && _tier.Rewards.Count > 1)
        {
            _screen.ShowBubble(_gift, _tier.Rewards);
        }
    }
}
