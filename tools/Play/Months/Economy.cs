/*
 * Plays many simulated months in worker processes, then prints and judges what gifts, ads and play
 * money add to the coins that levels pay. Run takes the level notes first, because the price
 * tables and each Month read them. ShowPrices sets costs against that pay in a game of its own.
 * Live then runs the months and reports their faults. Quiet judges the popups, JudgeGifts the
 * coins by ward and source, and ShowDay prints one day as a sample.
 */
using System.Globalization;
using Lumaren.Play.Lives;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Months;

/// <summary>Lives through a month with people who take what is free, watch ads or spend play money, and tells whether the village is fair and quiet.</summary>
internal sealed class Economy(PlayOptions options, Report report)
{
    /// <summary>
    /// Used as the length of an absence, too: it must leave a gap of more than the six days by
    /// which Quiet recognises a return.
    /// </summary>
    private const int Week = 7;

    /// <summary>So often whoever plays for some days now and then comes back after a week.</summary>
    private const int Returns = 12;

    /// <summary>The gifts that come by themselves each day.</summary>
    private static readonly string[] s_daily = ["Reward_DailyBonus", "DailyReward_Free", "LuckyBox_Free"];

    public void Run()
    {
        using var workers = new Workers(options.Processes);
        // The notes stay open until Run ends, since the months in both calls of Live get their
        // path.
        using var notes = LevelNotes.Take(options, workers, report);
        var levels = PlayedLevels.Read(notes.Path).All;
        ShowPrices(levels);
        var ways = Enum.GetValues<Way>();
        var lives = ways.ToDictionary(static way => way, static _ => Array.Empty<MonthResult>());
        // The months are ordered by way and then by seed, and each yields one result. So the
        // chunks of options.Runs below fall on the ways in turn: with 4 runs, results 0 to 3 are
        // Free and 4 to 7 are Ads. Another order here would credit lives to the wrong way.
        var all = Live(workers, [.. ways.SelectMany(way => Seeds.Select(seed => new Month(seed, options.Days, way, notes.Path)))]);
        foreach (var (way, months) in ways.Zip(all.Chunk(options.Runs)))
        {
            lives[way] = months;
        }
        // 12 * (3 + 7) = 120 days: days 1 to 3 are played, 4 to 10 are not, and day 11 begins the
        // next round.
        var returning = Live(workers, [.. Seeds.Select(seed => new Month(seed, Returns * (Month.InARow + Week), Way.Free, notes.Path, Away: Week))]);
        new Quiet(report).Judge(lives[Way.Free], returning);
        JudgeGifts(levels, lives);
        ShowDay(lives[Way.Free][0]);
    }

    private IEnumerable<int> Seeds => Enumerable.Range(1, options.Runs);

    private MonthResult[] Live(Workers workers, Month[] months)
    {
        var lives = workers.DoAll(months);
        // Pairs by position, so the results have to come in the order of the months. A life with a
        // fault is reported but still returned, and what it gathered until then counts in the
        // averages.
        foreach (var (month, life) in months.Zip(lives))
        {
            if (life.Fault is { } fault)
            {
                report.AddFault($"{month.Way}, seed {month.Seed}: {fault}");
            }
            foreach (var stuck in life.Visits.Where(static visit => visit.StuckAt is not null))
            {
                report.AddFault($"{month.Way}: level {stuck.Level} never gets past {stuck.StuckAt}");
            }
        }
        return lives;
    }

    private void ShowPrices(IReadOnlyList<PlayedLevel[]> levels)
    {
        using var game = HeadlessGame.Start();
        // The service is set first, so that DoInit already runs with the village's bank.
        IAPController.Service = new VillageBank();
        IAPController.DoInit();
        foreach (var ward in levels.GroupBy(static level => level[0].Hospital))
        {
            var upgrades = UpgradeData.LoadLocalCfg(ward.Key);
            // The upgrades are loaded by key, but the decorations take no ward as an argument, so
            // the current hospital is set before they are loaded.
            GameSetting.IDHospital = ward.Key;
            ConnectDB.LoadDataDecorate();
            // Prices in gems are multiplied by Ledger.CoinsOfGem, so that they can be compared
            // with what levels pay. A boost is priced by the piece, and a pack that names no
            // number counts as one piece.
            report.Add(
            [
                new("ward", ward.Key),
                new("levels pay", ward.Sum(PlayedLevels.PayOf)),
                new("upgrades cost", new[] { upgrades.Nurse, upgrades.Doctor, upgrades.Device, upgrades.Revenue, upgrades.Patience }.Sum(static rows => rows.Sum(static row => row.Price.Sum(static price => (double)price)))),
                new("decorations, in stars", ConnectDB.dictDecorate.Values.Sum(static row => row.Star)),
                new("a boost", ConnectDB.dictBooster.Values.Average(static boost => boost.Price / (double)Math.Max(1, boost.NumReward)) * Ledger.CoinsOfGem),
                new("a life", GameConfigManager.Instance.tableGameConfig.HeartPrice * Ledger.CoinsOfGem),
                new("a rescue", GameConfigManager.Instance.tableDontGiveUp.NMT.PriceGem * Ledger.CoinsOfGem),
            ]);
        }
        // A bundle that is in several lists is shown once, under the first of them.
        foreach (var (list, item) in Bargains.All.DistinctBy(static product => product.Item.Bundle))
        {
            // A bonus is turned into the price cut that it equals: 25 % more for the same money is
            // 100 - 10000 / 125 = 20 % off. The larger of sale and bonus is the promise.
            var promised = Math.Max(item.Sale, item.Bonus == 0 ? 0 : 100 - 100 * 100 / (100 + item.Bonus));
            // Three points and a half may be missing from a promise: for 20 % the least is 16.5.
            // Without a promise the least is -0.5.
            report.Add([new("price", item.Price), new("saves", Bargains.Saving(item), "%", Least: Math.Max(0, promised - 3) - 0.5), new("promises", promised, "%")], $"{list} {item.Bundle}");
        }
    }

    private void JudgeGifts(IReadOnlyList<PlayedLevel[]> levels, Dictionary<Way, MonthResult[]> lives)
    {
        var weeks = options.Days / 7.0;
        foreach (var hospital in levels.Select(static level => level[0].Hospital).Distinct())
        {
            // Keys are the ward, a space and the source, so [2..] turns "2 Reward_DailyBonus" into
            // "Reward_DailyBonus". The sum is averaged over the months of that way.
            double Gain(Way way, Func<string, bool> isMeant) => lives[way].Average(month => month.Gains
                .Where(gain => gain.Key.StartsWith($"{hospital} ", StringComparison.Ordinal) && isMeant(gain.Key[2..])).Sum(static gain => gain.Value));
            // Measured against the level pay of the same way: gifts of 750 coins beside 5000 from
            // levels are 15 %.
            double Share(Way way, Func<string, bool> isMeant) => 100 * Gain(way, isMeant) / Math.Max(1, Gain(way, static source => source == "Reward_Gamewin"));
            // A ward in which the free lives won nothing has no pay to compare with, and is left
            // out.
            if (Gain(Way.Free, static source => source == "Reward_Gamewin") == 0)
            {
                continue;
            }
            report.Add(
            [
                new("gifts in ward", hospital),
                new("daily gifts add", Share(Way.Free, static source => s_daily.Contains(source)), "%", 10, 20),
                new("all ads add", Share(Way.Ads, Ledger.IsForAds), "%", 25, 50),
                new("play money adds", Share(Way.PlayMoney, static source => source == "Bought"), "%", 25, 50),
            ]);
        }
        // Without a single day that has a board, the average is NaN instead of an exception.
        report.Add(
        [
            new("free gems a week", lives[Way.Free].Average(static month => month.FreeGems) / weeks, Least: 24),
            new("days with all tasks", lives[Way.Free].SelectMany(static month => month.FullDays).Select(static isFull => isFull ? 100.0 : 0).DefaultIfEmpty(double.NaN).Average(), "%"),
        ]);
        // Sources are gathered from all ways, so one that only some of them know still gets a row,
        // with 0 for the others.
        foreach (var source in lives.SelectMany(static life => life.Value).SelectMany(static month => month.Gains.Keys).Select(static place => place[2..]).Distinct().Order())
        {
            report.Add([.. lives.Select(life => new Simulations.Figure($"{life.Key}, in coins a day", life.Value.Average(month => month.Gains.Where(gain => gain.Key[2..] == source).Sum(static gain => gain.Value)) / options.Days))], source);
        }
    }

    /// <summary>The tenth day, as it is lived.</summary>
    private static void ShowDay(MonthResult month)
    {
        // Nine whole days after the first visit is the tenth day. An empty month prints nothing,
        // as Visits[0] is read only when there is a visit to test.
        foreach (var visit in month.Visits.Where(visit => (visit.Date - month.Visits[0].Date).Days == 9))
        {
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  level {visit.Level}, {visit.Came}{(visit.Ad ? " and an ad" : "")}: {(visit.Popups.Count > 0 ? string.Join(", ", visit.Popups) : "quiet")}"));
        }
    }
}
