using Lumaren.Server;
using Lumaren.Server.Tests;

namespace Lumaren.Sync.Tests;

/// <summary>Ada plays on her laptop and at home. When she is asked whose progress counts, she goes by the dates on the card.</summary>
public sealed class DateTests : OnlineTests, IDisposable
{
    private static readonly DateTime s_thursday = new(2026, 2, 26, 18, 0, 0);
    private static readonly DateTime s_friday = new(2026, 2, 27, 16, 40, 0);
    private static readonly DateTime s_sunday = new(2026, 3, 1, 21, 30, 0);
    private static readonly DateTime s_monday = new(2026, 3, 2, 7, 30, 0);

    private readonly HandClock _clock = new();
    private CloudDevice _laptop = null!;
    private CloudDevice _home = null!;

    private static DateTime Deed => DateTimeUtils.TryParseExactFormat(LastDeed.Date, out var time) ? time : default;

    private protected override ServerOptions Options => new() { Time = _clock };

    public void Dispose() => (_device == _home ? _laptop : _home).Dispose();

    /// <param name="clock">By how many hours the laptop's clock is ahead.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(-50)]
    [InlineData(7)]
    public void Levels_from_the_train_bear_their_own_date_beside_those_of_the_weekend(int clock)
    {
        Begin(clock);
        Play(_laptop, s_friday, level: 11, isOnline: false);
        Play(_home, s_sunday, level: 15);
        Play(_laptop, s_monday);
        Expect(here: s_friday, there: s_sunday);

        // She keeps those from home, and then each of both devices has them with their date.
        Game.Tap("KeepServer");
        Game.Run(seconds: 12);
        Play(_laptop, s_monday.AddHours(1), level: 16, isOnline: false);
        Play(_home, s_monday.AddHours(9), level: 17);
        Play(_laptop, s_monday.AddHours(10));
        Expect(here: s_monday.AddHours(1), there: s_monday.AddHours(9));
    }

    [Fact]
    public void Levels_that_come_late_are_no_newer_for_it()
    {
        Begin();
        Play(_laptop, s_friday, level: 11, isOnline: false);
        Play(_home, s_sunday, level: 15, isOnline: false);
        Play(_laptop, s_monday);
        Assert.False(IsAsked);
        Play(_home, s_monday.AddHours(10));
        Expect(here: s_sunday, there: s_friday);

        // Whatever she keeps bears its date, too.
        Game.Tap("KeepLocal");
        Game.Run(seconds: 12);
        Play(_laptop, s_monday.AddHours(11));
        Assert.Equal((15, Told(s_sunday)), (CloudDevice.World.Level, Told(Deed)));
    }

    [Fact]
    public void Gifts_are_no_deeds()
    {
        Begin();
        Play(_laptop, s_friday, level: 11, isOnline: false);
        Play(_home, s_sunday, level: 15);
        Play(_home, s_monday);
        Give();
        Play(_laptop, s_monday.AddHours(1), isOnline: false);
        Give();
        Play(_laptop, s_monday.AddHours(2));
        Expect(here: s_friday, there: s_sunday);
    }

    /// <summary>What an older game brings late, or to an older server, is dated by its arrival. Beside that, true dates of the other side would lead astray.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Beside_a_copy_that_bears_its_arrival_what_is_here_is_from_now(bool isOlderServer)
    {
        Begin();
        (_laptop.Server.IsOlder, _home.Server.IsOlder) = (true, isOlderServer);
        Play(_laptop, s_friday, level: 11, isOnline: false);
        Play(_home, s_sunday, level: 15, isOnline: false);
        Play(_laptop, s_monday);
        Play(_home, s_monday.AddHours(10));
        Expect(here: s_monday.AddHours(10), there: s_monday);
    }

    [Fact]
    public void A_date_that_is_unknown_or_still_to_come_is_the_present_one()
    {
        Begin(clock: 24 * 30);
        Play(_laptop, s_friday, level: 11, isOnline: false);
        // She has set the clock right.
        _laptop.Date = _home.Date;
        Play(_home, s_sunday, level: 15);
        Play(_laptop, s_monday);
        Expect(here: s_monday, there: s_sunday);
        LastDeed.Kept = "";
        Play(_laptop, s_monday.AddHours(1));
        Expect(here: s_monday.AddHours(1), there: s_sunday);
    }

    /// <summary>On Thursday she has come to level 9 on the laptop, and signs in on both.</summary>
    private void Begin(int clock = 0)
    {
        (_laptop, _home) = (_device, new(_server.Address));
        _home.Date = () => _clock.Now.AddSeconds(Clock.RealTime);
        _laptop.Date = () => _home.Date().AddHours(clock);
        Play(_laptop, s_thursday, level: 9);
        SignIn(isNew: true);
        Play(_home, s_thursday.AddHours(1));
        SignIn(isNew: false);
        Assert.Equal((9, Told(s_thursday)), (CloudDevice.World.Level, Told(Deed)));
    }

    /// <summary>Opens the game there, and wins levels or only looks.</summary>
    private void Play(CloudDevice device, DateTime time, int? level = null, bool isOnline = true)
    {
        _device.Stop();
        (_device, _clock.Now, device.Server.IsAway) = (device, new(time.AddSeconds(20), TimeSpan.Zero), !isOnline);
        device.Start();
        CloudDevice.World.Level = level ?? CloudDevice.World.Level;
        Game.Run(seconds: 6);
    }

    private void Give()
    {
        SyncMemory.Give(static () => CloudDevice.Purse.CurrentGem += 5);
        Game.Run(seconds: 6);
    }

    private void Expect(DateTime here, DateTime there)
    {
        Assert.True(IsAsked);
        Assert.Equal((Told(here), Told(there)), (On("KeepLocal"), On("KeepServer")));

        string On(string side) => Game.World.Roots.SelectMany(static root => root.FindAll<Label>())
            .Single(label => label.Text.Contains(':', StringComparison.Ordinal) && label.Object.Parent!.Children.Any(each => each.Name == side)).Text;
    }

    private static string Told(DateTime time) => DateTimeUtils.Tell(TimeUtils.ToLocal(time));
}
