namespace Lumaren.Game;

// The player leaves the window during a level: a life is at stake until the game is seen again.
public sealed partial class GameController
{
    private bool _hasTakenLife;

    protected override void OnPause(bool paused)
    {
        if (paused)
        {
            TakeLife();
            if (GameSetting.IsRunning && !TutorialManage.HoldsLevel)
            {
                PauseGame();
                UIController.Instance.InitUIGamePause();
            }
        }
        else
        {
            GiveLifeBack();
        }
    }

    /// <summary>Nothing is at stake any more: the player is back, or pays for giving the level up.</summary>
    public void GiveLifeBack()
    {
        if (_hasTakenLife)
        {
            _hasTakenLife = false;
            HeartController.AddHeart(1, raiseEvents: true);
        }
    }

    /// <summary>
    /// Whoever closes the game during a level has given it up. What is won already counts, though the nurse still cheers, and so
    /// does a run that only a second chance could prolong.
    /// </summary>
    protected override void OnQuit()
    {
        if (!_isWon && (_isGoalReached || PaysInTheEnd && GameSetting._CusOut))
        {
            _isWon = true;
            LevelEnd.Win();
        }
        LevelPay.GiveAdCoins();
        TakeLife();
    }

    private void TakeLife()
    {
        if (!_hasTakenLife && GameSetting.IsHospitalLevel && GameSetting.isPlayGame && !GameSetting.isEndGame)
        {
            var lives = HeartController.GetCurrentHeart();
            HeartController.MinusHeart(raiseEvents: true);
            _hasTakenLife = HeartController.GetCurrentHeart() < lives;
        }
    }
}
