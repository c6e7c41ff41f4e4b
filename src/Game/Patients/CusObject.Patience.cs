namespace Lumaren.Game;

// How long the patient bears the waiting.
public sealed partial class CusObject
{
    private bool _losesPatience;

    /// <summary>Seconds of patience at the beginning.</summary>
    public float TimeWait_Cus;

    /// <summary>Seconds of patience left. Below zero the patient leaves.</summary>
    public float timeCus;

    /// <summary>The share of patience that is left.</summary>
    public float _fillAmount => timeCus / TimeWait_Cus;

    /// <summary>Patience runs.</summary>
    public bool isStartCusTimeWait;

    /// <summary>A chair has doubled the patience.</summary>
    public bool isXtime;

    /// <summary>Counted among those whom the boost against impatience has helped.</summary>
    public bool isFreeze;

    /// <summary>Waits, and will not do so for ever.</summary>
    internal bool IsWaiting => isStartCusTimeWait && !isSleep && !isCheckup && !isDoctor && !isLeave;

    private static bool IsCold => Stations.Get<DevicesHarmonic>(StationNumber.Heater) is { isWeather: true };

    /// <summary>Seconds that somebody like this waits who comes now.</summary>
    private float PatienceNow => (Type_Cus == 2 ? CusController.TimeWait_CusSos : CusController.TimeWait_Cus) + GameController.timeCusAds;

    /// <summary>Whoever was there before the first stage of a run waits no less than those who come in it.</summary>
    internal void WaitAsLongAsTheNext()
    {
        if (TimeWait_Cus < PatienceNow)
        {
            timeCus = TimeWait_Cus = PatienceNow;
        }
    }

    /// <summary>The boost against impatience has begun: patience is full again.</summary>
    public void ResetTimeUsingFreeze()
    {
        timeCus = TimeWait_Cus;
        _CusOrder.ShowPatience(Mood.Calm, 1);
        _CusOrder.objSmile.Active |= CountsSmiles;
    }

    private void StartTimeWait()
    {
        if (isLeave)
        {
            return;
        }
        if (GameSetting.isUsingFreeze)
        {
            UseBoostFreeze();
            return;
        }
        if (IsWaiting)
        {
            LosePatience();
            _CusOrder.EffBoot1.Active = false;
        }
        _CusOrder._imgWeather.Active = IsCold;
    }

    private void LosePatience()
    {
        if (isInChair && !isXtime)
        {
            isXtime = true;
            timeCus *= 2;
            TimeWait_Cus *= 2;
        }
        timeCus -= TutorialManage.HoldsLevel ? 0 : IsCold ? 2 * Clock.Delta : _losesPatience ? Clock.Delta : 0;
        GetThirsty();
        if (timeCus < 0)
        {
            GiveUp();
        }
        else if (timeCus > 0)
        {
            Feel(MoodAt(_fillAmount));
        }
    }

    /// <summary>
    /// Out of patience: leaves, and whoever has been waiting behind moves up. Where nobody may leave, the level sees to it.
    /// </summary>
    private void GiveUp()
    {
        GameSetting.hadCusOut = GameSetting._CusOut = true;
        if (GameSetting.Condition1 == 1)
        {
            return;
        }
        isLeave = isNotOrder = true;
        isInBar = false;
        IsTappable = false;
        _CusOrder.Object.Active = false;
        AudioManager.PlaySoundCircleRunningPatientLeft();
        if (isSoS)
        {
            DevicesSOS.Instance!.FinishSoS(id_Bed, cusWin: false);
            return;
        }
        LeavePlace();
        CusMoveOut();
    }

    /// <summary>While the boost lasts, patience stays full.</summary>
    private void UseBoostFreeze()
    {
        if (!isFreeze && !isCusCheckup && !isSleep)
        {
            isFreeze = true;
            Deeds.PatientSoothed();
        }
        if (!IsWaiting)
        {
            return;
        }
        ResetTimeUsingFreeze();
        _CoinBed = GameSetting.CoinBed;
        _SmileBedvCheck = GameSetting.SmileBedvCheck;
        _CusOrder._imgWeather.Active = false;
        _CusOrder.EffBoot1.Active = true;
        if (isAcsionYellow || isAcsionRed)
        {
            BeCalm();
            ShowMood();
        }
    }
}
