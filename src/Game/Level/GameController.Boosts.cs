namespace Lumaren.Game;

// The boosts that work for some seconds, and how often each was used.
public sealed partial class GameController
{
    public static int numUsingFreeze;
    public static int numUsingInstantCare;
    public static int numUsingClearMachine;
    public static int numUsingNMC;
    public static int numUsingNMT;
    public static int numUsingChance;
    public static int numUsingPatience;

    private int _second = -1;

    /// <summary>Looks once a second whether the time of a boost has run out, which goes on in the pause as well.</summary>
    private void FollowTimedBoosts()
    {
        if (GameSetting.isPlayGame && _second != (int)Clock.RealTime)
        {
            _second = (int)Clock.RealTime;
            LevelBoost.FollowTimes();
        }
    }

    /// <summary>What worked at the end of the last attempt does not help in this one.</summary>
    private static void ClearBoosts()
    {
        GameSetting.isUsingFreeze = GameSetting.isUsingRobotService = false;
        numUsingFreeze = numUsingInstantCare = numUsingClearMachine = 0;
        numUsingNMC = numUsingNMT = numUsingChance = numUsingPatience = 0;
    }

    private static void Boot()
    {
        if (GameSetting.isUsingFreeze && HasRunOut(ref GameSetting.TimeBoostFreeze))
        {
            GameSetting.isUsingFreeze = false;
        }
        if (!GameSetting.isUsingRobotService)
        {
            return;
        }
        if (GameSetting.TimeBoostRobotService > 0)
        {
            CusController.Instance.LoadUseBootRobotService(UIGameplay.Instance?._robotService.Object.Position ?? default);
        }
        if (HasRunOut(ref GameSetting.TimeBoostRobotService))
        {
            GameSetting.isUsingRobotService = false;
        }
    }

    private static bool HasRunOut(ref float seconds)
    {
        if (seconds <= 0)
        {
            return true;
        }
        seconds -= Clock.Delta;
        return false;
    }
}
