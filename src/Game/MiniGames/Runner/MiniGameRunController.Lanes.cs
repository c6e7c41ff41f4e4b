namespace Lumaren.Game;

// Steering: a tap moves the sledge by one lane at most.
public sealed partial class MiniGameRunController
{
    private const float LaneTime = 0.25f;

    private Tween? tween1;

    /// <summary>The lane of the sledge, from 1 to 3. On its way to the middle it may still be told by where it wants to go.</summary>
    public int line { get; set; } = 2;

    public void ClickLine1()
    {
        if (line != 1 && !isWin)
        {
            var isNear = line == 2;
            line = 1;
            Steer(isNear ? 1 : 2);
        }
    }

    public void ClickLine2()
    {
        if (line != 2 && !isWin)
        {
            line = 2;
            Steer(2);
        }
    }

    public void ClickLine3()
    {
        if (line != 3 && !isWin)
        {
            Steer(line == 2 ? 3 : 2);
        }
    }

    public void ClickLine(int id) => (id switch { 1 => ClickLine1, 2 => ClickLine2, _ => (Action)ClickLine3 })();

    /// <summary>The sledge stays where it is.</summary>
    public void StopSteering() => tween1?.Stop();

    private void Steer(int lane)
    {
        AudioManager.PlaySoundAppearBox();
        tween1?.Stop();
        Sledge.Lean(lane, LaneTime);
        tween1 = Sledge.Object.MoveTo(CusMinigameRun.Place(lane), LaneTime).Then(() => line = lane);
    }
}
