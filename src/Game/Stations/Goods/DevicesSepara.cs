namespace Lumaren.Game;

/// <summary>A mill that makes three flasks of extract from one bunch of herbs. It takes the next bunch once all are gone.</summary>
public sealed class DevicesSepara : Devices
{
    private const string Flasks = "flasks";
    private const int FlasksFromOneBunch = 3;

    /// <summary>The nurse has put a bunch in: works.</summary>
    public void ResetDevices() => BeginWork();

    /// <summary>The nurse has taken a flask.</summary>
    public void NurseTake()
    {
        _Min--;
        ShowFlasks();
    }

    public override void LoadInfo()
    {
        base.LoadInfo();
        (_Min, _Max) = (0, FlasksFromOneBunch);
        ShowFlasks();
    }

    protected override void AddGroup()
    {
        if (!IsLocked)
        {
            GameSetting.Group1.Add(ID_Order);
            GameSetting.Group3.Add(ID_Order);
            GameSetting.List_ID_OrderCheckUp.Add(ID_Order);
            GameSetting.List_ID_OrderMedicineStore.Add(ID_Order);
        }
    }

    protected override void FinishWork()
    {
        EndWork();
        (_isReady, _isFinish) = (false, true);
        _Min = _Max;
        ShowFlasks();
        Look.Sparkle();
    }

    private void ShowFlasks()
    {
        if (Look.Part(Flasks) is { } flasks)
        {
            flasks.Active = _Min > 0;
            Look.Show(Flasks, _Min switch
            {
                1 => "stations4/separator-flasks-one",
                2 => "stations4/separator-flasks-two",
                _ => "stations4/separator-flasks",
            });
        }
    }
}
