/*
 * Turns the action number of a step into a call on the screen that the step points at. GetAction
 * tries its own numbers first and asks GetScreenAction for the rest; null from here means an
 * unknown number, and IsSound then refuses the step. Then acts and goes on with NextStep,
 * Forgetting drops FinishAction before acting, and Handing gives it to the screen that opens.
 * Entries that name a method without a wrapper, such as LeaveDecorations, move the lesson on
 * themselves through NextStep, Go or OnFinish.
 */
namespace Lumaren.Game;

// What a step does for the player on screens: what the button there would do.
public sealed partial class TutorialManage
{
    /// <summary>
    /// Looked up anew at each use, so an action built before the screen has opened still finds it
    /// at the tap.
    /// </summary>
    private static UpgradeController? Upgrades => UpgradeController.Instance;

    private static ManageBoostLevel? Boosts => SellectLevel.Instance?.manageBoost;

    /// <summary>
    /// Building an action must change nothing, because IsSound calls GetAction only to see whether
    /// the number is known. A number that GetAction handles itself does not get here, so a new one
    /// must be free in both switches. Where a screen is missing, ?. skips the click, but Then still
    /// goes on to the next step.
    /// </summary>
    private Action? GetScreenAction(int idAction) => idAction switch
    {
        7 => Then(static () => Upgrades?.m_ItemUpgrade.lstItemNurse.FirstOrDefault()?.OnUpgradeSuccessful(0)),
        17 or 18 or 22 => Then(static () => MapButtonController.Instance?.ClickBtnDevice()),
        19 => LeaveDecorations,
        23 or 24 => Then(static () => AchievementController.Instance?.SelectTab(AchievementController.Patients)),
        25 => Then(static () => AchievementController.Instance?.FirstPage?.Claim()),
        29 => Then(static () => MapButtonController.Instance?.ClickMiniGame()),
        30 => Forgetting(static () => MiniGameLevel.Instance?.lstItemLevel.FirstOrDefault()?.ClickPlay()),
        35 => Then(static () => MapNavigationController.Instance?.TutOnClickBtnClose()),
        38 => Then(static () => SSPIntroController.Instance?.OnClickBtnPlay()),
        39 => Handing(static next => MapButtonController.Instance?.ClickEditFashion(next)),
        40 => Handing(static next =>
        {
            Analytics.TrackSocial("JoinSocial");
            // Handing has already emptied FinishAction, so the lesson's end does not call it a
            // second time; the callback now travels with the screen.
            MapButtonController.Instance?.ClickButtonSocial(next);
        }),
        41 => PlayFirstDay,
        42 => Then(static () => SeasonPassController.Instance?.OnClickBtnTask()),
        43 => Then(static () => SetTutorial("TutorialDailyQuestSSP", 1)),
        44 => Then(static () => SeasonPassController.Instance?.OnClickBtnReward()),
        49 => Then(static () => AchievementController.Instance?.DecorationAt(0)?.ClickChooseDecor()),
        50 => Forgetting(static () => UIInfoMinigame.Instance?.btnPlay.Click()),
        51 => Then(static () => AchievementController.Instance?.OnClickBtnClose()),
        53 => Handing(static next => MapButtonController.Instance?.OnClickUpgrade(next)),
        55 => Handing(static next => MapButtonController.Instance?.ClickBtnDevice(next)),
        56 => Handing(static next => UIController.Instance.InitUIHappiness(next)),
        57 => Then(static () => Boosts?.Choose(BOOST_TYPE.DoctorSkill)),
        58 => Then(static () => Boosts?.Choose(BOOST_TYPE.DoubleRevenue)),
        59 => Then(static () => Boosts?.Choose(BOOST_TYPE.Rocket)),
        60 => Then(static () => Boosts?.Choose(BOOST_TYPE.SuperMachine)),
        61 => Then(static () => AchievementController.Instance?.DecorationAt(1)?.ClickChooseDecor()),
        62 => Then(static () => NeedMoreCard.Instance?.onClickPlay()),
        63 => Then(static () => UIController.Instance.InitUIUpgrade()),
        64 => Then(static () => Upgrades?.CickButtonDevice()),
        65 => Then(static () => Upgrades?.m_ItemUpgrade.lstItemDevice.FirstOrDefault()?.OnClickBtnUpgrade()),
        66 => Handing(static next => MapFeatures.Get("DailyReward").Open(next, TYPE_POPUP.CLICK_OPEN)),
        67 => Then(static () => SellectLevel.Instance?.ClickPlay()),
        68 => Handing(static next => UIController.Instance.InitUIStore("Click_ShopBoost", static shop => shop.OpenTabBoost(), next)),
        69 => Then(static () => StoreController.Instance?.BoostAt(LessonTargets.ShownBoost)?.ClickBuy()),
        71 => Then(static () => Upgrades?.m_ItemUpgrade.lstItemDoctor.FirstOrDefault()?.OnClickBtnUpgrade()),
        72 => GoOnWithUntrainedDoctor,
        76 => Then(static () => NeedMoreController.Instance?.OnClickBtnBuy()),
        77 => Then(static () => MapNavigationController.Instance?.lstHos.ElementAtOrDefault(1)?.OnClickBtnSelect()),
        78 => Forgetting(static () => GameController.Instance?.UseNeedMore(isTut: true)),
        79 => Forgetting(static () => GameController.Instance?.UseConditionCusOut(isTut: true)),
        80 => Forgetting(static () => GameController.Instance?.UseConditionCusTrash(isTut: true)),
        81 => TakeDailyGift,
        86 => Then(static () => Drive(1)),
        87 => Then(static () =>
        {
            Drive(2);
            MoveCusMinigame.SetAll(true);
        }),
        88 => Handing(static next => MapButtonController.Instance?.ClickMiniGame(next)),
        89 or 115 => Then(PlayFirstMiniGame),
        90 => PutOn(FashionKind.Hair),
        91 => Then(static () => FashionController.Instance?.ClickBody()),
        92 => PutOn(FashionKind.Body),
        93 => Then(static () => FashionController.Instance?.ClickShoer()),
        94 => PutOn(FashionKind.Shoes),
        95 => Then(static () => FashionController.Instance?.ClickAccessory()),
        96 => PutOn(FashionKind.Accessory),
        97 => LeaveWardrobe,
        101 => Then(static () => MapNavigationController.Instance?.lstHos.ElementAtOrDefault(GameSetting.IDHospital - 1)?.OnClickBtnSelect()),
        108 => Then(static () => DailyBonusController.Instance?.itemToday.OnClickBtnClaim()),
        107 => Then(static () => Upgrades?.OnClickBtnPlay()),
        112 => Handing(static next => MapButtonController.Instance?.ClickSeasonPass(next)),
        113 => Then(static () => SeasonPassController.Instance?.OnClickBtnUnlock()),
        114 => Then(static () =>
        {
            SeasonPassController.Instance?.FirstStep?.Free.OnClickBtnClaim();
            AudioManager.PlaySoundClickBtn();
        }),
        111 => Then(static () => (RewardBox.Instance as UnlockNewHos)?.btnTapToContinue.Click()),
        _ => null,
    };

    /// <summary>The runner goes on, on another lane.</summary>
    private static void Drive(int lane)
    {
        // The lane is chosen before the pause ends, so the runner does not start off on the old
        // one.
        MiniGameRunController.Instance?.ClickLine(lane);
        MiniGameRunController.Instance?.isPauseGame = false;
    }

    /// <summary>Dresses the nurse in something that everybody may wear.</summary>
    private Action PutOn(int kind) => Then(() => FashionController.Instance?.CellsOf(kind).ElementAtOrDefault(1)?.ClickSelect());

    /// <summary>
    /// Turns the order of Then round: the lesson moves on first, and whatever the closing sets off
    /// meets it there.
    /// </summary>
    private void LeaveWardrobe()
    {
        NextStep();
        FashionController.Instance?.OnClickBtnClose();
    }

    /// <summary>The lesson is over before the level begins.</summary>
    private void PlayFirstDay()
    {
        // Fetched before NextStep, which may end the lesson and run other code; the click below
        // goes to the screen that was open at the tap.
        var quest = WelcomeBackController.Instance;
        // Must precede NextStep: if that ends the lesson, OnFinish would otherwise call it, and
        // the caller would go on while the level starts.
        FinishAction = null;
        NextStep();
        // The list needs at least one task, as the index has no fallback; only a missing screen is
        // passed over.
        quest?.lstTask[0].ClickPlay();
    }

    /// <summary>The map does not go on meanwhile.</summary>
    private static void PlayFirstMiniGame()
    {
        // Emptied before Play, so that a hiding set off by it finds no callback to run.
        SelectMiniGameController.Instance?.onHideCallBack = null;
        SelectMiniGameController.Instance?.Cards.FirstOrDefault()?.Play();
    }

    /// <summary>Without care games the two steps that lead to them are left out.</summary>
    private void LeaveDecorations()
    {
        const int StepsToCare = 2;
        SelectOptionController.Instance?.OnHide(true);
        // Takes the place of NextStep, hence no Then around this method. From step 4 it goes to 5
        // if Open_ASMR is not 0; if it is 0, to 4 + 1 + 2 = 7, leaving out 5 and 6.
        Go(idStep + 1 + (GameSetting.Open_ASMR == 0 ? StepsToCare : 0));
    }

    /// <summary>Whoever has taken today's gift knows how it goes.</summary>
    private void TakeDailyGift()
    {
        if (DailyRewardManager.CurrentTimes == 0)
        {
            DailyRewardController.Instance?.OnClickBtnWatch();
            NextStep();
        }
        else
        {
            // Ends the lesson as learnt: OnFinish saves its key and calls FinishAction, whereas
            // StopOnTutorials would leave the key unsaved and let the lesson come again.
            OnFinish();
        }
    }

    private void GoOnWithUntrainedDoctor()
    {
        // Clicks nothing and only chooses the way on. The pattern also fails without the screen or
        // with an empty list, so the lesson goes on at rank 1 alone; rank 2, say, ends it.
        if (Upgrades?.m_ItemUpgrade.lstItemDoctor.FirstOrDefault() is { currentRank: 1 })
        {
            NextStep();
        }
        else
        {
            OnFinish();
        }
    }
}
