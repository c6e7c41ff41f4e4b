namespace Lumaren.Game;

/// <summary>The picture on the same box fades in whenever it appears.</summary>
public sealed class DOFadeBlur : Component
{
    private float alpha;
    private Tween? tween;

    private IColoured Picture => Object.Get<Image>()!;

    protected override void OnEnable()
    {
        alpha = Picture.Opacity;
        Picture.Opacity = 0;
        tween = Picture.FadeTo(alpha, 0.5f);
    }

    protected override void OnDisable()
    {
        tween?.Stop();
        Picture.Opacity = alpha;
    }
}
