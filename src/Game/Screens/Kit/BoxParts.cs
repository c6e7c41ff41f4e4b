namespace Lumaren.Game;

/// <summary>Connects what a screen does with how it looks.</summary>
public static class BoxParts
{
    /// <summary>
    /// Hands a part of a widget to a field while the screen is written down: the widget itself, a component on it, or the
    /// first one below. Frames do not count as pictures.
    /// <code>
    /// new PushButton("Common/OK").Into(out popup.btnOk).Into(out popup.txtOk)
    /// </code>
    /// </summary>
    public static TBox Into<TBox, TPart>(this TBox box, out TPart part) where TBox : SceneObject where TPart : class?
    {
        part = box as TPart ?? box.FindAll<object>().Where(static part => part is not Frame).OfType<TPart>().FirstOrDefault()
            ?? throw new InvalidOperationException($"There is no {typeof(TPart).Name} in {box}.");
        return box;
    }

    /// <summary>Whoever taps it means this button, which answers as if it were tapped itself.</summary>
    public static TBox PartOf<TBox>(this TBox box, Button button) where TBox : Box
    {
        box.Add(new TapArea { Of = button });
        return box;
    }

    /// <summary>Switched off until the screen shows it.</summary>
    public static TBox Later<TBox>(this TBox box) where TBox : SceneObject
    {
        box.Active = false;
        return box;
    }

    /// <summary>So many times as large as it was made.</summary>
    public static TBox Times<TBox>(this TBox box, float size) where TBox : SceneObject
    {
        box.LocalScale = new(size);
        return box;
    }

    /// <summary>A screen as wide as a usual window is a little smaller in a narrow one.</summary>
    public static TBox FillsWindow<TBox>(this TBox box) where TBox : SceneObject => box.IsSmallerInNarrowWindow(0.94f);

    /// <summary>Has this size in narrow windows, and always the one that fits the window's present shape.</summary>
    public static TBox IsSmallerInNarrowWindow<TBox>(this TBox box, float size) where TBox : SceneObject
    {
        box.Add(new WindowFit(size));
        return box;
    }
}
