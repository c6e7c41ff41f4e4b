using Lumaren.Play.Simulations;

namespace Lumaren.Play.Tests.Simulations;

public sealed class ReportTests
{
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
        report.Add([new("level", 2), new("won", won, "%", 75, 95)]);
        report.Add([new("level", 3), new("won", 80, "%", 75, 95)]);
        Assert.Equal(code, report.End());
    }

    [Fact]
    public void A_fault_fails_the_simulation_whatever_its_figures_are()
    {
        var report = new Report();
        report.Add([new("won", 80, "%", 75, 95)]);
        report.AddFault("The level never ends.");
        Assert.Equal(1, report.End());
    }
}
