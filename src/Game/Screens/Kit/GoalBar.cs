using System.Globalization;

namespace Lumaren.Game;

/// <summary>How far the player is on the way to a goal, with a star at each mark.</summary>
public sealed class GoalBar : Box
{
    private const float TrackWidth = 388;

    private readonly ProgressBar _track;
    private readonly Label _number;
    private readonly List<(float Share, Icon Star)> _marks;

    /// <param name="icon">Name of the picture of what is collected.</param>
    /// <param name="marks">Where the stars stand, in shares of the goal.</param>
    /// <param name="at">Where it stands.</param>
    /// <param name="anchor">Where it holds on to its parent.</param>
    public GoalBar(string icon, IEnumerable<float> marks, (float X, float Y) at = default, Anchor? anchor = null)
        : base("Goal", (568, 54), at, anchor)
    {
        var counter = new Counter(icon, 568);
        _number = counter.Label;
        _track = new ProgressBar(TrackWidth, at: (150, 0), anchor: Anchor.Left);
        _marks = [.. marks.Select(static share => (share, Star(share)))];
        _marks.ForEach(mark => _track.Add(mark.Star));
        Add(counter);
        Add(_track);
    }

    public void Show(int reached, int goal)
    {
        _number.Text = string.Create(CultureInfo.InvariantCulture, $"{reached}/{goal}");
        _track.Value = (float)reached / goal;
        foreach (var (share, star) in _marks)
        {
            star.Image.Picture = Pictures.Get(reached >= share * goal ? "ui/star" : "ui/star-off");
        }
    }

    private static Icon Star(float share) => new("ui/star-off", Icon.OnButton, at: ((share - 0.5f) * TrackWidth, 1));
}
