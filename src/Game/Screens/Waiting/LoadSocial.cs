namespace Lumaren.Game;

/// <summary>A lantern that beats while the game waits for an answer from outside. Nothing can be tapped meanwhile.</summary>
public sealed partial class LoadSocial : Component, IBlocksBackKey
{
    private Routine? _leaving;

    /// <summary>Hides by itself after so many seconds, whatever speed the game has: no answer may hold up the player for ever.</summary>
    public void SefDestroyLoad(float timewait)
    {
        _leaving?.Stop();
        _leaving = this.InvokeSafe(() => Object.Active = false, timewait);
    }

    protected override void OnEnable() => Object.Get<Group>()!.FadeInLate();
}
