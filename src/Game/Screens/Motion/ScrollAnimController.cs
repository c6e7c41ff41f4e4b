namespace Lumaren.Game;

/// <summary>Stands on a list's view and lets its items pop in when they are scrolled into sight.</summary>
public sealed class ScrollAnimController : Component
{
    private readonly List<ScrollItem> _items = [];

    /// <summary>Off while the list is being built: what is in sight from the beginning does not pop.</summary>
    public bool isActive { get; private set; }

    /// <summary>The object below which the items are.</summary>
    public SceneObject? content { get; init; }

    /// <summary>The items have been built.</summary>
    public void Init()
    {
        isActive = false;
        Init_Item();
        CancelCall(nameof(Active));
        CallLater(nameof(Active), 0.1f, Active);
    }

    protected override void OnLateFrame()
    {
        _items.RemoveAll(static item => !item.Exists());
        var (lower, upper) = Corners((Box)Object);
        foreach (var item in _items)
        {
            var (itemLower, itemUpper) = Corners((Box)item.Object);
            item.Is_OnScreen(item.IsOn
                && itemLower.X < upper.X && itemUpper.X > lower.X && itemLower.Y < upper.Y && itemUpper.Y > lower.Y, isActive);
        }
    }

    private static (Vector2 Lower, Vector2 Upper) Corners(Box box)
    {
        var area = box.Area;
        return (Vector2.Transform(new(area.Left, area.Bottom), box.Matrix), Vector2.Transform(new(area.Right, area.Top), box.Matrix));
    }

    private void Init_Item()
    {
        _items.Clear();
        _items.AddRange((content ?? Object).FindAll<ScrollItem>());
    }

    private void Active() => isActive = true;
}
