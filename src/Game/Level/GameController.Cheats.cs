/*
 * Ends a level at once for testers, setting the end flag itself and then booking the result
 * through InitGameWin or InitGameLose like a played level.
 */
namespace Lumaren.Game;

// Testers end a level as they like.
public sealed partial class GameController
{
    private const int CoinsOfEndless = 250;

    public void CheatGamewin()
    {
        GameSetting.isEndGame = true;
        if (GameSetting.Type == GoalType.PatientsHealed)
        {
            GameSetting._CusFinishOrder = GameSetting.Goal1;
        }
        else if (GameSetting.Type == GoalType.Coins)
        {
            GameSetting._CoinCusFinish = GameSetting.Goal1;
        }
        if (GameSetting.ModeGameplay == PlayKind.Endless)
        {
            // Replaces a coin goal set just above, so an endless run ends on 250.
            GameSetting._CoinCusFinish = CoinsOfEndless;
        }
        NurseController.Instance.nurseMovement.AniWin();
        DoctorController.Instance.AniGameWin();
        CusController.Instance._ListCus.ForEach(static patient => patient.SaveNewPatient());
        GameSetting.collectedKey = 2;
        InitGameWin();
    }

    public void CheatGamelose()
    {
        GameSetting.isEndGame = true;
        UIGameplay.Instance?.objBoost.Active = false;
        NurseController.Instance.NursePause();
        // Goes past Lose, so even a run that would pay in the end is booked as lost.
        InitGameLose();
    }
}
