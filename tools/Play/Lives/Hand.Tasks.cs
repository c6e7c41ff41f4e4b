namespace Lumaren.Play.Lives;

// What a player taps on the board with the tasks of the day.
internal sealed partial class Hand
{
    private static DataHappinessTask Tasks => DataManager.GetDataModel().happiness;

    private void Answer(HappinessController board)
    {
        var cards = board.lstTaskItems.Children.OfType<HappinessTaskItemController>().Select(static card => (card.Slot, Button: card.Find("Task" + card.Slot) as PushButton)).ToList();
        if (cards.Exists(static card => card.Button is { ActiveInScene: true, Button.Interactable: false }))
        {
            // A gem flies, or he takes his time for himself.
            return;
        }
        // Gems first, then whatever has not been begun.
        var next = cards.Where(static card => card.Button is { ActiveInScene: true }).OrderByDescending(static card => StateOf(card.Slot) == HappinessTaskState.Claim)
            .FirstOrDefault(static card => StateOf(card.Slot) != HappinessTaskState.Doing);
        Tap(next.Button ?? board.btnClose!.Object);
    }

    private static HappinessTaskState StateOf(int slot) => Tasks.GetHappinessTaskData(slot).State;
}
