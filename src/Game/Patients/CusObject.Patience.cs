namespace Lumaren.Game;

// How long the patient bears the waiting, and what a place is still worth then.
public sealed partial class CusObject
{
    private const int WeatherStation = 14;

    private bool _losesPatience;

    /// <summary>Seconds of patience at the beginning.</summary>
    public float TimeWait_Cus;

    /// <summary>Seconds of patience left. Below zero the patient leaves.</summary>
    public float timeCus;

    /// <summary>The share of patience that is left.</summary>
    public float _fillAmount;

    /// <summary>Patience runs.</summary>
    public bool isStartCusTimeWait;

    // The moods that the patient has entered. Each is entered once, until somebody cheers the patient up.
    public bool isAcsionBlue;
    public bool isAcsionYellow;
    public bool isAcsionRed;

    /// <summary>What the patient pays for a bed.</summary>
    public int _CoinBed;

    /// <summary>The smiles that a checkup brings.</summary>
    public int _SmileBedvCheck;

    /// <summary>A chair has doubled the patience.</summary>
    public bool isXtime;

    /// <summary>Counted among those whom the boost against impatience has helped.</summary>
    public bool isFreeze;

    private static bool CountsSmiles => GameSetting.Type == 3;

    private static bool IsCold => Stations.Get<DevicesHarmonic>(WeatherStation) is { isWeather: true };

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
        if (isStartCusTimeWait && !isSleep && !isCheckup && !isDoctor)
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
        timeCus -= IsCold ? 2 * Clock.Delta : _losesPatience ? Clock.Delta : 0;
        _fillAmount = timeCus / TimeWait_Cus;
        if (timeCus < 0)
        {
            GiveUp();
        }
        else if (timeCus > 0)
        {
            Feel(MoodAt(_fillAmount));
        }
    }

    private static Mood MoodAt(float left) => left switch
    {
        >= 0.5f => Mood.Calm,
        >= 0.25f => Mood.Uneasy,
        _ => Mood.Upset,
    };

    private void Feel(Mood mood)
    {
        switch (mood)
        {
            case Mood.Calm:
                if (!isAcsionBlue)
                {
                    BeCalm();
                    ShowMood();
                }
                _CoinBed = GameSetting.CoinBed;
                _SmileBedvCheck = GameSetting.SmileBedvCheck;
                break;
            case Mood.Uneasy when !isAcsionYellow:
                isAcsionYellow = true;
                GrowImpatient(GameSetting.CoinBed / 2);
                AudioManager.PlaySound_TimeWaitYellow();
                Voice.Yellow();
                break;
            case Mood.Upset when !isAcsionRed:
                isAcsionRed = true;
                GrowImpatient(coins: 0);
                AudioManager.PlaySound_TimeWaitRed();
                Voice.Red();
                break;
        }
        _CusOrder.ShowPatience(mood, _fillAmount);
    }

    private void BeCalm()
    {
        isAcsionBlue = true;
        isAcsionYellow = isAcsionRed = false;
        _CusOrder.objSmile.Active |= CountsSmiles;
    }

    private void GrowImpatient(int coins)
    {
        _CoinBed = coins;
        _SmileBedvCheck = 0;
        _CusOrder.objSmile.Active = false;
        ShowMood();
    }

    /// <summary>Stands, sits or lies as the mood is. Whoever is on foot shows it on arrival.</summary>
    private void ShowMood()
    {
        if (isSoS)
        {
            SetAnim(0, "IdleDown", loop: true, 1);
        }
        else if (!_isMoving)
        {
            var pose = isInChair ? "Sit" : "Order";
            SetAnim(0, pose + (isAcsionRed ? "3" : isAcsionYellow ? "2" : "1"), loop: true, 1);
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
        LeavePlace();
        CusMoveOut();
    }

    /// <summary>While the boost lasts, patience stays full.</summary>
    private void UseBoostFreeze()
    {
        if (!isFreeze && !isCusCheckup && !isSleep)
        {
            isFreeze = true;
            GameSetting.countCusFreeze++;
        }
        _CusOrder._imgWeather.Active = false;
        _CusOrder.EffBoot1.Active = true;
        _CusOrder.ShowPatience(Mood.Calm, 1);
        timeCus = TimeWait_Cus;
        _CoinBed = GameSetting.CoinBed;
        _SmileBedvCheck = GameSetting.SmileBedvCheck;
        if (isAcsionYellow || isAcsionRed)
        {
            BeCalm();
            ShowMood();
        }
    }
}
