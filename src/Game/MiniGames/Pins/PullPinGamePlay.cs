/*
 * Drives the nurse and the patient's picture through timed coroutines on the stage: opening shows
 * the wish, and winning walks her to the table and back, while losing changes the scene at once.
 */
namespace Lumaren.Game;

/// <summary>The nurse fetches what has landed and brings it to the patient.</summary>
public sealed class PullPinGamePlay : PullPinBase
{
    public override void LoadGameWin() => Run(Win());

    public override void LoadGameLose()
    {
        Stage.Play("OhNo", speed: 0.5f);
        Stage.HideOrder();
        Stage.Show("pins/patient-shocked");
    }

    protected override IEnumerator<Wait> Open()
    {
        Begin();
        yield return Wait.Seconds(0.25f);
        Order();
        Stage.Play("idle");
    }

    private IEnumerator<Wait> Win()
    {
        Stage.Play("WalkLeft");
        Stage.WalkTo(PullPinMode.Table, 0.5f);
        yield return Wait.Seconds(0.5f);
        Stage.Play("trash1", loop: false);
        AudioManager.PlaySoundPill();
        Stage.Carry(_sprItemOrder, 0);
        yield return Wait.Seconds(0.5f);
        Stage.Carry(_sprItemOrder, 1);
        Stage.Play("WalkRight");
        // The walk takes 0.6 seconds, and the waits of 0.5 and 0.1 after it add up to that, so the
        // thing is raised for handing over just before she arrives.
        Stage.WalkTo(PullPinMode.Chair, 0.6f);
        yield return Wait.Seconds(0.5f);
        Stage.Carry(_sprItemOrder, 2);
        yield return Wait.Seconds(0.1f);
        Stage.CloseOrder();
        // Gives the bubble its 0.3 seconds to shrink before HideOrder switches it off.
        yield return Wait.Seconds(0.3f);
        Stage.Play("win");
        Stage.HideOrder();
        Stage.Show("pins/patient-happy");
        AudioManager.PlaySoundOrder();
    }
}
