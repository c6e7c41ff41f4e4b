namespace Lumaren.Game;

// Runs without an end get harder stage by stage.
public sealed partial class GameController
{
    private const int LastStage = 2;
    private const int LastEventStage = 9;

    /// <summary>Seconds that everybody waits in a run for survival, so that whoever has been persuaded to stay can still be helped.</summary>
    private const float LeastPatience = 3;

    private int _stage = -1;

    /// <summary>A run for survival goes on for so many seconds now.</summary>
    public void FollowTime(float seconds)
    {
        var stage = Math.Min(MarksAt(seconds), LastStage);
        if (Enters(stage))
        {
            AudioManager.PlaySoundKey();
            GameSetting.VariablePlus = stage;
            ControlPlusVariable(stage);
            CusController.Instance._ListCus.ForEach(static cus => cus.WaitAsLongAsTheNext());
        }
    }

    /// <summary>An event has brought so many coins now. A large sum may skip a stage.</summary>
    public void FollowCoins(float coins)
    {
        var stage = 0;
        while (stage < LastEventStage && coins >= GameSetting.Event_Goal[stage])
        {
            stage++;
        }
        if (Enters(stage))
        {
            ControlPlusEventMinigameEndless(stage);
            CusController.Instance._ListCus.ForEach(static cus => cus.WaitAsLongAsTheNext());
            GameSetting.ControlPlus = stage;
            // It begins anew, towards the next sum.
            UIGameplay.Instance?.SetTextComplete((int)coins, updateUI: true);
        }
    }

    /// <summary>The next stage of a run for survival.</summary>
    public void ControlPlusVariable(int i)
    {
        var patients = CusController.Instance;
        patients._timeCreateCus = GameSetting.TimeInit = GameSetting.E_TimeInit[i];
        patients._speedCus = GameSetting.E_SpeedCus[i];
        CusController.TimeWait_Cus = Math.Max(LeastPatience, CusController.TimeWait_Cus - GameSetting.E_TimeWait[i]);
        CusController.TimeWait_CusSos = Math.Max(LeastPatience, CusController.TimeWait_CusSos - GameSetting.E_TimeWait[i]);
        DevicesController.Instance._timeWeatherEndLessMinigame = GameSetting.E_Weather[i];
        (patients.ListCusWays, patients.ListTimeInitWay) = i switch
        {
            0 => (GameSetting.E_ListCusWays0, GameSetting.E_ListTimeInitWay0),
            1 => (GameSetting.E_ListCusWays1, GameSetting.E_ListTimeInitWay1),
            _ => (GameSetting.E_ListCusWays2, GameSetting.E_ListTimeInitWay2),
        };
        GameSetting.GoalLevel = 0;
    }

    /// <summary>The next stage of an event.</summary>
    public void ControlPlusEventMinigameEndless(int i)
    {
        CusController.Instance._timeCreateCus = GameSetting.TimeInit = GameSetting.Event_TimeInit[i];
        CusController.TimeWait_Cus = CusController.TimeWait_CusSos = GameSetting.Event_TimeWait[i];
    }

    /// <summary>The marks that a run for survival has passed.</summary>
    private static int MarksAt(float seconds) =>
        seconds >= GameSetting.Goal3 ? 3 : seconds >= GameSetting.Goal2 ? 2 : seconds >= GameSetting.Goal1 ? 1 : 0;

    /// <summary>Each stage begins once, the first one with the first patient.</summary>
    private bool Enters(int stage)
    {
        if (stage <= _stage || CusController.Instance.MaxCusInit == 0)
        {
            return false;
        }
        _stage = stage;
        return true;
    }
}
