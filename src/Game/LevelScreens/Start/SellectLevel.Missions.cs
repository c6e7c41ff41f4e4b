namespace Lumaren.Game;

// Below the card: the mission of the week.
public sealed partial class SellectLevel
{
    /// <summary>So much higher the card stands above it.</summary>
    private const float RoomForEvent = 56;

    /// <summary>It reaches so far below the card.</summary>
    private const float EventHeight = 124;

    public MissionStrip objEventWeekLy = null!;

    internal void CheckShowEventWeekLy()
    {
        objEventWeekLy.Active = EventWeekLyManager.CanShowEvent();
        _card.At = new(BesideNurse, objEventWeekLy.Active ? RoomForEvent : 0);
        _foot.At = new(0, objEventWeekLy.Active ? -EventHeight : 0);
        if (objEventWeekLy.Active)
        {
            objEventWeekLy.Show();
        }
    }

    /// <summary>The steps of the mission take this screen's place until they are closed. What was chosen here is chosen there again.</summary>
    private void ShowEventWeekLy()
    {
        if (HasBegun)
        {
            return;
        }
        UIController.Instance.InitUIEventWeekLy(() => UIController.Instance.InitUISellectLevel(card => card.GoOn(this)));
        OnHide(false);
    }

    private void GoOn(SellectLevel before)
    {
        manageBoost.ChooseLike(before.manageBoost);
        _isWatched = before._isWatched;
        OfferAdBoost();
    }
}
