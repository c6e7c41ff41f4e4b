/*
 * Checks how Turns shares out its places among games and addresses. Both tests first fill the
 * limits, then free them, and look at who gets on. Waits that should end are bounded by ten
 * seconds, so that a lost place fails the test instead of hanging it.
 */
using System.Net;
using Lumaren.Server.Protocols;

namespace Lumaren.Server.Tests;

public sealed class TurnsTests
{
    private static readonly IPAddress s_school = IPAddress.Parse("10.0.0.1");

    [Fact]
    public async Task Games_wait_for_themselves_then_for_their_address_and_then_for_all()
    {
        using var turns = new Turns(atOnce: 3, ofOneAddress: 2);
        var first = await Take(s_school, 1);
        // The address still has a second place free, so these hundred are held back by their own
        // game, which has its turn already.
        var flood = Enumerable.Range(0, 100).Select(_ => Take(s_school, 1)).ToList();
        var second = await Take(s_school, 2);
        var third = Take(s_school, 3);
        var elsewhere = await Take(IPAddress.Loopback, 1);
        var last = Take(IPAddress.Loopback, 2);
        Assert.DoesNotContain([.. flood, third, last], static waiting => waiting.IsCompleted);

        // Three turns are out: two at the school, one elsewhere. Returning the second lets the
        // third in, and returning the one elsewhere makes room for the last, while the flood still
        // waits for the first.
        second.Dispose();
        elsewhere.Dispose();
        (await third).Dispose();
        (await last).Dispose();
        first.Dispose();
        foreach (var turn in flood)
        {
            (await turn).Dispose();
        }

        Task<IDisposable> Take(IPAddress address, int game) => turns.Take(address, game, CancellationToken.None).WaitAsync(TimeSpan.FromSeconds(10));
    }

    [Fact]
    public async Task Whoever_leaves_while_he_waits_takes_no_turn_along()
    {
        using var turns = new Turns(atOnce: 1, ofOneAddress: 1);
        var busy = await turns.Take(s_school, 0, CancellationToken.None);
        using (var leaving = new CancellationTokenSource())
        {
            // Even numbers wait at the school and odd ones at loopback, a hundred for each of ten
            // games, so the cancelling meets waiters at different limits. A place kept by one of
            // them would block the last Take.
            var waiting = Enumerable.Range(0, 1000).Select(i => turns.Take(i % 2 == 0 ? s_school : IPAddress.Loopback, i % 10, leaving.Token)).ToList();
            await leaving.CancelAsync();
            foreach (var one in waiting)
            {
                await Assert.ThrowsAnyAsync<OperationCanceledException>(() => one);
            }
        }
        busy.Dispose();
        (await turns.Take(IPAddress.Loopback, 1, CancellationToken.None).WaitAsync(TimeSpan.FromSeconds(10))).Dispose();
    }
}
