namespace Lumaren.Game;

/// <summary>Keeps what is as wide as a usual window in sight when the player makes the window narrower.</summary>
/// <param name="narrow">Its size in the narrowest ones.</param>
public sealed class WindowFit(float narrow) : Component
{
    /// <summary>Windows less wide for their height are narrow; from the usual shape on, everything has its own size.</summary>
    private const float Narrow = 1.65f;
    private const float Usual = 16 / 9f;

    /// <summary>How much of the usual width the window has: 0 in narrow ones, 1 in usual and long ones.</summary>
    public static float Share => Math.Clamp((World.Current.Camera.Aspect - Narrow) / (Usual - Narrow), 0, 1);

    protected override void OnCreate() => Fit();

    protected override void OnFrame() => Fit();

    private void Fit() => Object.LocalScale = new(narrow + (1 - narrow) * Share);
}
