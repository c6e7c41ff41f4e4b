namespace Lumaren.Game;

/// <summary>
/// Carries the whole map: everything that stands in it hangs on this object. The player drags it with the pointer, within
/// bounds, while the camera stays where it is, and decorates it.
/// </summary>
public sealed partial class DecorateController : OneInScene<DecorateController>
{
    /// <summary>How far the map may go up, so that what lies behind the buttons can be seen.</summary>
    private const float Lift = 1.5f;

    private Vector2 _middle;
    private Vector2 prevFingerPosition;
    private bool _wasDown;
    private bool _isDragging;

    /// <summary>The camera has come to rest here; the map moves around it.</summary>
    public void UpdateSize(Vector2 camera)
    {
        _middle = camera;
        CheckShowAds();
    }

    public void MoveUnlockHos2() => UIController.Instance.OpenMapAnew(2);

    public void MoveUnlockHos3() => UIController.Instance.OpenMapAnew(3);

    public void MoveUnlockHos4() => UIController.Instance.OpenMapAnew(4);

    protected override void OnCreate()
    {
        base.OnCreate();
        MapLayout.Fill(Object, GameSetting.IDHospital);
        ConnectDB.LoadDataDecorate();
        PlaceBought();
        PlaceCarriers();
    }

    protected override void OnStart() => _middle = World.Current.Camera.Position;

    protected override void OnEnable()
    {
        CallLater(nameof(OfferSmiles), 0.25f, OfferSmiles);
        CheckShowAds();
    }

    protected override void OnFrame()
    {
        var isPressed = Pointer.IsDown && !_wasDown;
        _wasDown = Pointer.IsDown;
        _isDragging &= Pointer.IsDown;
        if (Pointer.IsDown && !Pointer.IsOverInterface && !SelectOptionController.Instance.Exists() && !TutorialManage.HoldsMap)
        {
            Drag(isPressed);
        }
        // Also after the window has got another shape.
        var free = new Vector2(CameraController.FreeWidth, 0);
        Object.LocalPosition = Vector2.Clamp(Object.LocalPosition, _middle - free, _middle + free + new Vector2(0, Lift));
    }

    private void Drag(bool isPressed)
    {
        var point = Pointer.WorldPosition;
        if (isPressed)
        {
            _isDragging = true;
            EventDispatcher.instance.Dispatch(EventName.HideHandPlay);
        }
        else if (_isDragging)
        {
            Object.LocalPosition += point - prevFingerPosition;
        }
        prevFingerPosition = point;
    }
}
