namespace Lumaren.Game;

/// <summary>Says for a while that progress cannot be saved at the moment. Whoever plays is not held up by it.</summary>
public sealed partial class NotKeptNote : Component
{
    private const float ReadingTime = 12;
    private const float FadeTime = 0.4f;

    private Group _all = null!;

    protected override void OnStart() => Run(Show());

    private IEnumerator<Wait> Show()
    {
        _all.Opacity = 0;
        yield return Wait.Until(_all.FadeTo(1, FadeTime).OnRealTime());
        yield return Wait.RealSeconds(ReadingTime);
        yield return Wait.Until(_all.FadeTo(0, FadeTime).OnRealTime());
        Object.Destroy();
    }
}
