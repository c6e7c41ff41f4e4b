/*
 * Reports coins through a device and checks that EconomyTable keeps one sum for each day.
 */
using Lumaren.Server.Economy;

namespace Lumaren.Server.Tests;

public sealed class EconomyTests : RunningServer
{
    [Fact]
    public async Task What_comes_and_goes_is_summed_by_day()
    {
        var device = Device("a");
        var account = (long)(await device.LogIn())["data"]!["user_id"]!;
        await Tell("earned", 100);
        await Tell("earned", 40);
        await Tell("spent", -30);
        await Tell("balance", 110);
        await Tell("earned", 5);
        Clock.Now = Clock.Now.AddDays(1);
        await Tell("bought_gem", 500);

        var sums = new EconomyTable(Server.Database!, Clock);
        var today = DateOnly.FromDateTime(Clock.Now.UtcDateTime);
        // Earned is 100 + 40 + 5 = 145. The balance isn't summed: it stays 110 although the report
        // after it sends 0.
        Assert.Equal(new Change(145, 0, 0, -30, 110), sums.Find(account, "coins", today.AddDays(-1)));
        Assert.Equal(new Change(0, 0, 500, 0, 0), sums.Find(account, "coins", today));

        // Each report carries all five fields, with "0" in those it isn't about.
        Task Tell(string what, int value) => device.Ask("save-coins-new", true,
            [("levels", "3"), ("location", "Win"), .. new[] { "earned", "bought", "bought_gem", "spent", "balance" }.Select(field => (field, field == what ? $"{value}" : "0"))]);
    }
}
