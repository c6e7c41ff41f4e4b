namespace Lumaren.Game;

/// <summary>Lies on a pack that waits for another one, and tells so wherever the pack is tapped.</summary>
public sealed class PackLock : Box
{
    /// <param name="term">What it waits for.</param>
    public PackLock(string term) : base("Lock")
    {
        var padlock = new Icon("ui/lock", 84, at: (10, 10), anchor: Anchor.TopRight);
        Add(new Button
        {
            Tapped = () => UIController.Instance.ShowBubbleReward(
                BR_DIRECTION_TYPE.BOTTOM, BR_CONTENT_TYPE.TEXT, this, padlock.Position, new(0, 30), strContent: I18nExtension.GetTextI18n(term), sizeBubble: new(420, 110)),
        }.Grows(padlock));
        Add(padlock);
    }
}
