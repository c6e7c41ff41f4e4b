namespace Lumaren.Game;

/// <summary>A boost that is chosen before a level and works for all of it.</summary>
public sealed class LevelBoost
{
    // What reports call its use, and itself.
    private readonly string _report;
    private readonly string _name;

    private readonly Func<bool> _isOn;
    private readonly Action<bool> _switch;
    private readonly Action _tell;

    /// <summary>It was paid for in this level, and works on when a time that has begun since runs out.</summary>
    private bool _isPaid;

    private LevelBoost(
        BOOST_TYPE type, REWARD_TYPE timed, string report, string name, Func<bool> isOn, Action<bool> switchTo, Action tell)
    {
        (Type, Timed, _report, _name, _isOn, _switch, _tell) = (type, timed, report, name, isOn, switchTo, tell);
    }

    /// <summary>Quick shoes, doctor's skill, double coins, super machines.</summary>
    public static IReadOnlyList<LevelBoost> All { get; private set; } =
    [
        new(BOOST_TYPE.Rocket, REWARD_TYPE.ROCKET_INFI, "Boost_Double_Speed", "Double Speed",
            static () => GameSetting.isUsingRocket, static on => GameSetting.isUsingRocket = on,
            EventManager.RaiseOnUsingBoostRocketEvent),
        new(BOOST_TYPE.DoctorSkill, REWARD_TYPE.DOCTORSKILL_INFI, "Boost_DoctorSkill", "Boost_DoctorSkill",
            static () => GameSetting.isUsingDoctorSkill, static on => GameSetting.isUsingDoctorSkill = on,
            EventManager.RaiseOnUsingBoostDoctorSkillEvent),
        new(BOOST_TYPE.DoubleRevenue, REWARD_TYPE.DOUBLEREVENUE_INFI, "Boost_Double_Earning", "Double_Earning",
            static () => GameSetting.isUsingDoubleRevenue, static on => GameSetting.isUsingDoubleRevenue = on,
            EventManager.RaiseOnUsingBoostDoubleRevenueEvent),
        new(BOOST_TYPE.SuperMachine, REWARD_TYPE.SUPERMACHINE_INFI, "Boost_Supper_Machine", "Supper_Machine",
            static () => GameSetting.isUsingSuperMachine, static on => GameSetting.isUsingSuperMachine = on,
            EventManager.RaiseOnUsingBoostSuperMachineEvent),
    ];

    public BOOST_TYPE Type { get; }

    /// <summary>The reward that lets it work in all levels for some time.</summary>
    public REWARD_TYPE Timed { get; }

    /// <summary>It works in this level.</summary>
    public bool IsOn
    {
        get => _isOn();
        set => _switch(value);
    }

    /// <summary>It works in this level because its time has not run out: nothing is spent.</summary>
    public bool IsFree { get; private set; }

    /// <summary>The player has spent one of his own on this level, which is gone with it.</summary>
    public static bool IsAnyPaid => All.Any(static boost => boost._isPaid);

    public BoostItemData Row => BoostRewards.RowOf(Type);

    public Picture Icon => GameUtils.GetRewardIcon(BoostRewards.RewardOf(Type), REWARD_SIZE.SMALL)!;

    /// <summary>Until when it works in all levels; empty if it does not.</summary>
    public string Until => DataManager.GetDataModel().currency.GetBoostInfi(Timed);

    /// <summary>Switches all on whose time runs, and off when it has run out. Whoever they help hears of it.</summary>
    public static void FollowTimes()
    {
        for (var i = 0; i < All.Count; i++)
        {
            var boost = All[i];
            var runs = TimeUtils.IsAhead(boost.Until);
            if (!runs && !boost.IsFree)
            {
                continue;
            }
            var worked = boost.IsOn;
            (boost.IsOn, boost.IsFree) = (runs || boost._isPaid, runs);
            if (worked != boost.IsOn)
            {
                boost._tell();
            }
        }
    }

    /// <summary>The level is over, and with it all boosts; those whose time runs come back by themselves.</summary>
    public static void Forget()
    {
        GameSetting.Help = new();
        foreach (var boost in All)
        {
            boost.IsFree = boost._isPaid = false;
        }
    }

    /// <summary>One that the player has just got works at once, in the middle of the level. If it does already, he keeps it.</summary>
    public void UseNow()
    {
        if (!IsOn)
        {
            IsOn = _isPaid = true;
            DataManager.GetDataModel().currency.MinusBoost(Type, "Gameplay_BuySurvival", "Bonus_Buy_Survival", 1, raiseEvents: true);
            _tell();
        }
    }

    /// <summary>Pays for the boost, unless it is free.</summary>
    public void Spend()
    {
        if (!IsOn || IsFree)
        {
            return;
        }
        _isPaid = true;
        // It may have been chosen in the pause of a level that is under way.
        var (use, popup, screen) = GameSetting.isPlayGame && !GameSetting.isEndGame
            ? ("Using_Gameplay", "PopupGamepause", "GamePause")
            : ("Using_LevelScreen", "PopupLevelScreen", "LevelScreen");
        DataManager.GetDataModel().currency.MinusBoost(Type, use, popup, 1, raiseEvents: true);
        Deeds.BoostUsed(Type);
        Analytics.TrackBoostChange(_report, screen, TYPE_ECONOMY.SPENT, Type, _name);
    }
}
