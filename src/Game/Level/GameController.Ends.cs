/*
 * Decides each frame whether a level is over and leads it to its result. OnFrame asks
 * CheckConditions first and calls LoadEndGame only if that has found no broken condition.
 * LoadEndGame counts patients, time or coins by mode, and whatever ends the level goes through
 * LoadAnimEndGame into the EndGame routine. After a short wait, that opens the win screen or
 * offers a second chance.
 */
namespace Lumaren.Game;

// When the level is over, and whether it is won.
public sealed partial class GameController
{
    private const float UntilResult = 1;

    private bool _isGoalReached;

    /// <summary>Some levels are lost as soon as somebody leaves or something is thrown away. Tells whether that has happened.</summary>
    private bool CheckConditions()
    {
        if (GameSetting.Condition1 == 1 && GameSetting._CusOut)
        {
            GameSetting.TypeGameLose = LoseKind.PatientLeft;
            Rescue("NeedMorePatient", 1103, UseConditionCusOut);
            // Keeps OnFrame from counting on and running the boosts in this frame.
            return true;
        }
        if (GameSetting.Condition2 == 1 && GameSetting._CusTrash)
        {
            GameSetting.TypeGameLose = LoseKind.ThingThrownAway;
            Rescue("NeedMoreSecond", 1104, UseConditionCusTrash);
            return true;
        }
        return false;
    }

    private void LoadEndGame()
    {
        switch (GameSetting.Mode)
        {
            case LevelMode.Patients:
                CountPatients();
                break;
            case LevelMode.AgainstTheClock:
                CountDown();
                break;
            case LevelMode.ReachTheGoal when GameSetting.Reached >= GameSetting.Goal1:
                LoadAnimEndGame();
                break;
            case LevelMode.Survive:
                CountUp();
                break;
            // Coins only raise the stage here; no sum ends an event.
            case LevelMode.Event:
                FollowCoins(GameSetting._CoinCusFinish);
                UIGameplay.Instance?.SetTextInfo(GameSetting._CoinCusFinish);
                break;
        }
    }

    private void CountPatients()
    {
        // Patients who left count as dealt with too: of 10, with 7 healed and 2 gone, 1 remains.
        // At 0 the level still waits until both lists are empty.
        NumCus = GameSetting.Cus - GameSetting._CusFinishOrder - GameSetting._CusOutOrder;
        UIGameplay.Instance?.SetTextInfo(NumCus);
        if (NumCus == 0 && DoctorController.Instance._Doctor.Count == 0 && CusController.Instance._ListCus.Count == 0)
        {
            LoadAnimEndGame();
        }
    }

    private void CountDown()
    {
        // Time that has run out stays at or below zero, so the ending starts only once.
        if (_TimePlay <= 0)
        {
            return;
        }
        // Must come before the return below, or the clock would go on sounding during a freeze.
        AudioManager.HoldTimeClock(GameSetting.isUsingFreeze || TutorialManage.HoldsLevel);
        if (GameSetting.isUsingFreeze)
        {
            return;
        }
        _TimePlay -= TutorialManage.HoldsLevel ? 0 : Clock.Delta;
        UIGameplay.Instance?.SetTextInfo(_TimePlay);
        if (_TimePlay <= 0)
        {
            LoadAnimEndGame();
        }
    }

    /// <summary>Three marks; the last one ends the run.</summary>
    private void CountUp()
    {
        _TimePlay += Clock.Delta;
        FollowTime(_TimePlay);
        UIGameplay.Instance?.SetTextInfo(_TimePlay);
        // With goals of 30, 60 and 90 seconds, 65 seconds give 2 marks. PaysInTheEnd reads them if
        // the run is lost early.
        GameSetting.isAddCoinGemMinigame = MarksAt(_TimePlay);
        if (GameSetting.isAddCoinGemMinigame == 3)
        {
            LoadAnimEndGame();
        }
    }

    private void LoadAnimEndGame()
    {
        NurseController.Instance.nurseMovement.AniEndGame();
        DoctorController.Instance.LoadDoctorEndGame();
        Run(EndGame());
    }

    private IEnumerator<Wait> EndGame()
    {
        if (GameSetting.Reached >= GameSetting.GoalLevel)
        {
            // Set before the wait, so that OnQuit can still book the win if the game is closed
            // during the cheering.
            GameSetting.isEndGame = _isGoalReached = true;
            NurseController.Instance.nurseMovement.AniWin();
            DoctorController.Instance.AniGameWin();
            yield return Wait.Seconds(UntilResult);
            InitGameWin();
            yield break;
        }
        GameSetting.isPauseGame = true;
        // Other goal types keep the reason that was set before.
        GameSetting.TypeGameLose = GameSetting.Type switch
        {
            GoalType.Coins => LoseKind.TooFewCoins,
            GoalType.PatientsHealed => LoseKind.TooFewPatients,
            _ => GameSetting.TypeGameLose,
        };
        yield return Wait.Seconds(UntilResult);
        switch (GameSetting.Mode)
        {
            case LevelMode.AgainstTheClock:
                Rescue("NeedMoreTime", 1102, UseNeedMore);
                break;
            case LevelMode.Patients:
                Rescue("NeedMoreCus", 1101, UseNeedMore);
                break;
            default:
                // No second chance fits the remaining modes, so this goes straight to Lose.
                UseNeedMore(isTut: false);
                break;
        }
    }
}
