/*
 * Plays one level three days into a fashion week that it sets up itself, and checks that the
 * boosts used bring the emeralds the month promises for them. Play first checks the boosts chosen
 * at the start, then taps those of the ward one after another, and Expect compares the rise of the
 * week's emerald count with the promise. Do yields a single result, whose Faults hold the
 * mismatches and any exception.
 */
using Lumaren.Play.Balancing;
using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Seasons;

/// <summary>A level that is really played in the fashion week of a month, with each of the seven boosts.</summary>
internal sealed record FashionLevel(int Year, int Month) : IJob<SeasonResult>
{
    private const int Level = 30;

    private static readonly BOOST_TYPE[] s_inWard = [BOOST_TYPE.Freeze, BOOST_TYPE.RobotService, BOOST_TYPE.CleanMachine];

    private static DataFashionWeek Week => DataManager.GetDataModel().fashionWeek;

    public IEnumerable<SeasonResult> Do()
    {
        var result = new SeasonResult();
        try
        {
            Play(result.Faults);
        }
        catch (Exception failure)
        {
            result.Faults.Add(failure.ToString());
        }
        yield return result;
    }

    private void Play(List<string> faults)
    {
        var first = new DateTimeOffset(Year, Month, 10, 13, 0, 0, TimeSpan.Zero);
        var game = LevelGame.Prepare(new(Hospital: 1, Level, Seed: Month, Habits.Person, []), date: () => first.AddDays(3));
        DataFashionWeek.Event.Set(Year * 100 + Month, DateTimeUtils.ToStringFormatExact(first.UtcDateTime), DateTimeUtils.ToStringFormatExact(first.UtcDateTime.AddDays(7)));
        DataFashionWeek.ShowFashinWeek = true;
        var month = DataFashionWeek.Month!;
        // The week has to be set before this, because the emeralds of the chosen boosts are
        // checked as soon as the constructor returns.
        using var level = new LevelGame(game, Habits.Person, seed: Month, LevelBoost.All.Select(static boost => boost.Type));
        Expect("chosen boosts", LevelBoost.All.Sum(boost => month.EmeraldsFor(boost.Type)), before: 0);
        foreach (var boost in s_inWard)
        {
            var (before, owned) = (Week.CollectEmerald, DataManager.GetDataModel().currency.GetBoost(boost));
            // A smaller stock shows that the boost was really used. If the level ends first, the
            // emerald count has not risen for it, and Expect reports that.
            while (!level.IsOver && DataManager.GetDataModel().currency.GetBoost(boost) == owned)
            {
                // Some have to wait until there is something to help with.
                game.Tap(boost.ToString());
                level.Step();
            }
            Expect(boost.ToString(), month.EmeraldsFor(boost), before);
        }

        void Expect(string what, int emeralds, int before)
        {
            // Zero is a fault even where both sides agree: a boost that promises nothing would
            // prove nothing.
            if (Week.CollectEmerald - before != emeralds || emeralds == 0)
            {
                faults.Add($"{what} brought {Week.CollectEmerald - before} emeralds in place of {emeralds}");
            }
        }
    }
}
