namespace Lumaren.Game;

// The boosts that work for some seconds, and how often each was used.
public sealed partial class GameController
{
    public static ref int numUsingFreeze => ref GameSetting.Ward.Freezes;
    public static ref int numUsingInstantCare => ref GameSetting.Ward.Robots;
    public static ref int numUsingClearMachine => ref GameSetting.Ward.Cleanings;
    public static ref int numUsingNMC => ref GameSetting.Ward.MorePatients;
    public static ref int numUsingNMT => ref GameSetting.Ward.MoreTime;
    public static ref int numUsingChance => ref GameSetting.Ward.SecondChances;
    public static ref int numUsingPatience => ref GameSetting.Ward.MorePatience;

    private readonly OngoingSound _lullaby = new(AudioManager.PlayLullaby, AudioManager.StopLullaby);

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

    /// <summary>One frame of the boosts that work for some seconds: the robot serves, and their time runs.</summary>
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
