/*
 * Pins down when a LiveEvent runs and when it reports a change, with a clock and a gate that the
 * tests move by hand. The constructor starts a headless game that reads _now, and an event that
 * reads _isOpen and counts its Changed calls in _others, so a test only assigns a field and asks
 * again.
 */
namespace Lumaren.Game.Tests.Events;

public sealed class LiveEventTests : IDisposable
{
    private static readonly DateTimeOffset s_noon = new(2030, 2, 1, 12, 0, 0, TimeSpan.Zero);

    private readonly HeadlessGame _game;
    private readonly LiveEvent _event;
    private DateTimeOffset _now = s_noon;
    private bool _isOpen = true;
    private int _others;

    public LiveEventTests()
    {
        _game = HeadlessGame.Start(date: () => _now);
        _event = new("Fair", static () => DataManager.GetDataModel().iap, "FairId", "FairFrom", "FairTo") { IsOpen = () => _isOpen, Changed = () => _others++ };
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void It_runs_from_its_first_moment_to_its_last()
    {
        // Nothing has been set yet: -1 tells this apart from the 0 of an event that is over.
        Assert.Equal((false, -1), (_event.Runs, _event.SecondsLeft));
        _event.Set(7, "2030/02/01 12:00:00", "2030/02/01 13:00:00");
        Assert.Equal((7, true, 3600), (_event.ID, _event.Runs, _event.SecondsLeft));
        _isOpen = false;
        Assert.False(_event.Runs);
        _isOpen = true;
        _now = s_noon.AddHours(1);
        // The end itself is outside: at 13:00:00 exactly, no second is left.
        Assert.Equal((false, 0), (_event.Runs, _event.SecondsLeft));
        _now = s_noon.AddSeconds(-1);
        Assert.False(_event.Runs);
        _event.Set(7, "1 February", "2030/02/01 13:00:00");
        Assert.False(_event.Runs);
    }

    [Fact]
    public void Another_number_is_told_once_and_is_no_deed_of_the_player()
    {
        _event.Set(7, "2030/02/01 12:00:00", "2030/02/01 13:00:00");
        // The same number with a later end leaves _others at 1, so new times alone are not told.
        _event.Set(7, "2030/02/01 12:00:00", "2030/02/01 14:00:00");
        Assert.Equal(1, _others);
        _event.Set(8, "2030/03/01 12:00:00", "2030/03/01 14:00:00");
        Assert.Equal(2, _others);
        Assert.False(SyncMemory.Now.hasPlayed);
    }
}
