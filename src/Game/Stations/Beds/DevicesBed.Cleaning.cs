namespace Lumaren.Game;

// After each stay somebody has to clean: the nurse, a gadget of the hospital, or a boost.
public sealed partial class DevicesBed
{
    /// <summary>Ends the stay.</summary>
    public void Reset_Bed()
    {
        _isTreated = false;
        if (_cus.Exists())
        {
            _cus.timeBed = 0;
        }
        _heartTime.Hide();
        _doctor = null;
        isStart_Bed = isStart = false;
        isReady_Bed = false;
        Show(BedState.Dirty);
        // Beds for emergencies are cleaned where they come from.
        IsTappable = isBedClean = !isBedSoS;
        if (isBedSoS)
        {
            return;
        }
        if (isAutomatic || GameSetting.isUsingCleanMachine)
        {
            CleanAtOnce();
        }
        else
        {
            Look.Squash();
        }
    }

    /// <summary>The nurse begins to clean.</summary>
    public void AniReload()
    {
        isNurseClearActive = true;
        AudioManager.PlaySoundBed();
        Look.IsWorking = true;
        Show(BedState.Dirty);
    }

    public void CleanBlanket()
    {
        if (isReady_Bed)
        {
            return;
        }
        isBedClean = isNurseClearActive = false;
        isReady_Bed = true;
        Deeds.BedCleaned();
        Look.IsWorking = false;
        Show(BedState.Free);
    }

    public void EffCleanBed() => Look.Sparkle();

    /// <summary>The cleaning boost cleans this bed.</summary>
    public void UsingBoostCleanMachine()
    {
        _heartTime.Hide();
        _doctor = null;
        isStart = isStart_Bed = false;
        CleanAtOnce();
    }

    private void CleanAtOnce()
    {
        CleanBlanket();
        Run(ShowCleaning());
    }

    private IEnumerator<Wait> ShowCleaning()
    {
        if (isAutomatic)
        {
            yield return Wait.Until(Run(_robot.Clean()));
        }
        EffCleanBed();
    }
}
