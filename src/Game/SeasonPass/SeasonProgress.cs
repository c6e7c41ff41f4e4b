namespace Lumaren.Game;

/// <summary>How many medals the player has, how many the next step takes, and what lies there.</summary>
public sealed class SeasonProgress : Box
{
    /// <summary>What stands on both sides of the bar.</summary>
    private const float Ends = 420;

    private const float FillTime = 0.5f;

    private readonly Caption _medals = new("", Lettering.Heading, (126, 56), at: (68, 0), anchor: Anchor.Left);
    private readonly ProgressBar _bar;
    private readonly StepTag _next = new(at: (-130, 0), anchor: Anchor.Right);
    private readonly SeasonGift _gift = new(62, at: (-46, 0), anchor: Anchor.Right);

    /// <summary>Steps and medals as one number, as far as the bar shows them: 7.5 is half the way from one step to the next.</summary>
    private float _way;

    private Tween? _filling;

    public SeasonProgress(float width, (float X, float Y) at = default, Anchor? anchor = null) : base("Progress", (width, 78), at, anchor)
    {
        _bar = new ProgressBar(width - Ends, at: (206, 0), anchor: Anchor.Left);
        Medal = new Icon(SeasonPassManager.LoadObject("medal"), 84, at: (-26, 0), anchor: Anchor.Left);
        Add(new Frame("ui/counter", (120, 54)));
        Add(_medals);
        Add(_bar);
        Add(_next);
        Add(_gift);
        Add(Medal);
        Show();
    }

    public Icon Medal { get; }

    /// <summary>Becomes longer or shorter with the window.</summary>
    public void Fit(float width)
    {
        if (Size.X != width)
        {
            (Size, _bar.Size) = (new(width, Size.Y), new(width - Ends, _bar.Size.Y));
            Show();
        }
    }

    /// <summary>A tap on the medal tells where more of them come from.</summary>
    public Action Explain
    {
        init => Medal.Add(new Button { Margin = 4, Tapped = value }.Grows(Medal));
    }

    /// <param name="runs">The player sees the bar fill up. At the end of the way it is full at once.</param>
    public void Show(bool runs = false)
    {
        var (progress, steps) = (SeasonPassManager.Progress, SeasonPassManager.Steps);
        var next = steps.ElementAtOrDefault(progress.Level + 1);
        var (level, way) = (progress.Level, progress.Level + (next is null ? 1 : Math.Min(1, progress.Score / (float)Math.Max(1, next.Point))));
        _filling?.Stop();
        if (runs && next is not null)
        {
            // Whoever has climbed many steps sees the last one.
            _filling = _medals.Label.Count(Math.Clamp(_way, way - 1, way), way, FillTime, Fill).OnRealTime();
        }
        else
        {
            Fill(way);
        }
        _medals.Label.SetTextI18n(next is null ? "SeasonPass/Completed" : $"{Words.Digits(progress.Score)}/{Words.Digits(next.Point)}");
        _next.Show(next?.Level ?? progress.Level + 1, isReached: next is null);
        _gift.Show(next?.FreeRewards ?? []);
        _gift.Active = next is not null;

        void Fill(float to)
        {
            _way = to;
            _bar.Value = to < level ? to % 1 : to - level;
        }
    }
}
