namespace Lumaren.Game;

/// <summary>
/// The nurse. She goes to the stations that the player has tapped, one after the other, and does there what is to be done.
/// She sets off when she is ready and not busy.
/// </summary>
public sealed partial class NurseMovement : Component
{
    private const int LevelOfBin = 4;

    /// <summary>Her figure.</summary>
    public Figure anmin = null!;

    /// <summary>Says what is missing when she can do nothing.</summary>
    public NurseSuggest _NurseSuggest { get; } = new();

    /// <summary>Units of the room a second.</summary>
    public float _speedNurse;

    /// <summary>She has finished what she did at the last station.</summary>
    public bool isNurseReady;

    /// <summary>She is at work, or held back by a lesson.</summary>
    public bool isNurseBusy;

    /// <summary>A walk is under way; taking this away calls it off.</summary>
    public bool isMoving;

    /// <summary>Where in the room the present walk ends, to the point.</summary>
    public Vector2 pointEnd;

    private readonly NurseEffects _effects = new();

    private static NurseController Controller => NurseController.Instance;

    protected override void OnCreate()
    {
        anmin = Object.Get<Figure>()!;
        Object.Add(_NurseSuggest);
        Object.Add(_effects);
        LoadInfo();
        SetAnim("idle");
    }

    protected override void OnEnable() => EventManager.onUsingBoostRocket += UsingBoostRocket;

    protected override void OnDisable()
    {
        EventManager.onUsingBoostRocket -= UsingBoostRocket;
        _steps.Follow(false);
    }

    protected override void OnFrame()
    {
        _steps.Follow(isMoving && !_isCarried && GameSetting.IsRunning);
        if (GameSetting.IsRunning && isNurseReady && !isNurseBusy && !isMoving && Controller._l_End.Count > 0)
        {
            NurseMove();
        }
    }

    /// <summary>Makes her ready for a level. A larger tray sparkles when it is carried for the first time.</summary>
    public void LoadLevelUp()
    {
        var shown = DataManager.GetDataModel().tableDevices;
        var key = $"LV_Unlock{GameSetting.IDHospital}NumTray";
        var rank = (int)GameData.GetRankUpgrade($"RankNurseItem{GameSetting.IDHospital}1", 1);
        if (shown.GetInt(key, 0) != rank)
        {
            shown.SetInt(key, rank);
            _effects.Sparkle();
        }
        LoadInfo();
        Log.Info($"The nurse carries up to {_lstIDMedicine_Tray.Length} things.");
    }

    /// <summary>The quick shoes were put on or have worn off: works her speed out anew.</summary>
    public void UsingBoostRocket()
    {
        _speedNurse = GameData.GetSpeedNurse() * (1 + GameController.speedAds / 100);
        if (GameSetting.isUsingRocket)
        {
            _speedNurse *= BoostRewards.RowOf(BOOST_TYPE.Rocket).Effect;
        }
        if (_isCarried)
        {
            _speedNurse = StairAnimation.Speed;
        }
    }

    private void LoadInfo()
    {
        const int Pills = 1;
        UsingBoostRocket();
        _lstIDMedicine_Tray = new int[GameData.GetNumTray()];
        NurseFashions.LoadIndexSkin(anmin, _lstIDMedicine_Tray.Length);
        foreach (var slot in s_slots)
        {
            anmin.Hide(slot);
        }
        isNurseReady = true;
        if (GameData.OnGetLevel() == LevelOfBin && !TutorialManage.HasTutorial("GamePlay1-4"))
        {
            // The lesson about the bin needs something to throw away.
            _ = InsMedicine(Pills) && InsMedicine(Pills);
        }
    }
}
