namespace Lumaren.Game;

// How she looks, in the level and at its end.
public sealed partial class NurseMovement
{
    /// <summary>Waves when the level begins.</summary>
    public IEnumerator<Wait> IeDeLayHI()
    {
        SetAnim("hi", loop: false);
        yield return Wait.Seconds(2);
        if (!isMoving)
        {
            SetAnim("idle");
        }
    }

    /// <summary>Freezes her.</summary>
    public void AniPause() => anmin.Speed = 0;

    /// <summary>Lets her move again.</summary>
    public void AniMoveTo() => anmin.Speed = 1;

    public void AniEndGame() => AniPause();

    public void AniWin()
    {
        SetAnim("win");
        AniMoveTo();
    }

    public void AniLose()
    {
        AniMoveTo();
        SetAnim("OhNo");
    }

    /// <summary>Shows that all her visits were called off.</summary>
    public IEnumerator<Wait> IEDelayAniStopNurse()
    {
        yield return Wait.Seconds(1);
    }

    /// <summary>She carries her tray while she stands and walks; for everything else she needs both hands.</summary>
    private void SetAnim(string name, bool loop = true, float speed = 1)
    {
        _setnameAin = name;
        anmin.Play(0, name, loop, speed);
        ShowTray(loop && name is "idle" or "WalkUp" or "WalkOut" or "WalkRight" or "WalkLeft");
    }
}
