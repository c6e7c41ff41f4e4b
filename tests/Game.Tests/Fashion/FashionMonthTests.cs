namespace Lumaren.Game.Tests.Fashion;

/// <summary>What the wardrobe offers of the things that events give.</summary>
public sealed class FashionMonthTests
{
    private const int Season = 2;
    private const int Week = 3;

    [Theory]
    [InlineData(Season, 12, true, 2025, 6, FashionOffer.Event)]  // given now, also by an event that began last year
    [InlineData(Season, 12, true, 2026, 6, FashionOffer.Event)]
    [InlineData(Season, 12, false, 2025, 6, FashionOffer.Buy)]   // of an earlier year
    [InlineData(Season, 12, false, 2026, 6, FashionOffer.Buy)]   // its season is over
    [InlineData(Season, 11, true, 2026, 5, FashionOffer.Buy)]    // of an earlier season
    [InlineData(Season, 13, true, 2026, 7, FashionOffer.None)]   // still to come
    [InlineData(Week, 12, true, 2025, 6, FashionOffer.Event)]
    [InlineData(Week, 12, true, 2026, 6, FashionOffer.Event)]
    [InlineData(Week, 13, true, 2026, 7, FashionOffer.None)]
    [InlineData(Week, 11, true, 2027, 6, FashionOffer.Locked)]   // of a later year, without an event now
    [InlineData(Week, 11, true, 2026, 5, FashionOffer.Buy)]
    public void What_events_give_can_be_bought_later(int state, int part, bool runs, int year, int month, object offer)
    {
        using var game = HeadlessGame.Start();
        var now = new FashionMonth(new DateTime(2026, 6, 15), new FashionEvent(12, runs, IsKnown: true), new FashionEvent(12, runs, IsKnown: true));
        var row = new TableFashion { ID = part, State = state, IDSeasonPass = part, IDEvent = part, Year = year, MonthSSP = month, MonthEvent = month };
        Assert.Equal((FashionOffer)offer, now.OfferOf(row));
    }

    [Fact]
    public void What_an_event_gives_stays_a_surprise_until_the_player_knows_it()
    {
        using var game = HeadlessGame.Start();
        var unknown = new FashionMonth(new DateTime(2026, 6, 15), new FashionEvent(12, Runs: true, IsKnown: false), new FashionEvent(12, Runs: false, IsKnown: false));
        Assert.True(unknown.IsHidden(new TableFashion { ID = 12, State = Season }));
        Assert.True(unknown.IsHidden(new TableFashion { ID = 12, State = Week, IDEvent = 12 }));
        Assert.False(unknown.IsHidden(new TableFashion { ID = 11, State = Season }));
    }
}
