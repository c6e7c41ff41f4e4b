namespace Lumaren.Game;

// The buttons make room for screens that cover the map, and come back after them.
public sealed partial class MapButtonController
{
    private const float Way = 500;
    private const float SlideTime = 0.25f;

    /// <summary>Where a hand points at the play button, beside the number of the level.</summary>
    public static readonly Vector2 HandPlace = new(132, 4);

    /// <summary>They are there, and not away for a screen that covers the map.</summary>
    public bool isShowing { get; private set; }

    /// <summary>When the buttons came back, in the time that the player has seen.</summary>
    private double _backAt;

    private float _sinceTap;

    /// <summary>All that slides, and where to.</summary>
    public Box groupLeft = null!;
    public Box groupRight = null!;
    public Box groupBottom = null!;

    /// <summary>Points at the play button.</summary>
    public Box objArrow = null!;

    /// <summary>The play button may ask to be tapped: the map has shown everything that was new.</summary>
    public static bool canShowHand { get; set; }

    protected override void OnFrame()
    {
        _sinceTap += Clock.Delta;
        if (Pointer.IsDown || TutorialManage.HoldsLevel)
        {
            HideHand();
        }
        else if (canShowHand && isShowing && !objArrow.Active && _sinceTap > GameSetting.TimeDelayShowHandAnim)
        {
            objArrow.Active = true;
            objArrow.StopTweens();
            objArrow.LocalPosition = HandPlace;
            objArrow.MoveTo(HandPlace + new Vector2(14, -14), 0.35f).With(Ease.InOutSine).OnRealTime().Swing();
        }
    }

    private void HideNavi(EventName signal, object? data)
    {
        if (isShowing)
        {
            EventDispatcher.instance.Dispatch(EventName.HideHandPlay);
            Slide(false);
            TopbarManager.Instance.HideTopbarMapDefault();
        }
    }

    private void ShowNavi(EventName signal, object? data)
    {
        CheckShowNoticeAlbum();
        if (!isShowing)
        {
            _backAt = Clock.SeenTime;
            TopbarManager.Instance.ResetDefault();
            Slide(true);
            EventDispatcher.instance.Dispatch(EventName.ShowHandPlay);
        }
    }

    /// <summary>Large screens close where the gear lies. Whoever clicks twice there wants no settings.</summary>
    private void ClickSettings()
    {
        if (Clock.SeenTime >= _backAt + ButtonTaps.UntilRead)
        {
            UIController.Instance.InitUISetting();
        }
    }

    private void HideHand(EventName signal = default, object? data = null)
    {
        objArrow.Active = false;
        _sinceTap = 0;
    }

    private void Slide(bool isIn)
    {
        isShowing = isIn;
        Go(groupBottom, new(0, -Way));
        Go(groupRight, new(Way, 0));
        Go(groupLeft, new(-Way, 0));

        void Go(Box group, Vector2 away)
        {
            group.StopTweens();
            group.MoveTo(isIn ? Vector2.Zero : away, SlideTime).OnRealTime();
        }
    }
}
