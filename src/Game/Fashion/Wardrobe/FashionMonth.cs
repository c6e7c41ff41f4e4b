namespace Lumaren.Game;

/// <summary>What the month means for parts that events give. Once their event is over, they cost gems like all others.</summary>
/// <param name="Today">The date on the player's calendar.</param>
/// <param name="Season">The part that the season pass gives, and how it runs.</param>
/// <param name="Week">The same of the fashion week.</param>
public sealed record FashionMonth(DateTime Today, FashionEvent Season, FashionEvent Week)
{
    private const int Free = 0;
    private const int Shop = 1;
    private const int SeasonPass = 2;
    private const int FashionWeek = 3;

    public static FashionMonth Now() => new(
        Clock.UtcNow.LocalDateTime,
        new FashionEvent(SeasonPassManager.IDFashion, SeasonPassManager.CanShowButton(), GameUtils.CheckUnlockFeature(GameSetting.LevelUnlock_SSP), SeasonPassManager.Event.SecondsLeft),
        new FashionEvent(
            DataFashionWeek.Month?.IDFashion ?? 0, DataFashionWeek.CanShowButton(), DataFashionWeek.KnowsThisMonth, DataFashionWeek.Event.SecondsLeft));

    /// <summary>What can be done about a part that the player does not own.</summary>
    public FashionOffer OfferOf(TableFashion part) => part.State switch
    {
        Free => FashionOffer.Free,
        Shop => FashionOffer.Buy,
        _ when EventOf(part) is not null => FashionOffer.Event,
        SeasonPass or FashionWeek when Today.Year > part.Year => FashionOffer.Buy,
        SeasonPass => OfferOfSeason(part),
        FashionWeek => OfferOfWeek(part),
        _ => FashionOffer.None,
    };

    /// <summary>The event that gives this part now, if there is one.</summary>
    public FashionEvent? EventOf(TableFashion part) => part.State switch
    {
        SeasonPass when part.ID == Season.Part && Season is { Runs: true, IsKnown: true } => Season,
        FashionWeek when part.ID == Week.Part && Week.Runs => Week,
        _ => null,
    };

    /// <summary>It stays a surprise until the player knows its event.</summary>
    public bool IsHidden(TableFashion part) => part.State switch
    {
        SeasonPass => part.ID == Season.Part && !Season.IsKnown,
        FashionWeek => part.ID == Week.Part && !Week.Runs && !(part.IDEvent == Week.Part && Week.IsKnown),
        _ => false,
    };

    private FashionOffer OfferOfSeason(TableFashion part) =>
        Season.Part > part.IDSeasonPass || part.IDSeasonPass == Season.Part && !Season.Runs || part.MonthSSP < Today.Month ? FashionOffer.Buy
        : FashionOffer.None;

    private FashionOffer OfferOfWeek(TableFashion part) =>
        part.IDEvent >= Week.Part && (part.IDEvent != Week.Part || Week.Runs) && part.MonthEvent >= Today.Month ? FashionOffer.None
        : Today.Year < part.Year ? FashionOffer.Locked
        : FashionOffer.Buy;
}
