namespace Lumaren.Game;

/// <summary>
/// Brings a point or an item of a scrolled list into the middle of what is seen, at once or gliding in real time. Positions are
/// shares of the way: 0 left and bottom, 1 right and top. Points count from the lower left of the content.
/// </summary>
public static class ScrollViewFocusFunctions
{
    public static Vector2 CalculateFocusedScrollPosition(ScrollView scrollView, Vector2 focusPoint)
    {
        var (content, seen) = (scrollView.Content.Size, ((Box)scrollView.Object).Size);
        var x = scrollView.Horizontal ? Share(focusPoint.X, content.X, seen.X) : null;
        var y = scrollView.Vertical ? Share(focusPoint.Y, content.Y, seen.Y) : null;
        return new(x ?? scrollView.HorizontalPosition, y ?? scrollView.VerticalPosition);
    }

    /// <summary>Centres the middle of an item.</summary>
    public static Vector2 CalculateFocusedScrollPosition(ScrollView scrollView, Box item) =>
        CalculateFocusedScrollPosition(scrollView, Place(scrollView, item, new(0.5f)));

    /// <summary>Centres the upper right corner of an item.</summary>
    public static Vector2 CalculateFocusedScrollPositionMax(ScrollView scrollView, Box item) =>
        CalculateFocusedScrollPosition(scrollView, Place(scrollView, item, Vector2.One));

    /// <summary>Centres the lower left corner of an item.</summary>
    public static Vector2 CalculateFocusedScrollPositionMin(ScrollView scrollView, Box item) =>
        CalculateFocusedScrollPosition(scrollView, Place(scrollView, item, Vector2.Zero));

    public static void FocusAtPoint(ScrollView scrollView, Vector2 focusPoint) =>
        Go(scrollView, CalculateFocusedScrollPosition(scrollView, focusPoint));

    public static void FocusOnItem(ScrollView scrollView, Box item) =>
        Go(scrollView, CalculateFocusedScrollPosition(scrollView, item));

    /// <summary>Glides in 1 / <paramref name="speed"/> seconds.</summary>
    public static IEnumerator<Wait> LerpToScrollPositionCoroutine(ScrollView scrollView, Vector2 targetNormalizedPos, float speed)
    {
        var start = new Vector2(scrollView.HorizontalPosition, scrollView.VerticalPosition);
        for (var t = 0f; t < 1; t += speed * Clock.RealDelta)
        {
            Go(scrollView, Vector2.Lerp(start, targetNormalizedPos, 1 - (1 - t) * (1 - t)));
            yield return Wait.Frame;
        }
        Go(scrollView, targetNormalizedPos);
    }

    public static IEnumerator<Wait> FocusAtPointCoroutine(ScrollView scrollView, Vector2 focusPoint, float speed) =>
        LerpToScrollPositionCoroutine(scrollView, CalculateFocusedScrollPosition(scrollView, focusPoint), speed);

    public static IEnumerator<Wait> FocusOnItemCoroutine(ScrollView scrollView, Box item, float speed) =>
        LerpToScrollPositionCoroutine(scrollView, CalculateFocusedScrollPosition(scrollView, item), speed);

    /// <summary>The share that brings a point to the middle; nothing if all of the content is seen.</summary>
    private static float? Share(float point, float content, float seen) =>
        seen < content ? Math.Clamp((point - seen / 2) / (content - seen), 0, 1) : null;

    private static Vector2 Place(ScrollView scrollView, Box item, Vector2 share)
    {
        ArrangeAbove(scrollView.Object);
        var (content, area) = (scrollView.Content, item.Area);
        var point = Vector2.Transform(new Vector2(area.Left, area.Bottom) + area.Size * share, item.Matrix);
        return content.ToLocal(point) - new Vector2(content.Area.Left, content.Area.Bottom);
    }

    /// <summary>Items that were just added are not in their places yet.</summary>
    private static void ArrangeAbove(SceneObject? thing)
    {
        for (; thing is not null; thing = thing.Parent)
        {
            thing.Get<Canvas>()?.Arrange();
        }
    }

    private static void Go(ScrollView scrollView, Vector2 position) =>
        (scrollView.HorizontalPosition, scrollView.VerticalPosition) = (position.X, position.Y);
}
