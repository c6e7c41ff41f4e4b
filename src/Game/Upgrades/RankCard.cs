using System.Globalization;

namespace Lumaren.Game;

/// <summary>How an upgrade is at one of its ranks.</summary>
public sealed class RankCard : Box
{
    private readonly Frame _paper = new("upgrades/card", (80, 80));
    private readonly Image _thing = new() { KeepShape = true };
    private readonly Caption _rank = new("", Lettering.Number with { Size = 40 }, (150, 50), at: (0, -68));
    private readonly Icon _faster = new("upgrades/effect-faster", 58, at: (0, -64));
    private readonly Icon _owned = new("ui/check", 48, at: (-4, 4), anchor: Anchor.TopLeft);

    public RankCard() : base("Rank", (180, 200))
    {
        Add(_paper);
        Add(new Box("Thing", (140, 120), at: (0, 24)) { _thing });
        Add(_rank);
        Add(_faster);
        Add(_owned);
    }

    /// <param name="item">The upgrade.</param>
    /// <param name="rank">The rank that this card is about.</param>
    /// <param name="owned">The rank that the player has.</param>
    public void Show(UpgradeItemData item, int rank, int owned)
    {
        Active = rank <= item.MaxRank;
        _paper.Picture = Pictures.Get(rank <= owned ? "upgrades/card" : rank == owned + 1 ? "upgrades/card-best" : "upgrades/card-off");
        _thing.Picture = UpgradePictures.Of(item, rank);
        // What has places is called by their number: a ward begins with two beds. Ranks above that only work faster.
        var hasPlaces = item.EffectProperty1 == "From_to";
        _faster.Active = hasPlaces && rank > item.Property1.Count;
        _rank.Label.Text = _faster.Active ? "" : (hasPlaces ? item.Property1[rank - 1] : rank - item.EmptyRanks).ToString(CultureInfo.InvariantCulture);
        _rank.Label.Colour = rank <= owned + 1 ? Palette.Ink : Palette.Quiet;
        _owned.Active = rank <= owned;
    }
}
