/*
 * Shows what a run has gathered, the shield's remaining time and the way covered, on a bar that
 * waits above the screen until SlideIn. Make puts this component and its bar on one canvas. No
 * totals are kept here: Count reads them anew from the run's Catch and then bounces the box that
 * TargetOf names for the item. The progress value is set from outside, and OnFrame only moves the
 * sledge along with it.
 */
namespace Lumaren.Game;

/// <summary>The bar over the road: what was picked up, how long the shield holds, and how far it is to the end.</summary>
public sealed class TopbarMinigameRun : OneInScene<TopbarMinigameRun>
{
    private const float SlideTime = 0.35f;
    /// <summary>
    /// Height at which the bar starts and to which SlideOut returns it; shown, it stands at 0.
    /// </summary>
    private const float Above = 130;

    private readonly Box _bar = new("Bar", size: (0, 100), at: (0, Above), anchor: Anchor.AcrossTop);
    private readonly Counter _points = new("runner/bell", 120, at: (56, -24), anchor: Anchor.TopLeft);
    private readonly Counter _coins = new("ui/coin", 130, at: (216, -24), anchor: Anchor.TopLeft);
    private readonly Counter _gems = new("ui/gem", 110, at: (56, -92), anchor: Anchor.TopLeft);
    private readonly Icon iconBox = new("ui/gift", 66, at: (366, -18), anchor: Anchor.TopLeft);
    private readonly Icon _sledge = new("minigames/runner", 62, anchor: Anchor.Left);
    private readonly Ring objBoost = new("runner/shield-sign", Palette.Blue, at: (0, -86), anchor: Anchor.Top);

    private TopbarMinigameRun() { }

    /// <summary>How much of the road lies behind the sledge.</summary>
    public ProgressBar processBar { get; } = new(420);

    public static ScreenCanvas Make()
    {
        var bar = new TopbarMinigameRun();
        foreach (var part in (Box[])[bar._points, bar._coins, bar._gems, bar.iconBox, bar.objBoost])
        {
            bar._bar.Add(part);
        }
        bar.processBar.Add(bar._sledge);
        bar._bar.Add(new Box("Way", (480, 54), at: (0, -24), anchor: Anchor.Top)
        {
            new Frame("ui/counter", (120, 54)), bar.processBar, new Icon("ui/home", 62, at: (14, 6), anchor: Anchor.Right),
        });
        return new ScreenCanvas("RunnerBar", Layer.Gameplay, 200) { bar, bar._bar };
    }

    /// <summary>Nothing has been picked up.</summary>
    public void Clear() => Array.ForEach([_points, _coins, _gems], static counter => counter.Show(0));

    public void SlideIn() => Slide(0);

    public void SlideOut() => Slide(Above);

    public void ShowShield(bool isUp, float left)
    {
        objBoost.Active = isUp;
        objBoost.Amount = left;
    }

    /// <summary>Where things fly that were picked up.</summary>
    internal Box TargetOf(RunnerItem item) => item.Share switch
    {
        RunnerShare.Point => _points.Icon,
        RunnerShare.Coin => _coins.Icon,
        RunnerShare.Gem => _gems.Icon,
        RunnerShare.Shield => objBoost,
        _ => iconBox,
    };

    /// <summary>One has arrived.</summary>
    internal void Count(RunnerItem item)
    {
        // Totals are shown, not raised by one, so calling this twice for the same item changes no
        // number.
        var found = MiniGameRunController.Instance!.Catch;
        _points.Show(found.Points);
        _coins.Show(found.Count(REWARD_TYPE.COIN));
        _gems.Show(found.Count(REWARD_TYPE.GEM));
        // The shield's target is the ring, which ShowShield governs; it does not bounce.
        if (item.Share != RunnerShare.Shield)
        {
            var icon = TargetOf(item);
            // A second arrival may interrupt a bounce. The new one ends at scale 1 whatever size
            // it starts from.
            icon.StopTweens();
            new Sequence(icon).Append(icon.ScaleTo(1.2f, 0.2f)).Append(icon.ScaleTo(1, 0.2f));
        }
    }

    /// <summary>
    /// With a share of 0 the run's gem quota is 0 and none can come, so the counter is hidden.
    /// </summary>
    protected override void OnStart() => _gems.Active = MiniGameRunController.Instance!.data.percentGem > 0;

    protected override void OnFrame()
    {
        // Half the sledge's width is taken off so that its middle marks the progress: half way
        // along a bar of 420, a sledge of 62 stands at 210 - 31 = 179.
        _sledge.At = new(processBar.Value * processBar.Size.X - _sledge.Size.X / 2, 8);
        // A popup's counters lie in the same place.
        _points.Active = _coins.Active = TopbarMapController.Instance is not { IsSeen: true };
    }

    /// <summary>
    /// Starts from the present height, so turning round in mid-slide does not jump.
    /// </summary>
    private void Slide(float height) =>
        this.Count(_bar.At.Y, height, SlideTime, y => _bar.At = new(0, y)).With(height == 0 ? Ease.OutBack : Ease.InQuad);
}
