namespace Lumaren.Play.Lives;

// What a player taps in the fashion week: its pages, what it is about, and then the gifts.
internal sealed partial class Hand
{
    private void Answer(FashionWeekController week)
    {
        if (week.pages.Active)
        {
            Tap(week.pages);
        }
        else if (week.intro.Active)
        {
            Tap(week.btnPlay);
        }
        else if (week.tiers.Children.OfType<ItemFashionWeek>().FirstOrDefault(static gift => gift.CanTake) is { } gift)
        {
            week.row.Focus(gift, atOnce: true);
            Tap(gift);
        }
        else
        {
            Tap(week.btnClose!.Object);
        }
    }
}
