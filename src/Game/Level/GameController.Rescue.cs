namespace Lumaren.Game;

// A second chance before the level is lost.
public sealed partial class GameController
{
    private static TableDontGiveUp Chances => GameConfigManager.Instance.tableDontGiveUp;

    /// <summary>A run of the rush always ends by a loss, and one for survival pays for the marks that it has passed.</summary>
    private static bool PaysInTheEnd =>
        GameSetting.ModeGameplay == PlayKind.Rush || GameSetting.ModeGameplay == PlayKind.Survival && GameSetting.isAddCoinGemMinigame != 0;

    /// <summary>The goal was missed: more patients or more time may help. Other kinds of levels are lost.</summary>
    /// <param name="isTut">A lesson has stopped the level already.</param>
    public void UseNeedMore(bool isTut)
    {
        switch (GameSetting.Mode)
        {
            case LevelMode.AgainstTheClock:
                Offer(Chances.NMT, DGU_TYPE.NMT, isTut);
                break;
            case LevelMode.Patients:
                Offer(Chances.NMC, DGU_TYPE.NMC, isTut);
                break;
            default:
                Lose();
                break;
        }
    }

    /// <summary>A patient has left a level in which nobody may.</summary>
    public void UseConditionCusOut(bool isTut) => Offer(Chances.Patient, DGU_TYPE.PATIENCE, isTut);

    /// <summary>Something was thrown away in a level in which nothing may be.</summary>
    public void UseConditionCusTrash(bool isTut) => Offer(Chances.NSC, DGU_TYPE.NSC, isTut);

    public void CheckDontGiveUp(int LevelUnlock, DGU_TYPE type)
    {
        if (GameUtils.CheckUnlockFeature(LevelUnlock))
        {
            ShowDontGiveUp(type);
        }
        else
        {
            Lose();
        }
    }

    public void ShowDontGiveUp(DGU_TYPE type)
    {
        AudioManager.Sound_Not_Condition();
        UIController.Instance.InitUINeedMore(type);
    }

    /// <summary>The level is lost, though a run may pay all the same.</summary>
    public void Lose()
    {
        GameSetting.isEndGame = true;
        if (PaysInTheEnd)
        {
            InitGameWin();
        }
        else
        {
            InitGameLose();
        }
    }

    /// <summary>The first rescue of its kind comes with a lesson; it opens all the same if that has nothing to say.</summary>
    /// <param name="lesson">Remembers the lesson.</param>
    /// <param name="situation">What starts it.</param>
    /// <param name="open">Opens the rescue in a level that is paused or not.</param>
    private void Rescue(string lesson, int situation, Action<bool> open)
    {
        var isOwned = situation is 1101 or 1102 || DataManager.GetDataModel().currency.GetBoost(BOOST_TYPE.NSC) > 0;
        if (TutorialManage.Instance is { } lessons && isOwned && !TutorialManage.HasTutorial(lesson))
        {
            PauseGame();
            lessons.InitStepTutorialMap(isMap: false, situation, () => open(true));
        }
        else
        {
            open(false);
        }
    }

    private void Offer(DontGiveUpData chance, DGU_TYPE type, bool isPaused)
    {
        if (!isPaused)
        {
            PauseGame();
        }
        CheckDontGiveUp(chance.LevelUnlock, type);
    }
}
