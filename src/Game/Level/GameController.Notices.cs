namespace Lumaren.Game;

// Says in a bubble what holds the player up, one thing at a time.
public sealed partial class GameController
{
    private const int LastOrdinaryBed = 6;

    /// <summary>The hand points at a bed to clean; other hands wait.</summary>
    public static bool isShowHandClear { get; set; }

    /// <summary>The bed to clean that was mentioned last.</summary>
    public int iDBedClearBed { get; private set; }

    /// <summary>A bubble is on the screen.</summary>
    public bool isCheck { get; set; }

    /// <summary>A patient was tapped and there is no bed: says why.</summary>
    public void CheckShowNotBed()
    {
        if (isCheck)
        {
            return;
        }
        var dirty = Array.FindIndex(
            DevicesController.Instance._Devices_Bed,
            static bed => bed is { isUnlock: true, isReady_Bed: false, isBedClean: true, iscleaning: false });
        if (dirty > 0)
        {
            iDBedClearBed = dirty;
            Say(NoticeKind.CleanBed);
        }
        else if (!HasEmptyBed())
        {
            Say(NoticeKind.BedsFull);
        }
    }

    /// <summary>Says that the nurse's tray is full.</summary>
    public void NotTray() => Say(NoticeKind.TrayFull);

    /// <summary>Says that what the nurse wanted to take is not ready.</summary>
    public void Unfinished() => Say(NoticeKind.NotReady);

    private static bool HasEmptyBed()
    {
        for (var bed = 1; bed <= LastOrdinaryBed; bed++)
        {
            if (DevicesController.Instance._Devices_Bed[bed] is { isUnlock: true, isStart_Bed: false })
            {
                return true;
            }
        }
        return false;
    }

    private void Say(int notice)
    {
        if (!isCheck)
        {
            isCheck = true;
            GameSetting.NotificationGamePlay = notice;
            UIController.Instance.InitUINotificationGamePlay();
        }
    }
}
