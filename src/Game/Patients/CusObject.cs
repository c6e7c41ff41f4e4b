namespace Lumaren.Game;

/// <summary>
/// A patient: walks in and waits, loses patience, is sent to a bed or to a checkup by a tap, is treated, pays and goes home.
/// </summary>
public sealed partial class CusObject : Component
{
    private SceneObject? _newFace;

    /// <summary>0 is sick and needs a bed, 1 wants a checkup, 2 is an emergency.</summary>
    public int Type_Cus;

    /// <summary>How often the patient asks for something in bed.</summary>
    public int Cus_NumOrder;

    /// <summary>The sickness, 1 to 5, which is also the speciality of the doctor who heals it.</summary>
    public int id_Sick;

    /// <summary>The look.</summary>
    public int idPatient;

    /// <summary>Counts the patients of the level, from 1.</summary>
    public int Index;

    /// <summary>The place in the waiting area.</summary>
    public int id_Point;

    /// <summary>The bed; for someone examined by a robot, the robot's.</summary>
    public int id_Bed;

    /// <summary>The station of the robot that has examined the patient.</summary>
    public int _IDrobotCheckup;

    /// <summary>The patient's figure, which also carries the draw order.</summary>
    public required Figure _animation;

    /// <summary>What the patient shows above the head.</summary>
    public required CusOrder _CusOrder;

    /// <summary>How the patient sounds.</summary>
    public required PatientVoice Voice;

    /// <summary>Whether taps reach the patient, or the station at which he is; otherwise they go to whatever stands behind.</summary>
    public bool IsTappable
    {
        get => Shape.Enabled;
        set => Shape.Enabled = value;
    }

    private PatientShape Shape => Object.Get<PatientShape>()!;

    private static CusController Ward => CusController.Instance;

    private static DevicesController Stations => DevicesController.Instance;

    /// <summary>Gives a new patient patience, a length of stay and orders, by the level and the upgrades.</summary>
    public void LoadInfoOrder()
    {
        var level = GameData.OnGetLevel();
        _SmileBedvCheck = GameSetting.SmileBedvCheck;
        _CoinBed = GameSetting.CoinBed;
        var healing = GameData.GetSpeedHealing(id_Sick, GameSetting.SpeedHealing_Default) * (1 - GameController.timePTAds / 100);
        TimeHospitalBed_Cus = level switch
        {
            1 => healing / 2,
            2 => 2.5f,
            3 => 3,
            4 => 3.5f,
            _ => healing,
        };
        timeCus = TimeWait_Cus = PatienceNow;
        _losesPatience = level > GameConfigManager.Instance.tableGameConfig.LevelCusNoTime;
        LoadOrder();
        _untilThirsty = GameSetting.TimeWaterAutor is [var first, ..] ? first : 0;
    }

    /// <summary>Shows what the patient has; from now on taps count.</summary>
    public void SetSick()
    {
        IsTappable = true;
        ShowMood();
        _CusOrder.Object.Active = true;
        if (isSoS)
        {
            _CusOrder.ShowEmergency();
        }
        else if (isNotSick)
        {
            _CusOrder.ShowNotSick();
        }
        else
        {
            _CusOrder.ShowSick();
        }
    }

    /// <summary>Plays an animation.</summary>
    public void SetAnim(int indexTrack, string nameAni, bool loop, float timescale) =>
        _animation.Play(indexTrack, nameAni, loop, timescale);

    /// <summary>Marks a look that the player has never seen.</summary>
    public void EnableEffectNewPatient()
    {
        isCheckNewPatient = true;
        if (_newFace is null)
        {
            Object.Add(_newFace = EffectInit.NewFace());
        }
        // Whoever lies is placed by the neck.
        _newFace.LocalPosition = new(0, isSleep && !isOutBed ? 0.35f : 0.85f);
    }

    protected override void OnFrame()
    {
        if (GameSetting.isEndGame)
        {
            EndLevel();
        }
        else if (!GameSetting.IsRunning)
        {
            StandStill();
        }
        else
        {
            GoOn();
            StartTimeWait();
        }
    }

    /// <summary>The level is over: whoever waits goes home, whoever lies in bed stays as he is.</summary>
    private void EndLevel()
    {
        if (isInBar && !isSoS)
        {
            CusOutWin();
        }
        else if (isSleep || isSoS)
        {
            _animation.Speed = 0;
            _CusOrder.Object.Active = false;
        }
        else
        {
            StandStill();
        }
    }
}
