/*
 * Builds a tappable row for the weekly mission: icon, points, progress bar, next gift with its
 * amount, and a clock. The constructor lays out the parts once and keeps them in fields; Show then
 * fills those same parts from EventWeekLyManager. Until Show has run, the icon has no picture and
 * both captions are empty, and it has to be called again whenever the score changes.
 */
namespace Lumaren.Game;

/// <summary>The mission of the week below the card of a level. A tap leads to its steps.</summary>
public sealed class MissionStrip : Box
{
    private readonly Icon _icon = new((Picture?)null, 84, at: (16, 3), anchor: Anchor.Left);
    private readonly Caption _points = new("", Lettering.Number, (150, 46), at: (122, 0), anchor: Anchor.Left, align: Anchor.Left);
    private readonly ProgressBar _way = new(214, at: (252, 0), anchor: Anchor.Left);
    private readonly MissionGift _gift = new(56, at: (480, 0), anchor: Anchor.Left);
    private readonly Caption _amount = new("", Lettering.Number, (78, 46), at: (542, 0), anchor: Anchor.Left, align: Anchor.Left);

    public MissionStrip(Action tapped, (float X, float Y) at = default, Anchor? anchor = null) : base("Mission", (820, 112), at, anchor)
    {
        var content = new Box("Content")
        {
            new Frame("boards/row-own", (100, 84)),
            _icon,
            _points,
            _way,
            _gift,
            _amount,
            new EventClock(EventWeekLyManager.Event, at: (-8, 0), anchor: Anchor.Right),
        };
        Add(new Button { Tapped = tapped }.Grows(content));
        Add(content);
    }

    /// <summary>Shows how far the player is.</summary>
    public void Show()
    {
        // After the last step there is no Next, so gift and amount both get an empty list instead
        // of null.
        var rewards = EventWeekLyManager.Next?.Rewards ?? [];
        _icon.Image.Picture = Pictures.Get(MissionKind.Icon(EventWeekLyManager.ID_Mission));
        _points.Label.SetTextI18n(EventWeekLyManager.Progress);
        _way.Value = EventWeekLyManager.WayToNext;
        _gift.Show(rewards);
        _amount.Label.Text = MissionGift.AmountOf(rewards);
    }
}
