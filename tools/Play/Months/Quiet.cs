using Lumaren.Play.Lives;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Months;

/// <summary>Tells how often the village asks for something, and whether that is too often.</summary>
internal sealed class Quiet(Report report)
{
    private const int FirstForOffers = 15;

    /// <summary>So many visits somebody needs to look around a new hospital.</summary>
    private const int UntilAtHome = 3;

    private const int LongAbsence = 6;

    /// <summary>Those that open by themselves some time, or after gifts of the fashion week. The packs of June never do.</summary>
    private readonly HashSet<string> _offers = [.. MapFeatures.All.Where(static feature => feature is { IsOffer: true, CanAutoShowPopup: not null, Name: not "SummerKickoffPack" })
        .Select(static feature => "UI" + feature.Name), "UIFashionWeekIAP", "UIFashionWeekIAPEmerald"];

    /// <param name="months">Lives of people who play every day.</param>
    /// <param name="returning">Lives of people who are away for a week now and then.</param>
    public void Judge(MonthResult[] months, MonthResult[] returning)
    {
        VisitRecord[] visits = [.. months.SelectMany(static month => month.Visits)];
        var wins = visits.Count(static visit => visit.Came == "won");
        foreach (var (popup, count) in visits.SelectMany(static visit => visit.Popups).CountBy(static popup => popup).OrderByDescending(static each => each.Value))
        {
            report.Add([new("opened in a month", count / (double)months.Length)], popup);
        }
        report.Add(
        [
            new("offers that never come", _offers.Count(offer => !visits.Any(visit => visit.Popups.Contains(offer))), Most: 0),
            new("offers below level 15", visits.Where(static visit => visit.Level < FirstForOffers).Sum(Offers), Most: 0),
            new("wins for an offer", wins / (double)Math.Max(1, visits.Sum(Offers)), Least: 4),
            new("visits with two", Share(visits.Select(Offers)), "%", Most: 2),
            new("more than three popups", 100.0 * visits.Count(static visit => visit.Popups.Count > 3) / visits.Length, "%", Most: 2),
        ]);
        var early = visits.Count(visit => (visit.Ad || Surprises(visit) > 0) && (visit.Level < FirstForOffers || visit.Came == "start"));
        report.Add(
        [
            new("wins for a surprise", wins / (double)Math.Max(1, visits.Sum(Surprises)), Least: 10),
            new("wins for an ad", wins / (double)Math.Max(1, visits.Count(static visit => visit.Ad)), Least: 10),
            new("too early", early, Most: 0),
        ]);
        JudgeOffersInARow([.. months.SelectMany(static month => InNewHospitals(month.Visits))], [.. returning.SelectMany(static month => AfterAbsence(month.Visits))]);
    }

    private static int Surprises(VisitRecord visit) => visit.Popups.Count(static popup => popup == "UIMysteriousGift");

    /// <summary>How many of a hundred numbers of offers are more than one.</summary>
    private static double Share(IEnumerable<int> offers) => 100 * offers.Average(static count => count > 1 ? 1.0 : 0);

    /// <summary>The first visits to each hospital after the first one.</summary>
    private static IEnumerable<VisitRecord[]> InNewHospitals(IReadOnlyList<VisitRecord> visits) =>
        visits.GroupBy(static visit => visit.Hospital).Where(static hospital => hospital.Key > 1).Select(static hospital => hospital.Take(UntilAtHome).ToArray());

    private static IEnumerable<VisitRecord> AfterAbsence(IReadOnlyList<VisitRecord> visits) =>
        visits.Zip(visits.Skip(1)).Where(static pair => (pair.Second.Date - pair.First.Date).TotalDays > LongAbsence).Select(static pair => pair.Second);

    private int Offers(VisitRecord visit) => visit.Popups.Count(_offers.Contains);

    /// <summary>Whoever has just arrived somewhere is left in peace: nine of ten meet one offer at most.</summary>
    private void JudgeOffersInARow(VisitRecord[][] arrivals, VisitRecord[] returns)
    {
        report.Add(
        [
            new("new hospitals", arrivals.Length),
            new("with two offers", Share(arrivals.Select(visits => visits.Sum(Offers))), "%", Most: 10, Tries: arrivals.Length),
            new("returns after a week", returns.Length),
            new("with two offers ", Share(returns.Select(Offers)), "%", Most: 10, Tries: returns.Length),
        ]);
        foreach (var (arrival, count) in returns.Select(static visit => new[] { visit }).Concat(arrivals).CountBy(Describe).Where(static each => each.Key.Contains(',', StringComparison.Ordinal)).OrderByDescending(static each => each.Value))
        {
            report.Add([new("met together", count)], arrival);
        }
    }

    /// <summary>"hospital 2: UIStarterPack, UIGreatDeals".</summary>
    private string Describe(VisitRecord[] visits) =>
        $"hospital {visits[0].Hospital}: {string.Join(", ", visits.SelectMany(static visit => visit.Popups).Where(_offers.Contains))}";
}
