namespace Lumaren.Engine;

/// <summary>All that can change by itself for a while. Places are within the parent unless the name says "world".</summary>
public static class Tweens
{
    public static Tween MoveTo(this SceneObject thing, Vector2 place, float seconds) =>
        new Change<Vector2>(thing, seconds, () => thing.LocalPosition, place, Vector2.Lerp, to => thing.LocalPosition = to);

    public static Tween MoveToWorld(this SceneObject thing, Vector2 place, float seconds) =>
        new Change<Vector2>(thing, seconds, () => thing.Position, place, Vector2.Lerp, to => thing.Position = to);

    public static Tween ScaleTo(this SceneObject thing, float size, float seconds) => thing.ScaleTo(new Vector2(size), seconds);

    public static Tween ScaleTo(this SceneObject thing, Vector2 size, float seconds) =>
        new Change<Vector2>(thing, seconds, () => thing.LocalScale, size, Vector2.Lerp, to => thing.LocalScale = to);

    /// <summary>Turns to an angle by the shortest way.</summary>
    public static Tween RotateTo(this SceneObject thing, float angle, float seconds) =>
        new Change<float>(thing, seconds, () => angle - MathF.IEEERemainder(angle - thing.LocalAngle, 360), angle, float.Lerp,
            to => thing.LocalAngle = to);

    /// <summary>Turns by some degrees, several times around if need be.</summary>
    public static Tween RotateBy(this SceneObject thing, float degrees, float seconds)
    {
        var start = 0f;
        return new Change<float>(thing, seconds, Start, degrees, float.Lerp, turned => thing.LocalAngle = start + turned);

        float Start()
        {
            start = thing.LocalAngle;
            return 0;
        }
    }

    /// <summary>Jumps to a place in the world, so many units up each time.</summary>
    public static Tween JumpToWorld(this SceneObject thing, Vector2 place, float height, float seconds, int jumps = 1) =>
        new Change<Vector2>(thing, seconds, () => thing.Position, place, Arc(height, jumps), to => thing.Position = to)
            .With(Ease.Linear);

    public static Tween JumpTo(this SceneObject thing, Vector2 place, float height, float seconds, int jumps = 1) =>
        new Change<Vector2>(thing, seconds, () => thing.LocalPosition, place, Arc(height, jumps), to => thing.LocalPosition = to)
            .With(Ease.Linear);

    /// <summary>Goes from where it is through all these places of the world in one smooth curve.</summary>
    public static Tween FollowWorld(this SceneObject thing, IReadOnlyList<Vector2> places, float seconds)
    {
        var path = default(CurvedPath);
        return new Change<float>(thing, seconds, Start, 1, float.Lerp, share => thing.Position = path!.At(share));

        float Start()
        {
            path = new CurvedPath([thing.Position, .. places]);
            return 0;
        }
    }

    /// <summary>Shakes around its place and comes to rest there.</summary>
    public static Tween ShakePlace(this SceneObject thing, float strength, float seconds, int swings = 10) =>
        new Shake(thing, seconds, strength, swings, 0.5f, () => thing.LocalPosition, to => thing.LocalPosition = to);

    /// <summary>Shakes to and fro by some degrees and comes to rest at its angle.</summary>
    public static Tween ShakeAngle(this SceneObject thing, float degrees, float seconds, int swings = 10) =>
        new Shake(thing, seconds, degrees, swings, 0, () => new Vector2(thing.LocalAngle, 0), to => thing.LocalAngle = to.X);

    public static Tween ColourTo(this IColoured drawn, Colour colour, float seconds) =>
        new Change<Colour>(drawn, seconds, () => drawn.Colour, colour, Colour.Mix, to => drawn.Colour = to);

    public static Tween FadeTo(this IColoured drawn, float opacity, float seconds) =>
        new Change<float>(drawn, seconds, () => drawn.Opacity, opacity, float.Lerp, to => drawn.Opacity = to);

    /// <summary>Fades the first thing on this object that has a colour: a group, a picture, a figure.</summary>
    public static Tween FadeTo(this SceneObject thing, float opacity, float seconds) =>
        (thing.Get<IColoured>() ?? throw new InvalidOperationException($"Nothing on {thing} can fade.")).FadeTo(opacity, seconds);

    /// <summary>Changes a number and hands it on each frame: <c>this.Count(0, 1, 0.5f, value => bar.Amount = value)</c>.</summary>
    public static Tween Count(this Component owner, float from, float to, float seconds, Action<float> show) =>
        new Change<float>(owner, seconds, () => from, to, float.Lerp, show);

    /// <summary>Stops everything that changes this object or what is on it; at the end of its way, if wanted.</summary>
    public static void StopTweens(this SceneObject thing, bool atEnd = false) => World.Current.Tweens.StopAll(thing, atEnd);

    private static Func<Vector2, Vector2, float, Vector2> Arc(float height, int jumps) => (from, to, share) =>
    {
        var jump = share * jumps % 1;
        return Vector2.Lerp(from, to, share) + new Vector2(0, 4 * height * jump * (1 - jump));
    };
}
