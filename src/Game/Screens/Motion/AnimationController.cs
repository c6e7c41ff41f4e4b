namespace Lumaren.Game;

/// <summary>Flies icons over everything else: rewards to their counters.</summary>
public sealed class AnimationController : SingletonPersistent<AnimationController>
{
    public MoveControl moveControl { get; private set; } = null!;

    /// <summary>The icons' own canvas, in front of all screens.</summary>
    public static SceneObject Template() => new ScreenCanvas("Flights", Layer.Effects) { new AnimationController() };

    protected override void OnCreate()
    {
        base.OnCreate();
        moveControl = new MoveControl(Object);
    }

    /// <summary>
    /// Lets an icon fly, or several, and calls <paramref name="onComplete"/> when the last one has landed. The first colour is
    /// that of the trail, the second that of its sparks.
    /// </summary>
    public void Move(
        Picture sprite, Vector2 size, Colour[] color, Vector2 start, Vector2 target, GiftMoveType moveType, Action? onComplete, int value = 0) =>
        moveControl.Move(new Flight(sprite, size, color, start, target, onComplete), moveType, value);
}
