/*
 * Answers which target hears a tap at a pixel or a point of the world. Enter and Exit keep two
 * lists, canvases and tap targets, and each search walks them afresh. Find asks the interface
 * first, and the world only if no canvas yields a hearer. Canvases are searched as trees from
 * front to back, while targets in the world are compared by the sort key of the frontmost thing
 * drawn with them.
 */
namespace Lumaren.Engine;

/// <summary>Finds what a tap reaches: the topmost target of the interface, otherwise the topmost one in the world.</summary>
internal sealed class TapFinder
{
    private readonly List<Canvas> _canvases = [];
    /// <summary>
    /// Holds targets on canvases too, since Enter does not look where a target hangs; FindInWorld
    /// passes those over.
    /// </summary>
    private readonly List<TapTarget> _inWorld = [];

    public void Enter(Component component)
    {
        if (component is Canvas canvas)
        {
            _canvases.Add(canvas);
        }
        else if (component is TapTarget target)
        {
            _inWorld.Add(target);
        }
    }

    public void Exit(Component component)
    {
        if (component is Canvas canvas)
        {
            _canvases.Remove(canvas);
        }
        else if (component is TapTarget target)
        {
            _inWorld.Remove(target);
        }
    }

    public TapTarget? Find(Vector2 pixel)
    {
        var point = World.Current.Camera.ToWorld(pixel);
        return FindInInterface(point) ?? FindInWorld(point);
    }

    public TapTarget? FindInInterface(Vector2 point)
    {
        TapTarget? topmost = null;
        var highest = 0ul;
        for (var i = 0; i < _canvases.Count; i++)
        {
            var canvas = _canvases[i];
            var key = canvas.SortKey(i);
            // At equal keys the later canvas wins, and >= also lets a key of 0 win at the start.
            // Search begins at the canvas's own object, so groups and clippings above it are asked
            // separately.
            if (key >= highest && !canvas.Hidden && LetsThrough(canvas.Object.Parent, point) && Search(canvas.Object, point) is { } found)
            {
                (topmost, highest) = (found, key);
            }
        }
        return topmost;
    }

    private TapTarget? FindInWorld(Vector2 point)
    {
        TapTarget? topmost = null;
        var highest = 0ul;
        for (var i = 0; i < _inWorld.Count; i++)
        {
            var target = _inWorld[i];
            // The key comes last because it walks the object's whole tree, which is only worth it
            // for a target that was hit.
            if (Canvas.Above(target.Object) is null && target.HearerAt(point) is { } hearer
                && FrontOf(target.Object, i) is var key && key >= highest)
            {
                (topmost, highest) = (hearer, key);
            }
        }
        return topmost;
    }

    /// <summary>
    /// The place in the drawing order of the frontmost thing that belongs to an object. Sparks that it throws don't count, nor do the
    /// signs above it, which have targets of their own.
    /// </summary>
    private static ulong FrontOf(SceneObject thing, int sequence)
    {
        // With nothing drawn, the position in the list decides: of two bare targets at 2 and 5,
        // the one at 5 wins.
        var front = (ulong)sequence;
        for (var i = 0; i < thing.Components.Count; i++)
        {
            if (thing.Components[i] is Drawable { IsOn: true, Hidden: false } and not Particles and var drawable)
            {
                front = Math.Max(front, drawable.SortKey(sequence));
            }
        }
        for (var i = 0; i < thing.Children.Count; i++)
        {
            if (thing.Children[i] is { OwnCanvas: null } part)
            {
                front = Math.Max(front, FrontOf(part, sequence));
            }
        }
        return front;
    }

    /// <summary>Goes through a canvas from front to back.</summary>
    private static TapTarget? Search(SceneObject thing, Vector2 point)
    {
        if (!LetsThroughHere(thing, point))
        {
            return null;
        }
        for (var i = thing.Children.Count - 1; i >= 0; i--)
        {
            var child = thing.Children[i];
            // A child with its own canvas is left to that canvas's turn in FindInInterface, where
            // its own key counts.
            if (child is { Active: true, IsDestroyed: false, OwnCanvas: null } && Search(child, point) is { } found)
            {
                return found;
            }
        }
        // Own components come after the children, so a button hears the tap before the panel
        // around it. A target whose Of is off gives no hearer, and the search goes on behind it.
        for (var i = thing.Components.Count - 1; i >= 0; i--)
        {
            if (thing.Components[i] is TapTarget { IsOn: true } target && target.HearerAt(point) is { } hearer)
            {
                return hearer;
            }
        }
        return null;
    }

    private static bool LetsThrough(SceneObject? thing, Vector2 point)
    {
        while (thing is not null && LetsThroughHere(thing, point))
        {
            thing = thing.Parent;
        }
        // Null means the climb passed the root and nothing refused; a canvas without a parent gets
        // here at once.
        return thing is null;
    }

    private static bool LetsThroughHere(SceneObject thing, Vector2 point)
    {
        for (var i = 0; i < thing.Components.Count; i++)
        {
            // A clipping that is on must sit on a Box, or the cast throws.
            if (thing.Components[i] is Group { IsOn: true, TakesTaps: false }
                || (thing.Components[i] is Clipping { IsOn: true } && !((Box)thing).Contains(point)))
            {
                return false;
            }
        }
        return true;
    }
}
