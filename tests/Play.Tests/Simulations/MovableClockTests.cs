/*
 * Opens two clocks on one temporary file and moves each in turn, to show that the other follows.
 */
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Tests.Simulations;

public sealed class MovableClockTests
{
    [Fact]
    public void Everyone_who_opens_the_same_clock_sees_it_move()
    {
        var path = Path.GetTempFileName();
        using (var mover = new MovableClock(path))
        using (var watcher = new MovableClock(path))
        {
            mover.Now = new DateTimeOffset(2026, 3, 28, 23, 30, 0, TimeSpan.FromHours(1));
            Assert.Equal(mover.Now, watcher.Now);
            watcher.Now += TimeSpan.FromDays(7);
            // 23:30 at +01:00 is 22:30 UTC, and seven days later it is 4 April.
            Assert.Equal(new DateTime(2026, 4, 4, 22, 30, 0), mover.Now.UtcDateTime);
        }
        File.Delete(path);
    }
}
