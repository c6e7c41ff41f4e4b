namespace Lumaren.Game;

/// <summary>How many emeralds the player has, how many the next gift takes, and what it is.</summary>
public sealed class EmeraldProgress : Box
{
    private readonly Caption _emeralds = new("", Lettering.Heading, (136, 56), at: (74, 0), anchor: Anchor.Left);
    private readonly ProgressBar _bar = new(420, at: (-138, 0), anchor: Anchor.Right);
    private readonly SeasonGift _gift = new(80, anchor: Anchor.Right);
    private readonly Icon _arrow = new("ui/arrow", 40, at: (-85, 0), anchor: Anchor.Right);

    public EmeraldProgress((float X, float Y) at = default) : base("Progress", (790, 80), at)
    {
        Add(new Icon("fashion/emerald", 78, anchor: Anchor.Left));
        Add(_emeralds);
        Add(_bar);
        Add(_arrow);
        Add(_gift);
    }

    public void Show()
    {
        var week = DataManager.GetDataModel().fashionWeek;
        _bar.Value = week.WayToNext;
        _emeralds.Label.SetTextI18n(week.Next is { } next ? $"{Words.Digits(week.CollectEmerald)}/{Words.Digits(next.Point)}" : "SeasonPass/Completed");
        // At the end the last gift is still seen.
        _gift.Show((week.Next ?? DataFashionWeek.Tiers[^1]).Face);
        _arrow.Active = week.Next is not null;
    }
}
