namespace Lumaren.Game;

// The player leaves the window during a level.
public sealed partial class GameController
{
    private bool _hasTakenLife;

    protected override void OnPause(bool paused)
    {
        if (!paused)
        {
            if (_hasTakenLife)
            {
                _hasTakenLife = false;
                HeartController.AddHeart(1, raiseEvents: true);
            }
            return;
        }
        // While a level is played, a life is at stake until the player comes back.
        if (GameSetting.IsHospitalLevel && GameSetting.isPlayGame && !GameSetting.isEndGame)
        {
            var lives = HeartController.GetCurrentHeart();
            HeartController.MinusHeart(raiseEvents: true);
            _hasTakenLife = HeartController.GetCurrentHeart() < lives;
        }
        if (GameSetting.IsRunning)
        {
            PauseGame();
            UIController.Instance.InitUIGamePause();
        }
    }
}
