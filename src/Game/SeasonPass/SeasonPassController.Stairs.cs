namespace Lumaren.Game;

// The stairs themselves, and what of them is seen.
public sealed partial class SeasonPassController
{
    /// <summary>Until then the stairs are seen from their beginning.</summary>
    private const int FirstToMove = 4;

    private const float UnlockPause = 0.2f;

    /// <summary>The player sees first where he stands.</summary>
    private const float UntilGifts = 0.7f;

    /// <summary>Where everybody begins.</summary>
    internal SSPItemColumn? FirstStep => Columns.FirstOrDefault();

    private IEnumerable<SSPItemColumn> Columns => steps.Children.OfType<SSPItemColumn>();

    private List<SSPItemController> GoldCells => [.. Columns.Select(static column => column.Gold)];

    /// <summary>A gift was taken, and the player may want to see the next one.</summary>
    internal void GoOn()
    {
        CancelCall(nameof(ShowGifts));
        CallLater(nameof(ShowGifts), UntilGifts, ShowGifts);
    }

    /// <summary>All gold gifts are still locked, though the pass is bought: the player shall see them open.</summary>
    internal void ShowLockGold() => GoldCells.ForEach(static cell => cell.ShowLock());

    /// <summary>They open one after the other, from the first step on.</summary>
    internal void ShowUnLock() => Run(Unlock());

    private void BuildStairs()
    {
        UIUtils.Destroy(steps);
        foreach (var row in SeasonPassManager.Steps)
        {
            steps.Add(new SSPItemColumn(this, row));
        }
        track.Content.Size = new(SSPItemColumn.Width * SeasonPassManager.Steps.Count + EndOfStairs, track.Content.Size.Y);
        var level = SeasonPassManager.Progress.Level;
        track.HorizontalPosition = level > FirstToMove ? SSPItemColumn.Width * (level - 1) / Math.Max(1, track.Range.X) : 0;
        Climb();
        animSroll.Init();
        GoOn();
    }

    /// <summary>Goes to the next gift that waits, if none is in sight; and back to the player when all are taken.</summary>
    private void ShowGifts()
    {
        if (TutorialManage.HoldsMap)
        {
            return;
        }
        var waiting = Columns.Where(static column => column.Free.CanClaim || column.Gold.CanClaim).ToList();
        if (!waiting.Exists(IsInSight) && (waiting.FirstOrDefault() ?? Columns.ElementAtOrDefault(SeasonPassManager.Progress.Level)) is { } next && !IsInSight(next))
        {
            track.GlideTo(new(next.At.X - SSPItemColumn.Width, 0));
        }
    }

    private bool IsInSight(SSPItemColumn column) =>
        column.At.X >= track.Offset.X - 1 && column.At.X + SSPItemColumn.Width <= track.Offset.X + ((Box)track.Object).Size.X + 1;

    private IEnumerator<Wait> Unlock()
    {
        track.HorizontalPosition = 0;
        foreach (var cell in GoldCells)
        {
            cell.CheckPlayAnimGoldPass();
            yield return Wait.RealSeconds(UnlockPause);
        }
        GoOn();
    }

    /// <summary>The steps are seen at the same height wherever they are.</summary>
    private void Climb() => steps.At = new(0, -track.Offset.X * SSPItemColumn.Rise / SSPItemColumn.Width);
}
