/*
 * Shows the season's remaining time as text beside a clock icon. The nested Countdown component,
 * once enabled, calls Show every second, and Show asks the event anew each time.
 */
namespace Lumaren.Game;

/// <summary>How long the season still lasts.</summary>
public sealed class SeasonClock : Box
{
    private readonly Note _time = new("", 150, at: (14, 0));

    public SeasonClock((float X, float Y) at = default, Anchor? anchor = null) : base("Time", (190, 46), at, anchor)
    {
        Add(_time);
        Add(new Icon("ui/clock", 46, at: (-72, 0)));
        Add(new Countdown(this));
    }

    private void Show()
    {
        var seconds = SeasonPassManager.Event.SecondsLeft;
        _time.Label.Text = seconds > 0 ? GameUtils.GetTimeStringUIMap(seconds) : I18nExtension.GetTextI18n("Offer/Ended");
    }

    private sealed class Countdown(SeasonClock clock) : Component
    {
        /// <summary>
        /// The first call has no delay, as the label starts out empty.
        /// </summary>
        protected override void OnEnable() => this.InvokeRepeatingSafe(clock.Show, Wait.RealSeconds(0), Wait.RealSeconds(1));
    }
}
