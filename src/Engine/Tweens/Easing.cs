/*
 * Turns a share of time into a share of the way: the Out curves mirror the In curves as 1 - f(1 -
 * time), and the InOut curves join half of each at 0.5.
 */
namespace Lumaren.Engine;

/// <summary>Robert Penner's easing functions.</summary>
public static class Easing
{
    private const float Overshoot = 1.70158f;
    private const float OvershootBothWays = Overshoot * 1.525f;

    /// <summary>How much of the way is done after a share of the time; exactly 0 at the start and 1 at the end.</summary>
    public static float At(Ease ease, float time)
    {
        // Without this stop a late time would turn back: OutQuad at 1.2 would give 0.96.
        if (time is <= 0 or >= 1)
        {
            return Math.Clamp(time, 0, 1);
        }
        var left = 1 - time;
        return ease switch
        {
            Ease.InSine => 1 - MathF.Cos(time * MathF.PI / 2),
            Ease.OutSine => MathF.Sin(time * MathF.PI / 2),
            Ease.InOutSine => (1 - MathF.Cos(time * MathF.PI)) / 2,
            Ease.InQuad => time * time,
            Ease.OutQuad => 1 - left * left,
            Ease.InOutQuad => time < 0.5f ? 2 * time * time : 1 - 2 * left * left,
            Ease.InCubic => time * time * time,
            Ease.OutCubic => 1 - left * left * left,
            Ease.InOutCubic => time < 0.5f ? 4 * time * time * time : 1 - 4 * left * left * left,
            Ease.InBack => Back(time, Overshoot),
            Ease.OutBack => 1 - Back(left, Overshoot),
            Ease.InOutBack => time < 0.5f ? Back(2 * time, OvershootBothWays) / 2 : 1 - Back(2 * left, OvershootBothWays) / 2,
            _ => time,
        };
    }

    /// <summary>
    /// Negative while time is below overshoot / (overshoot + 1), about 0.63 for Overshoot: 0.5
    /// gives -0.088, so OutBack is at 1.088 there. Time 1 gives 1 with any overshoot.
    /// </summary>
    private static float Back(float time, float overshoot) => time * time * ((overshoot + 1) * time - overshoot);
}
