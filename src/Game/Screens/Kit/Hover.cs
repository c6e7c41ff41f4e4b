namespace Lumaren.Game;

/// <summary>What can be tapped answers the pointer before it is pressed.</summary>
public static class Hover
{
    /// <summary>So many times as large it is then.</summary>
    public const float Grown = 1.04f;

    private const float Seconds = 0.1f;

    /// <summary>Lets something grow a little while the pointer is on the target.</summary>
    public static T Grows<T>(this T target, SceneObject seen) where T : TapTarget
    {
        target.Entered += () => seen.ScaleTo(Grown, Seconds).OnRealTime();
        target.Left += () => seen.ScaleTo(1, Seconds).OnRealTime();
        return target;
    }
}
