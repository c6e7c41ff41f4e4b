/*
 * Plays the stage side of a level with gestures, faces and the order bubble alone; its scripts
 * neither walk the nurse nor let her carry anything.
 */
namespace Lumaren.Game;

/// <summary>The nurse stands by and worries; what lands reaches the patient by itself.</summary>
public sealed class PullPinGamePlayType2 : PullPinBase
{
    public override void LoadGameWin() => Run(Win());

    public override void LoadGameLose()
    {
        Stage.HideOrder();
        Stage.Show("pins/patient-shocked");
    }

    protected override IEnumerator<Wait> Open()
    {
        Begin();
        yield return Wait.Seconds(0.75f);
        Stage.Play("OhNo");
        Order();
    }

    private IEnumerator<Wait> Win()
    {
        Stage.CloseOrder();
        // Longer than the bubble's 0.3 second shrink, so HideOrder does not cut it short.
        yield return Wait.Seconds(0.5f);
        Stage.Play(GameSetting.TypeWin switch { 3 => "serve", 2 => "hi", _ => "win" }, loop: false);
        Stage.HideOrder();
        Stage.Show("pins/patient-happy");
    }
}
