/*
 * Flies icons from a start towards a target, or lets them fade, shrink or rise, as the given type
 * asks. Move picks the way, Spawn takes an icon from the pool or builds one, and Appear pops it in
 * before its callback starts the flight. Land returns the icon to the pool. Since icons are
 * reused, Spawn must reset whatever an earlier flight changed.
 */
namespace Lumaren.Game;

/// <summary>The ways in which icons fly. Icons that have landed wait for the next flight.</summary>
public sealed partial class MoveControl(SceneObject parent)
{
    /// <summary>Seconds from take-off to landing.</summary>
    private const float duration = 1;

    /// <summary>
    /// Seconds for the pop-in, which comes before the flight: a linear one lands after 0.5 + 1 =
    /// 1.5 seconds.
    /// </summary>
    private const float PopIn = 0.5f;

    private readonly Queue<Box> pool = [];

    public void Move(Flight flight, GiftMoveType type, int value)
    {
        switch (type)
        {
            case GiftMoveType.Linear:
                Single(flight, hasTrail: true, item => item.MoveToWorld(flight.Target, duration).With(Ease.InBack));
                break;
            case GiftMoveType.Bezier:
                Bowed(flight, -0.5f);
                break;
            case GiftMoveType.Bezier_Random:
                Bowed(flight, Chance.ForLooks(-0.75f, 0.75f));
                break;
            case GiftMoveType.Disappear:
                var seen = Spawn(flight, flight.Start);
                Appear(seen, flight, hasTrail: false, 0, () => Enqueue(seen));
                break;
            case GiftMoveType.ZoomIn:
                Single(flight, hasTrail: false, item => item.ScaleTo(0, duration).With(Ease.InOutQuad));
                break;
            case GiftMoveType.Fade:
                Single(flight, hasTrail: false, FadeAway);
                break;
            // Rises and fades while it still pops in, so Appear gets no callback. Landing hangs on
            // the fade, which takes as long as the rise.
            case GiftMoveType.FlyUp:
                var rising = Spawn(flight, flight.Start);
                Appear(rising, flight, hasTrail: false, 0, null);
                rising.MoveToWorld(flight.Start + new Vector2(0, 2), duration).With(Ease.InOutQuad);
                FadeAway(rising).Then(() => Land(rising, flight.Landed));
                break;
            case GiftMoveType.Multi_Bezier_Expand:
            case GiftMoveType.Multi_Bezier_Appear:
            case GiftMoveType.Multi_Bezier_Double:
                Multi(flight, type, 6);
                break;
            case GiftMoveType.Multi_Bezier_Numerous when value >= 1:
                Multi(flight, type, value);
                break;
            // Reached for 0 as well as for negative values; one bowed icon flies instead, so that
            // something still lands.
            case GiftMoveType.Multi_Bezier_Numerous:
                Log.Error("value param is smaller than 0 or has not set, please recheck!");
                Bowed(flight, -0.5f);
                break;
        }
    }

    /// <summary>A short throb for something that was just earned.</summary>
    public static void Scale_Earn(SceneObject thing, Vector2 scale_default)
    {
        // An earlier throb may still run and would pull at the same scale. The resting scale is a
        // parameter because the current one may be halfway.
        thing.StopTweens();
        new Sequence(thing)
            .Append(thing.ScaleTo(scale_default * 1.25f, 0.1f).With(Ease.InQuad))
            .Append(thing.ScaleTo(scale_default * 0.8f, 0.15f).With(Ease.InOutQuad))
            .Append(thing.ScaleTo(scale_default, 0.1f).With(Ease.OutQuad));
    }

    /// <summary>
    /// The middle of a bowed way: between both ends, drawn towards a corner of the box around them. The sign says which corner.
    /// </summary>
    public static Vector2 GetPath(Vector2 start, Vector2 end, float bend)
    {
        var middle = (start + end) / 2;
        if (bend == 0 || start.Y == end.Y)
        {
            return middle;
        }
        // A negative bend takes the corner with the smaller Y, a positive one that with the
        // larger, whichever way the flight goes. From (0, 0) to (4, 2) with -0.5 the corner is (4,
        // 0), and the middle (2, 1) moves halfway there, to (3, 0.5).
        var corner = bend < 0 == start.Y < end.Y ? new Vector2(end.X, start.Y) : new Vector2(start.X, end.Y);
        return Vector2.Lerp(middle, corner, Math.Min(Math.Abs(bend), 1));
    }

    private static Tween FadeAway(Box item) => item.FadeTo(0, duration).With(Ease.InOutQuad);

    /// <summary>One icon shows itself, does its one thing and is gone.</summary>
    private void Single(Flight flight, bool hasTrail, Func<Box, Tween> fly)
    {
        var item = Spawn(flight, flight.Start);
        Appear(item, flight, hasTrail, 0, () => fly(item).Then(() => Land(item, flight.Landed)));
    }

    private void Bowed(Flight flight, float bend)
    {
        var middle = GetPath(flight.Start, flight.Target, bend);
        Single(flight, hasTrail: true, item =>
            item.FollowWorld([middle, flight.Target], duration).With(Ease.InOutCubic).After(0.2f));
    }

    private Box Spawn(Flight flight, Vector2 position)
    {
        if (!pool.TryDequeue(out var item))
        {
            item = new Box("move_Item", size: (0, 0)) { new Group(), new Box("icon") { new Image { KeepShape = true } } };
            parent.Add(item);
        }
        // A reused icon still has the picture, the size and perhaps the zero opacity of its last
        // flight. A flight without a size takes that of its sprite.
        item.Find<Image>()!.Picture = flight.Sprite;
        item.Get<Group>()!.Opacity = 1;
        item.Size = flight.Size == Vector2.Zero ? flight.Sprite.Bounds.Size : flight.Size;
        item.LocalScale = Vector2.Zero;
        item.Active = true;
        item.Position = position;
        return item;
    }

    private void Appear(Box item, Flight flight, bool hasTrail, float delay, Action? callback) =>
        item.ScaleTo(1, PopIn).With(Ease.OutBack).After(delay).Then(() =>
        {
            if (hasTrail)
            {
                AddTrail(item, flight.Colours);
            }
            callback?.Invoke();
        });

    /// <summary>
    /// The icon goes back first, so a callback that starts another flight can already reuse it.
    /// </summary>
    private void Land(Box item, Action? landed)
    {
        Enqueue(item);
        landed?.Invoke();
    }

    private void Enqueue(Box item)
    {
        ReleaseTrail(item);
        // A tween left running would go on changing the icon after another flight has taken it.
        item.StopTweens();
        item.Active = false;
        item.LocalScale = Vector2.Zero;
        pool.Enqueue(item);
    }
}
