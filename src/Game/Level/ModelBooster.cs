namespace Lumaren.Game;

/// <summary>
/// The button of a boost that is used during a level: shows how many there are and how long it still works. With none left it
/// offers more.
/// </summary>
public sealed partial class ModelBooster(BOOST_TYPE boostType) : Component
{
    private const float SparkRate = 14;

    private ChunkyButton _button = null!;
    private Badge _count = null!;
    private Image _imgProcess = null!;
    private Icon _sign = null!;

    /// <summary>They twinkle behind the button's rim while the boost works.</summary>
    private readonly Particles _sparks = new("ui/spark")
    {
        Loops = true,
        Life = (0.6f, 1),
        Shape = ParticleShape.Box(84, 90),
        Speed = (6, 16),
        Size = (0.9f, 1.5f),
        Sizes = [0, 1, 0],
    };

    /// <summary>How long the boost is free.</summary>
    private readonly Note _freeTime = new("", 92, at: (0, -22), anchor: Anchor.Bottom) { Active = false };

    public BOOST_TYPE _boostType => boostType;

    /// <summary>Price and duration.</summary>
    private BoostItemData Row { get; } = BoostRewards.RowOf(boostType);

    /// <summary>The first lullaby is sung in a lesson.</summary>
    private bool IsForLesson =>
        boostType == BOOST_TYPE.Freeze && GameData.OnGetLevel() == Row.LevelUnlock && !TutorialManage.HasTutorial("UseBoost_Freeze");

    private static DataCurrency Purse => DataManager.GetDataModel().currency;

    /// <summary>The button in its place.</summary>
    internal static Box Make(BOOST_TYPE boost, (float X, float Y) at, out ModelBooster booster)
    {
        var icon = GameUtils.GetRewardIcon(BoostRewards.RewardOf(boost), REWARD_SIZE.SMALL);
        booster = new ModelBooster(boost) { _count = new Badge(), _imgProcess = new Frame("ui/ring", (66, 66)) { Fill = ImageFill.Ring, Colour = Palette.Butter } };
        booster._button = new ChunkyButton(boost.ToString(), ButtonColour.Violet, (76, 83), at, Anchor.TopRight) { Tapped = booster.ClickBtnBoost };
        booster._sign = new Icon(icon, Icon.OnButton);
        booster._button.Face.Add(booster._sign);
        booster._button.Face.Add(new Box("Time left", (76, 76)) { booster._imgProcess });
        booster._button.Face.Add(booster._count);
        booster._button.Add(booster._sparks);
        booster._button.Add(booster._freeTime);
        booster._button.Add(booster);
        return booster._button;
    }

    /// <summary>Shows how many there are. A boost that the player does not know yet, or has no use for, is not to be seen.</summary>
    public void LoadInfo()
    {
        Object.Active = GameUtils.CheckUnlockFeature(Row.LevelUnlock) && !IsNeedless(boostType);
        _count.Show(Purse.GetBoost(boostType));
    }

    /// <summary>A tap.</summary>
    public void ClickBtnBoost()
    {
        if (!GameSetting.IsRunning || IsWorking || IsForLesson)
        {
            return;
        }
        if (!GameUtils.CheckEnoughBoost(boostType))
        {
            GameController.Instance!.PauseGame();
            UIController.Instance.InitUIBuyBoost(boostType, "BoostInGame", GameController.Instance.ResumeGame);
        }
        else if (Use())
        {
            Spend();
            Report();
        }
        else
        {
            _sign.StopTweens(atEnd: true);
            _sign.ShakeAngle(14, 0.4f, 5);
            if (boostType == BOOST_TYPE.RobotService)
            {
                // Robots are called even when there is nothing for them to do.
                Report();
            }
        }
    }

    protected override void OnCreate()
    {
        DataManagerEvent.onBoostChange += LoadInfo;
        EventManager.onUpdateUIBoost += LoadInfo;
    }

    protected override void OnStart() => LoadInfo();

    protected override void OnDestroy()
    {
        DataManagerEvent.onBoostChange -= LoadInfo;
        EventManager.onUpdateUIBoost -= LoadInfo;
    }

    protected override void OnFrame()
    {
        _imgProcess.Amount = TimeLeft / Math.Max(1, Row.TimeOfEffect);
        _sparks.Rate = IsWorking ? SparkRate : 0;
    }

    /// <summary>A robot does the same here: it makes the beds.</summary>
    public static bool IsNeedless(BOOST_TYPE boost) => boost == BOOST_TYPE.CleanMachine
        && GameConfigManager.Instance.upgradeData.AutoDevice is [var cleaners, ..] && GameData.GetDeviceAuto(cleaners.ID, 0) == 1;

    private void Report()
    {
        var (name, detail) = boostType switch
        {
            BOOST_TYPE.Freeze => ("FREEZE", "Using Gameplay"),
            BOOST_TYPE.RobotService => ("Instant_Care", "Using_Gameplay"),
            _ => (boostType.ToString(), "Using_Gameplay"),
        };
        Analytics.TrackBoostChange("Boost_" + name, detail, TYPE_ECONOMY.SPENT, boostType, name);
    }

    private void Spend()
    {
        Purse.MinusBoost(boostType, "Using_Gameplay", "", 1, raiseEvents: true);
        Deeds.BoostUsed(boostType);
        _sign.StopTweens(atEnd: true);
        _sign.LocalScale = new(1.5f);
        _sign.ScaleTo(1, 0.4f).With(Ease.OutBack);
        if (DataFashionWeek.EmeraldsFor(boostType) is > 0 and var emeralds)
        {
            new Gain("fashion/emerald", "+" + Words.Digits(emeralds)).Times(0.75f).PassBy(_button, new(-24, -74), new(0, -40));
        }
    }
}
