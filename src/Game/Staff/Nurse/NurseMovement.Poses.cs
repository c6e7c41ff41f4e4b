namespace Lumaren.Game;

// How she looks, in the level and at its end.
public sealed partial class NurseMovement
{
    /// <summary>Turning to her work takes a tenth of a step.</summary>
    private const float TurnPace = 10;

    /// <summary>Waves when the level begins, unless she has to go already, or has her hands full.</summary>
    public IEnumerator<Wait> IeDeLayHI()
    {
        if (GameData.OnGetLevel() == LevelOfBin)
        {
            yield break;
        }
        SetAnim("hi", loop: false);
        yield return Wait.Seconds(2);
        if (anmin.Playing(0) == "hi")
        {
            SetAnim("idle");
        }
    }

    public void AniPause() => anmin.Speed = 0;

    public void AniMoveTo() => anmin.Speed = 1;

    public void AniEndGame() => AniPause();

    public void AniWin()
    {
        SetAnim("win");
        AniMoveTo();
    }

    public void AniLose()
    {
        SetAnim("OhNo");
        AniMoveTo();
    }

    /// <summary>Turns to a station and gets busy there. Whoever hurries on takes things in passing: she would turn for a moment only.</summary>
    private void TurnTo(Devices station)
    {
        if (Controller._l_End.Count == 0)
        {
            SetAnim(station.NursePose, loop: false, TurnPace);
        }
    }

    /// <summary>She carries her tray while she stands and walks; for everything else she needs both hands.</summary>
    private void SetAnim(string name, bool loop = true, float speed = 1)
    {
        // After anything that is done once, she turns anew for her next step.
        _setnameAin = loop ? name : "";
        anmin.Play(0, name, loop, speed);
        ShowTray(loop && name is "idle" or "idle-right" or "WalkUp" or "WalkOut" or "WalkRight" or "WalkLeft");
    }
}
