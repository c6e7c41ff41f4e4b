namespace Lumaren.Game;

/// <summary>An item of a list that pops to its size each time it comes into sight.</summary>
/// <param name="holder">What pops: everything that is seen of the item. The item's own box keeps its size and tells where it is.</param>
public sealed class ScrollItem(SceneObject holder) : Component
{
    private readonly Vector2 _baseScale = holder.LocalScale;
    private bool _isOnScreen;

    /// <summary>The item is in sight or not; with <paramref name="pops"/> it shows that it has just come.</summary>
    public void Is_OnScreen(bool onScreen, bool pops)
    {
        if (onScreen && !_isOnScreen && pops)
        {
            Do_Anim();
        }
        _isOnScreen = onScreen;
    }

    private void Do_Anim()
    {
        holder.StopTweens();
        holder.LocalScale = new(0.5f);
        holder.ScaleTo(_baseScale, 0.5f).With(Ease.OutBack);
    }
}
