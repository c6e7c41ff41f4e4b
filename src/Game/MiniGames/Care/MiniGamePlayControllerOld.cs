namespace Lumaren.Game;

/// <summary>Opens a treatment by taps: a sound, and the bar above it.</summary>
/// <param name="tools">What each step begins with.</param>
public sealed class MiniGamePlayControllerOld(string[] tools) : Component
{
    protected override void OnEnable()
    {
        Object.Add(TopbarMiniGameOld.Make(tools));
        Run(DelaySound());
        Run(DelayUpdateTopbar());
    }

    private static IEnumerator<Wait> DelaySound()
    {
        yield return Wait.Seconds(0.075f);
        AudioManager.PlaySoundDownload();
    }

    private static IEnumerator<Wait> DelayUpdateTopbar()
    {
        yield return Wait.Seconds(0.1f);
        TopbarMiniGameOld.Instance?.UpdateProcess();
    }
}
