namespace Lumaren.Game;

/// <summary>
/// A bubble that pops out of an icon and shows the rewards in it, or a few words. It goes with the next tap, wherever that is, or
/// by itself after a while. A tap on it reaches nothing that lies behind.
/// </summary>
public sealed partial class BubbleRewardController : Component
{
    private const float PopTime = 0.25f;
    private const float Lasts = 5;
    private const int AboveNewestPopup = 10;

    private Box root = null!;
    private Action? onHideCallBack;

    /// <summary>So far its paper rises above the point on which the arrow stands.</summary>
    internal float Height { get; private init; }

    /// <summary>Lets it appear, above the newest popup.</summary>
    public void SetBeginningStatus(Vector2 posSpawn, Vector2 posEnd, Action? onHideCallBack)
    {
        Object.Get<Canvas>()!.Order = UIController.m_OrderInLayer + AboveNewestPopup;
        Object.Position = posSpawn;
        this.onHideCallBack = onHideCallBack;
        root.Get<Group>()!.FadeTo(1, PopTime);
        root.ScaleTo(1, PopTime);
        root.MoveTo(posEnd, PopTime).Then(() => this.InvokeSafe(Hide, Lasts));
    }

    public void Hide()
    {
        var callBack = onHideCallBack;
        onHideCallBack = null;
        callBack?.Invoke();
        Object.Destroy();
    }

    protected override void OnEnable() => World.Current.Input.Arrived += Hear;

    /// <summary>It may go with the screen on which it lies; whoever waits for its end hears of that, too.</summary>
    protected override void OnDisable()
    {
        World.Current.Input.Arrived -= Hear;
        Hide();
    }

    private void Hear(InputEvent input)
    {
        if (input is PointerEvent { Action: PointerAction.Press } && Object.Exists())
        {
            Hide();
        }
    }
}
