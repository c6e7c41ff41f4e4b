namespace Lumaren.Game;

/// <summary>Tells what the loaded level is about, lets the player choose boosts, and begins it.</summary>
public sealed partial class SellectLevel : LevelCard
{
    private static readonly (string Lesson, BOOST_TYPE Boost, int Situation)[] s_lessons =
    [
        ("Unlock-Speed", BOOST_TYPE.Rocket, 14),
        ("Unlock-DoubleCoin", BOOST_TYPE.DoubleRevenue, 16),
        ("Unlock-SuperMachine", BOOST_TYPE.SuperMachine, 15),
        ("Unlock-PTSkill", BOOST_TYPE.DoctorSkill, 17),
    ];

    public static SellectLevel? Instance { get; private set; }

    protected override bool CoversMap => true;

    public override void OnClickBtnOutside() { }

    /// <summary>Back to the map; the level has not begun, so that no life is lost. From the explanations it leads back to the boosts.</summary>
    public override void OnClickBtnClose()
    {
        if (HasBegun)
        {
            return;
        }
        if (bgInforAllBoost.Active)
        {
            AudioManager.PlaySoundClickClose();
            Explain(false);
            return;
        }
        Ads.Forget();
        manageBoost.Forget();
        if (GameUtils.InSceneGameplay())
        {
            GameController.Instance!.QuitGameplay();
        }
        else
        {
            MapController.CheckshowNotiAchievement();
        }
        GameSetting.ModeGameplay = PlayKind.Level;
        base.OnClickBtnClose();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Instance = this;
    }

    protected override void OnDestroy() => Instance = Instance == this ? null : Instance;

    /// <summary>The first boost of each kind comes with a lesson. One that was missed does not keep the next from coming.</summary>
    private static void CheckShowTut()
    {
        if (GameSetting.ModeGameplay == PlayKind.Survival)
        {
            return;
        }
        foreach (var (lesson, boost, situation) in s_lessons)
        {
            if (!TutorialManage.HasTutorial(lesson) && GameUtils.CheckUnlockFeature(BoostRewards.RowOf(boost).LevelUnlock)
                && TutorialManage.Instance?.InitStepTutorial(isMap: true, situation, null) == true)
            {
                return;
            }
        }
    }

    protected override void OnStart()
    {
        CheckShowTut();
        AudioManager.Instance.Sound_Popup_SellectLevel();
    }

    /// <summary>Tells what each boost does, or goes back to them. The lesson of one of them waits meanwhile.</summary>
    private void Explain(bool isTold)
    {
        if (isTold && TutorialManage.Instance is { hasTutorial: true } lessons)
        {
            lessons.StopOnTutorials();
        }
        bgInforAllBoost.Active = isTold;
        MarkUnread();
        if (!isTold)
        {
            CheckShowTut();
        }
    }

    /// <summary>Pays a life and begins.</summary>
    public void ClickPlay()
    {
        if (HasBegun)
        {
            return;
        }
        if (!HeartController.CheckHasTimeInfinity() && HeartController.GetCurrentHeart() < 1)
        {
            UIController.Instance.InitUILostHeart();
            return;
        }
        Deeds.LevelStarted();
        if (GiveAdBoost())
        {
            manageBoost.Choose(boostType);
        }
        manageBoost.CheckMinusBoost();
        Begin(GameSetting.Mode == LevelMode.Survive ? marks[0].Icon : imgType.Icon, imgMode.Icon, condition[0].Icon, condition[1].Icon);
    }
}
