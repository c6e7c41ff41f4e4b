namespace Lumaren.Game;

/// <summary>A tool that the player brings from the tray to its place.</summary>
/// <param name="tool">Its name.</param>
/// <param name="place">Where it belongs.</param>
/// <param name="look">What it changes there.</param>
/// <param name="rest">Where it lies at first.</param>
/// <param name="next">The tool that comes after it; null ends the treatment.</param>
public sealed class ActionMinigame(string tool, Vector2 place, CareLook look, Vector2 rest, SceneObject? next) : Component
{
    private const string AnimationName = "Work";

    /// <summary>It has arrived when it is so near.</summary>
    private const float Reach = 0.65f;

    private const float HintTime = 1;

    private readonly CareWork anim = new(look, comes: false, (AnimationName, tool, rest - place));

    private TapShape _grip = null!;

    /// <summary>From its tip, with which a long tool works, to its middle.</summary>
    private Vector2 _middle;

    /// <summary>From the tool to the pointer while it is dragged.</summary>
    private Vector2 _delta;

    private Tween? tween;
    private bool isClick;

    public Vector2 Target => place;

    /// <summary>It has reached its place.</summary>
    public bool isTriggerStart { get; private set; }

    private static MiniGamePlayController Game => MiniGamePlayController.Instance!;

    protected override void OnCreate()
    {
        var shape = Pictures.Get("care/" + tool).Bounds;
        _middle = shape.Centre * Picture.UnitsPerPixel;
        // It may be taken at either end.
        _grip = new TapShape(Outline.Circle(shape.Size.Length() / 2 * Picture.UnitsPerPixel, _middle)) { Pressed = Take, Released = () => isClick = false };
        Object.Add(_grip);
        Object.Add(anim);
    }

    protected override void OnEnable() => LieDown();

    protected override void OnStart()
    {
        CareTray.Instance!.Show(tool, false);
        Game.Focus(this);
    }

    protected override void OnFrame()
    {
        if (isTriggerStart)
        {
            return;
        }
        if (isClick)
        {
            Drag();
        }
        else if (!IsInSight(Object.Position))
        {
            // It was laid down where a narrower window has no room.
            LieDown();
        }
        else if (tween is null or { HasEnded: true } && !Pointer.IsDown)
        {
            Hint();
        }
    }

    private void LieDown()
    {
        Object.Position = rest;
        Object.LocalScale = new(CareWork.Resting);
    }

    private static bool IsInSight(Vector2 place)
    {
        var camera = World.Current.Camera;
        return Math.Abs(place.X) <= camera.HalfHeight * camera.Aspect && Math.Abs(place.Y) <= camera.HalfHeight;
    }

    private void Take()
    {
        (isClick, _delta) = (true, Pointer.WorldPosition - Object.Position);
        tween?.Stop();
        Game.objHand.Active = false;
        Object.ScaleTo(1, 0.1f);
        AudioManager.Sound_tap_MiniGame();
    }

    /// <summary>A hand shows the way again and again while the tool lies idle.</summary>
    private void Hint()
    {
        Game.objHand.Active = true;
        Game.objHand.Position = Object.Position;
        tween = Game.objHand.MoveToWorld(place, HintTime).With(Ease.InOutSine);
    }

    /// <summary>It stays below the pointer, and in sight.</summary>
    private void Drag()
    {
        var (from, to) = (Object.Position, Pointer.WorldPosition - _delta);
        if (IsInSight(to))
        {
            Object.Position = to;
            // Some bring its tip there, others lay the whole tool on it.
            if (IsMet(from, to) || IsMet(from + _middle, to + _middle))
            {
                Arrive();
            }
        }
    }

    /// <summary>However fast it is moved, it does not miss its place.</summary>
    private bool IsMet(Vector2 from, Vector2 to)
    {
        var way = to - from;
        var along = way == Vector2.Zero ? 0 : Math.Clamp(Vector2.Dot(place - from, way) / way.LengthSquared(), 0, 1);
        return Vector2.Distance(from + way * along, place) <= Reach;
    }

    private void Arrive()
    {
        isTriggerStart = true;
        _grip.Interactable = false;
        Object.StopTweens();
        (Object.Position, Object.LocalScale) = (place, Vector2.One);
        anim.Play(AnimationName);
        var time = anim.Length(AnimationName);
        Game.SaveStepGame(time);
        Game.HideFocus();
        if (next is null)
        {
            Game.EndGame(time);
        }
        CallLater(nameof(Arrive), time, HandOver);
    }

    private void HandOver()
    {
        CareTray.Instance!.Show(tool, true);
        Object.Active = false;
        next?.Active = true;
    }
}
