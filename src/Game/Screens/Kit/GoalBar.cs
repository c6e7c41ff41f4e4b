namespace Lumaren.Game;

/// <summary>How far the player is on the way to a goal, with a star at each mark.</summary>
public sealed class GoalBar : Box
{
    private const float TrackWidth = 388;
    private const float Width = 600;
    private const float StarSize = 42;
    private const float StarGap = 6;

    /// <summary>From the icon to the track, for numbers like "1120/1285".</summary>
    private const float NumberRoom = 132;

    private readonly ProgressBar _track;
    private readonly Label _number;
    private readonly (float Share, Icon Star)[] _marks;

    /// <param name="icon">Name of the picture of what is collected.</param>
    /// <param name="marks">Where the stars stand, in shares of the bar.</param>
    /// <param name="at">Where it stands.</param>
    /// <param name="anchor">Where it holds on to its parent.</param>
    public GoalBar(string icon, IEnumerable<float> marks, (float X, float Y) at = default, Anchor? anchor = null)
        : base("Goal", (Width, 54), at, anchor)
    {
        var counter = new Counter(icon, Width);
        (_number, Icon) = (counter.Label, counter.Icon);
        ((Box)_number.Object).Size = new(NumberRoom, 54);
        _track = new ProgressBar(TrackWidth, at: (-26, 0), anchor: Anchor.Right);
        _marks = [.. marks.Select(static share => (share, Star(share)))];
        for (var i = _marks.Length - 1; i > 0; i--)
        {
            // Near the end there is hardly room for two stars.
            var (left, right) = (_marks[i - 1].Star, _marks[i].Star);
            left.At = left.At with { X = Math.Min(left.At.X, right.At.X - StarSize - StarGap) };
        }
        Add(counter);
        Add(_track);
        foreach (var (_, star) in _marks)
        {
            _track.Add(star);
        }
    }

    public Icon Icon { get; }

    /// <summary>How full the bar is, from 0 to 1.</summary>
    public float Share
    {
        get => _track.Value;
        set => _track.Value = value;
    }

    /// <summary>Shows a number beside the bar: "18/30", or "0:45/1:00".</summary>
    public void Count(string reached, string goal) => _number.Text = $"{reached}/{goal}";

    /// <summary>Shows the stars from this one on, the first being 0.</summary>
    public void ShowStars(int from)
    {
        for (var i = 0; i < _marks.Length; i++)
        {
            _marks[i].Star.Active = i >= from;
        }
    }

    /// <summary>Lights this star.</summary>
    public void Light(int mark)
    {
        var star = _marks[mark].Star;
        star.Image.Picture = Pictures.Get("ui/star");
        star.LocalScale = new(1.8f);
        star.ScaleTo(1, 0.5f).With(Ease.OutBack).OnRealTime();
    }

    private static Icon Star(float share) => new("ui/star-off", StarSize, at: ((share - 0.5f) * TrackWidth, 1));
}
