/*
 * Checks when a simulation's figures count as missed and how that turns into the exit code of its
 * report. A Report collects rows of figures and faults, and End gives 1 if anything failed, else
 * 0. A Figure with a number of tries gets leeway for chance: of 100 tries with 95 as the least, 90
 * passes and 87 is missed.
 */
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Tests.Simulations;

public sealed class ReportTests
{
    /// <summary>
    /// Both limits belong to the range, and a figure that is not a number is outside it. No tries
    /// are given, so 74.9 already fails.
    /// </summary>
    [Theory]
    [InlineData(75, 0)]
    [InlineData(95, 0)]
    [InlineData(74.9, 1)]
    [InlineData(95.1, 1)]
    [InlineData(double.NaN, 1)]
    public void One_figure_outside_its_limits_fails_the_whole_simulation(double won, int code)
    {
        var report = new Report();
        report.Add([new("level", 1), new("won", 80, "%", 75, 95)]);
        // The doubtful row stands between two good ones, so a later good row must not cover up a
        // failure.
        report.Add([new("level", 2), new("won", won, "%", 75, 95)]);
        report.Add([new("level", 3), new("won", 80, "%", 75, 95)]);
        Assert.Equal(code, report.End());
    }

    // One standard deviation of a share of 100 tries is 2.2 at 95 %, 5 at half of them, and nothing at all of them.
    [Theory]
    [InlineData(100, 90, 95, 100, false)]
    [InlineData(100, 87, 95, 100, true)]
    [InlineData(40, 75, 90, 100, false)]
    [InlineData(40, 72.5, 90, 100, true)]
    [InlineData(10_000, 94, 95, 100, true)]
    [InlineData(100, 64, 0, 50, false)]
    [InlineData(100, 66, 0, 50, true)]
    [InlineData(100, 99, 100, null, true)]
    [InlineData(100, 1, null, 0, true)]
    [InlineData(0, double.NaN, 40, 60, false)]
    public void What_chance_explains_is_not_missed(int tries, double value, int? least, int? most, bool isMissed) =>
        Assert.Equal(isMissed, new Figure("won", value, "%", least, most, tries).IsMissed);

    /// <summary>
    /// The figure itself, 46, is always just above 45, so the single places decide. Six of six
    /// outside are too few to tell, and of thirty it takes 24, as 23 still pass.
    /// </summary>
    [Theory]
    [InlineData(6, 6, false)]
    [InlineData(30, 23, false)]
    [InlineData(30, 24, true)]
    public void A_middle_place_is_missed_only_where_most_places_are(int runs, int outside, bool isMissed) =>
        Assert.Equal(isMissed, new Figure("place", 46, "", 15, 45) { MiddleOf = [.. Enumerable.Range(0, runs).Select(run => run < outside ? 46.0 : 20)] }.IsMissed);

    [Fact]
    public void A_fault_fails_the_simulation_whatever_its_figures_are()
    {
        var report = new Report();
        report.Add([new("won", 80, "%", 75, 95)]);
        // The only figure is within its limits, so the 1 comes from the fault alone.
        report.AddFault("The level never ends.");
        Assert.Equal(1, report.End());
    }
}
