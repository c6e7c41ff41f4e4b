/*
 * Shows the time left of one event beside a clock icon; a nested component calls Show when enabled
 * and then once per second of real time, and nothing is remembered between calls.
 */
namespace Lumaren.Game;

/// <summary>How long an event still lasts.</summary>
public sealed class EventClock : Box
{
    private readonly Note _time = new("", 150, at: (14, 0));
    private readonly LiveEvent _event;

    /// <summary>What it says when the event is over.</summary>
    public string Over { private get; init; } = "Offer/Ended";

    public EventClock(LiveEvent runs, (float X, float Y) at = default, Anchor? anchor = null) : base("Time", (190, 46), at, anchor)
    {
        _event = runs;
        Add(_time);
        Add(new Icon("ui/clock", 46, at: (-72, 0)));
        Add(new Countdown(this));
    }

    private void Show()
    {
        // Zero, a past end and the -1 of an unknown end lead to the Over text.
        var seconds = _event.SecondsLeft;
        _time.Label.Text = seconds > 0 ? GameUtils.GetTimeStringUIMap(seconds) : I18nExtension.GetTextI18n(Over);
    }

    private sealed class Countdown(EventClock clock) : Component
    {
        protected override void OnEnable() => this.InvokeRepeatingSafe(clock.Show, Wait.RealSeconds(0), Wait.RealSeconds(1));
    }
}
