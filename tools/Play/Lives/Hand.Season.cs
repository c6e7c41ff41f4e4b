namespace Lumaren.Play.Lives;

// What a player taps on the season's stairs: gifts first, then quests that are done.
internal sealed partial class Hand
{
    private bool _hasSeenQuests;

    /// <summary>Takes the gifts of the season as soon as he sees them.</summary>
    public bool TakesSteps { get; set; } = true;

    private static ModelSSPData Season => SeasonPassManager.Progress;

    private void Answer(SeasonPassController season)
    {
        if (season.claimingReward)
        {
            return;
        }
        var gift = TakesSteps ? NextGift(season) : null;
        if (season.quests.Active)
        {
            var quest = Enumerable.Range(1, SeasonQuests.Slots).Select(static slot => "Quest" + slot).Select(season.quests.Find).FirstOrDefault(static claim => claim is { ActiveInScene: true });
            // A quest may have led up to another gift.
            Tap(quest ?? (gift is null ? season.btnClose!.Object : season.btnReward));
        }
        else if (gift is not null)
        {
            Tap(gift);
        }
        else if (!_hasSeenQuests && SeasonPassManager.CanShowDailyTask())
        {
            _hasSeenQuests = true;
            Tap(season.btnTask);
        }
        else
        {
            Tap(season.btnClose!.Object);
        }
    }

    /// <summary>The first gift that can be taken, brought into sight.</summary>
    private static SSPItemController? NextGift(SeasonPassController season)
    {
        var steps = season.steps.Children.OfType<SSPItemColumn>().Take(Season.Level + 1).ToList();
        var step = steps.FindIndex(column => IsWaiting(column, steps.IndexOf(column)));
        if (step < 0)
        {
            return null;
        }
        season.track.HorizontalPosition = SSPItemColumn.Width * Math.Max(0, step - 1) / Math.Max(1, season.track.Range.X);
        return Season.ClaimStateFree.Contains(step) ? steps[step].Gold : steps[step].Free;
    }

    private static bool IsWaiting(SSPItemColumn column, int step) =>
        column.Free.Active && !Season.ClaimStateFree.Contains(step)
        || SeasonPassManager.HasGoldPass && column.Gold.Active && !Season.ClaimStateGold.Contains(step);
}
