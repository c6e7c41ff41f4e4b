namespace Lumaren.Game;

// How many beds there are is an upgrade, and so is the gadget that cleans them.
public sealed partial class DevicesBed
{
    private const string Gadget = "Automatic";

    private int Beds
    {
        get
        {
            var row = GameConfigManager.Instance.upgradeData.Device[_ID_TableDevices];
            var bought = GameData.GetSlot(GameSetting.DeviceID[_ID_TableDevices], GameSetting.DeviceSlot[_ID_TableDevices]);
            // When it was bought, a rank may have had fewer beds than now.
            return (int)Math.Max(bought, UpgradeRules.Station(row, UpgradeValues.RankOf(row), bought, 0).Slots);
        }
    }

    /// <summary>The first beds appear on the ward's first day, each of the others when it has been bought.</summary>
    protected override bool IsNew =>
        _LevelDevices_Old == 0 && (Id_Bed > GameSetting.DeviceSlot[_ID_TableDevices] || GameSetting.IsFirstLevelHos(GameData.OnGetLevel()));

    public override void LoadInfo()
    {
        timeWait_Bed = 0;
        isFinish_ECG = isCheckOxi = false;
        LoadTubeOxi(false);
        LoadTubeTest(0);
        _heartTime.Hide();
        isStart = isStart_Bed = isBedClean = false;
        if (isBedSoS)
        {
            // It comes and goes with its patient; whoever still lies there when the level ends keeps it.
            isReady_Bed = true;
            IsTappable = false;
            Look.IsHidden = !_cus2.Exists();
            Show(BedState.Free);
            return;
        }
        isUnlock |= Beds >= Id_Bed;
        isReady_Bed = isUnlock;
        isAutomatic = GameData.GetDeviceAuto(GameConfigManager.Instance.upgradeData.AutoDevice[0].ID, 0) >= 1;
        _robot.Active = isAutomatic && isUnlock;
        _LevelDevices = isUnlock ? 1 : 0;
        _LevelDevices_Old = LastShown();
        IsTappable = isUnlock;
        if (isUnlock && !IsNew)
        {
            Look.ShowLevel(1);
            Show(BedState.Free);
        }
        else
        {
            Look.ShowLocked("stations/bed-0");
        }
    }

    /// <summary>At the start of a level: new beds appear, and a new gadget shows what it can do.</summary>
    public override void LoadLevelUp()
    {
        LoadInfo();
        if (isBedSoS || !isUnlock)
        {
            return;
        }
        if (IsNew)
        {
            Run(Appear());
        }
        if (_LevelDevices_Old == 0)
        {
            KeepShown(1);
        }
        if (isAutomatic && LastShown(Gadget) == 0)
        {
            Run(ShowGadget());
        }
    }

    private IEnumerator<Wait> Appear()
    {
        yield return Wait.Seconds(1.25f);
        AudioManager.Sound_UnlockDevices();
        Look.Appear(1);
        Show(BedState.Free);
        yield return Wait.Seconds(0.5f);
        Look.Sparkle();
    }

    private IEnumerator<Wait> ShowGadget()
    {
        Run(ShowCleaning());
        yield return Wait.Seconds(0.5f);
        // All beds show it in the same level.
        KeepShown(1, Gadget);
    }
}
