namespace Lumaren.Game;

/// <summary>
/// The camera of the map: it zooms with the wheel, flies in onto something and back out to where the map can be seen. A
/// smaller size is closer.
/// </summary>
public sealed class CameraController : Component
{
    private const float UsualSize = 5;
    private const float minCamsize = 3.5f;
    private const float maxCamSize = UsualSize;

    /// <summary>How much closer a notch of the wheel brings the map.</summary>
    private const float zoomStep = 0.25f;

    /// <summary>Half the width of a map, in units.</summary>
    private const float HalfMap = 19;

    /// <summary>Where the camera begins, and the highest that it comes to rest: the lowest decorations are seen above the buttons.</summary>
    private const float tdYMax = -0.8f;

    /// <summary>The lowest that it comes to rest.</summary>
    private const float tdYMin = -1;

    /// <summary>Where it looks when it has flown in: things stand on their feet.</summary>
    private static readonly Vector2 s_above = new(0, 0.75f);

    private bool isZoomInCam;

    public static CameraController? Instance { get; private set; }

    /// <summary>How far the map can be moved to either side before its end comes into sight.</summary>
    internal static float FreeWidth => Math.Max(0, HalfMap - UsualSize * _camera.Aspect);

    private static Camera _camera => World.Current.Camera;

    /// <summary>Brings the map closer by so much, or further away.</summary>
    public void ZoomCamera(float increment) =>
        _camera.HalfHeight = Math.Clamp(_camera.HalfHeight - increment, minCamsize, maxCamSize);

    /// <summary>Flies in onto a point of the world.</summary>
    public void ZoomInCam(Vector2 pos, Action? callback = null)
    {
        isZoomInCam = true;
        Fly(3.5f, 0.55f, pos + s_above, 1, callback);
    }

    /// <summary>Flies in onto a thing, closer than onto a mere point.</summary>
    public void ZoomInCam(SceneObject obj)
    {
        isZoomInCam = true;
        Fly(2.5f, 1, obj.Position + s_above, 1, null, Ease.OutSine);
    }

    /// <summary>Flies back out, if it has flown in.</summary>
    public void ZoomOutCam()
    {
        if (isZoomInCam)
        {
            FlyOut(0.5f, GetPosCam(), 0.5f);
        }
    }

    /// <summary>As the first decoration of all has been bought, the camera flies out to the clinic.</summary>
    public void ZoomOutCamDecorLv4()
    {
        if (isZoomInCam)
        {
            FlyOut(0.5f, new(0.25f, tdYMax), 1);
        }
    }

    /// <summary>Shows the map as a tutorial wants to find it.</summary>
    public void ZoomCamTutorials() => FlyOut(0.8f, GetPosCam(), 0.8f);

    /// <summary>The point nearest to the camera from which nothing but the map is seen.</summary>
    public Vector2 GetPosCam()
    {
        var map = DecorateController.Instance?.Object.LocalPosition ?? Vector2.Zero;
        return Vector2.Clamp(_camera.Position, map + new Vector2(-FreeWidth, tdYMin), map + new Vector2(FreeWidth, tdYMax));
    }

    protected override void OnEnable()
    {
        Instance = this;
        _camera.Position = new(0, tdYMax);
    }

    protected override void OnFrame()
    {
        if (Pointer.Wheel != 0 && !Pointer.IsOverInterface)
        {
            ZoomCamera(Pointer.Wheel * zoomStep);
        }
    }

    protected override void OnDisable()
    {
        Instance = Instance == this ? null : Instance;
        (_camera.Position, _camera.HalfHeight) = (Vector2.Zero, UsualSize);
    }

    private void FlyOut(float seconds, Vector2 place, float way)
    {
        isZoomInCam = false;
        Fly(UsualSize, seconds, place, way, static () => DecorateController.Instance?.UpdateSize(_camera.Position));
    }

    private void Fly(float size, float seconds, Vector2 place, float way, Action? arrived, Ease ease = Ease.OutQuad)
    {
        var from = _camera.Position;
        Object.StopTweens();
        this.Count(_camera.HalfHeight, size, seconds, static now => _camera.HalfHeight = now).With(Ease.OutSine).OnRealTime();
        this.Count(0, 1, way, share => _camera.Position = Vector2.Lerp(from, place, share)).With(ease).OnRealTime().Then(() => arrived?.Invoke());
    }
}
