namespace Lumaren.Game;

// Things that fly in a bow: boosts into the ward, orders to the patient's bill.
public sealed partial class EffectController
{
    /// <summary>Otherwise several that fly the same way would look like one.</summary>
    private const float Apart = 0.07f;

    /// <summary>Pictures of hospital 2 are drawn a little larger.</summary>
    private static float SizeInWard => GameSetting.IDHospital == 2 ? 100 / 120f : 1;

    /// <summary>
    /// Lets some copies of an interface picture fly, each with a bow to the left, and vanish at their end. The first to arrive
    /// calls <paramref name="action"/>.
    /// </summary>
    public void MoveObject(Func<Box> obj, Vector2 spawnPos, Vector2 posEnd, int number, float duration, float delay, Action? action)
    {
        var arrived = Once(action);
        for (var i = 0; i < number; i++)
        {
            MoveObjectFly(obj, spawnPos, posEnd, duration, delay, arrived);
        }
    }

    /// <summary>The same with a single copy.</summary>
    public void MoveObjectFly(Func<Box> obj, Vector2 spawnPos, Vector2 posEnd, float duration, float delay, Action? action) =>
        FlyObject(Copy(obj, spawnPos, SizeInWard), posEnd, duration, delay, action);

    /// <summary>The same before all screens: the copies are smaller, leave one after the other, and outlast the scene.</summary>
    public void MoveObjectGameWin(Func<Box> obj, Vector2 spawnPos, Vector2 posEnd, int number, float duration, float delay, Action? action)
    {
        var arrived = Once(action);
        for (var i = 0; i < number; i++)
        {
            var copy = Copy(obj, spawnPos, 100 / 150f);
            copy.Canvas.Layer = Layer.Effects;
            copy.MoveTo(Object);
            FlyObject(copy, posEnd, duration, delay + i * Apart, arrived);
        }
    }

    /// <summary>Lets a thing itself fly from where it is, and vanish at its end.</summary>
    public void FlyObject(SceneObject obj, Vector2 posEnd, float duration, float delay, Action? action) =>
        Run(MoveParabolDuration(obj, obj.Position, posEnd, duration, action, isDestroy: true, delay));

    /// <summary>
    /// A sixth of a circle, turning right and bulging to the left of the straight way; slower at first, so that it takes about
    /// a fifth longer than <paramref name="duration"/>. Nobody is called if the thing is gone before it arrives.
    /// </summary>
    public static IEnumerator<Wait> MoveParabolDuration(
        SceneObject mover, Vector2 start, Vector2 end, float duration, Action? action = null, bool isDestroy = false, float timeDelay = 0)
    {
        const float Sweep = -MathF.PI / 3;
        const float SlowPart = 0.4f;
        yield return Wait.Seconds(timeDelay);
        var way = end - start;
        var centre = (start + end) / 2 + new Vector2(way.Y, -way.X) * (MathF.Sqrt(3) / 2);
        for (var share = 0f; share < 1; share += Clock.Delta / (share < SlowPart ? 1.5f * duration : duration))
        {
            if (!mover.Exists())
            {
                yield break;
            }
            mover.Position = centre + Vector2.Transform(start - centre, Matrix3x2.CreateRotation(share * Sweep));
            yield return Wait.EndOfFrame;
        }
        if (!mover.Exists())
        {
            yield break;
        }
        mover.Position = end;
        action?.Invoke();
        if (isDestroy)
        {
            mover.Destroy();
        }
    }

    /// <summary>Several may call it, and only the first is heard.</summary>
    private static Action Once(Action? action) => () =>
    {
        var first = action;
        action = null;
        first?.Invoke();
    };

    private static WorldCanvas Copy(Func<Box> obj, Vector2 place, float size)
    {
        var copy = World.Place(new WorldCanvas("Flying", (0, 0), layer: Layer.Popup) { obj() });
        copy.LocalScale = new(size);
        copy.Position = place;
        return copy;
    }
}
