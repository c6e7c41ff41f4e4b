namespace Lumaren.Game;

// Making beds, and what boosts take off her hands.
public sealed partial class NurseMovement
{
    private Routine? _cleaning;

    /// <summary>The cleaning boost has come: the bed that she is cleaning is clean at once.</summary>
    public void UsingBoostClearMachine()
    {
        if (GameSetting.isUsingCleanMachine && _cleaning is { HasEnded: false })
        {
            _cleaning.Stop();
            FinishBed(DevicesController.Instance._Devices_Bed[idNurseInBed]!);
        }
    }

    /// <summary>The helping robot serves what was examined or tested: records, samples and results leave the tray.</summary>
    public void NurseUseBootRobotService() => EmptyTray(static item => item is > 20 and not OrderNumber.Oxygen and not OrderNumber.UsedBottle);

    private IEnumerator<Wait> IELoadCleanBlanket(DevicesBed bed)
    {
        isNurseBusy = true;
        AudioManager.Sound_Clean();
        SetAnim("clean");
        bed.iscleaning = true;
        bed.AniReload();
        yield return LevelTime.Seconds(2);
        FinishBed(bed);
    }

    private void FinishBed(DevicesBed bed)
    {
        AudioManager.StopSoundBed();
        bed.CleanBlanket();
        bed.EffCleanBed();
        bed.iscleaning = false;
        StandIdle();
        LetGo(IELeaveBed());
    }

    private IEnumerator<Wait> IELeaveBed()
    {
        yield return LevelTime.Seconds(Controller._l_End.Count == 0 ? Breath : Hurry);
        Release();
    }
}
