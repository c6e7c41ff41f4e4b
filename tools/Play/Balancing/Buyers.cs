using Lumaren.Play.Simulations;
using Figure = Lumaren.Play.Simulations.Figure;

namespace Lumaren.Play.Balancing;

/// <summary>Lets people who buy odd things play all levels of a hospital: nothing that can be bought may lead into a dead end.</summary>
internal sealed class Buyers(PlayOptions options, Report report, Workers workers)
{
    /// <summary>They come in groups: a next one only if chance may have kept a share out of its limits.</summary>
    private const int Group = 25;
    private const int MostCareers = 50;
    private const int Patience = 5;

    public void Judge(int first, int last)
    {
        var most = Math.Min(options.Runs, MostCareers);
        CareerResult[] careless = [], greedy = [];
        Figure[][] rows;
        do
        {
            int[] seeds = [.. Enumerable.Range(careless.Length + 1, Math.Min(Group, most - careless.Length))];
            var all = workers.DoAll([.. ((Buyer[])[Buyer.Careless, Buyer.Greedy]).SelectMany(buyer => seeds.Select(seed => new Career(options.Hospital, first, last, seed, buyer)))]);
            (careless, greedy) = ([.. careless, .. all[..seeds.Length]], [.. greedy, .. all[seeds.Length..]]);
            rows = [.. Enumerable.Range(0, last - first + 1).Select(place => Measure(first, place, careless, greedy))];
        }
        while (careless.Length < most && rows.Any(static row => Array.Exists(row, static figure => figure.IsDoubtful)));
        JudgeGems([.. careless, .. greedy]);
        Array.ForEach(rows, row => report.Add(row));
    }

    private Figure[] Measure(int first, int place, CareerResult[] careless, CareerResult[] greedy) =>
    [
        new("level", first + place),
        new("careless buyer", WonWithin(careless, place, attempts: 1), "%", IsTest(place + 1) ? 25 : 40, Tries: careless.Length),
        new("within five", WonWithin(careless, place, Patience), "%", 90, Tries: careless.Length),
        new("greedy buyer", WonWithin(greedy, place, attempts: 1), "%"),
        new("within five ", WonWithin(greedy, place, Patience), "%", 90, Tries: greedy.Length),
    ];

    /// <summary>Later hospitals ask more of players in each fifth and tenth level.</summary>
    private bool IsTest(int place) => options.Hospital > 1 && place % 5 == 0;

    /// <summary>Whoever saves all gems of the first ward can dress the nurse anew from head to toe.</summary>
    private void JudgeGems(CareerResult[] careers)
    {
        using var game = HeadlessGame.Start();
        var outfit = Enumerable.Range(0, ConnectDB.GetTableFashion(1)!.Count)
            .Select(static id => FashionKind.All.Sum(kind => kind.Parts[id].Price)).Where(static price => price > 0).Min();
        report.Add([new("gems of the ward", careers.Average(static career => career.Gems), Least: options.Hospital == 1 ? outfit : null)]);
    }

    private static double WonWithin(CareerResult[] careers, int place, int attempts) =>
        100 * careers.Average(career => career.Attempts[place] <= attempts ? 1.0 : 0);
}
