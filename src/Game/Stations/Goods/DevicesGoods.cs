namespace Lumaren.Game;

/// <summary>A station that has things for the nurse, and offers them to the patients of the level.</summary>
public abstract class DevicesGoods : Devices
{
    /// <summary>Patients who ask for several things at once draw them from such groups.</summary>
    protected virtual List<int>? Group => null;

    protected override bool Works => _Min < _Max;

    public override void LoadInfo()
    {
        base.LoadInfo();
        _Min = _Max = _ID_TableDevices < 0 ? 1
            : (int)GameData.GetSlot(GameSetting.DeviceID[_ID_TableDevices], GameSetting.DeviceSlot[_ID_TableDevices]);
        ShowStock();
    }

    protected override void AddGroup()
    {
        if (!IsLocked)
        {
            Group?.Add(ID_Order);
            GameSetting.List_ID_OrderCheckUp.Add(ID_Order);
            GameSetting.List_ID_OrderMedicineStore.Add(ID_Order);
        }
    }

    /// <summary>The nurse has taken one.</summary>
    protected void Take()
    {
        Play(audioStart);
        Play(audioWorking);
        _Min--;
        ShowStock();
    }

    protected void ShowStock() => Look.Stock?.Show(_Min, _Max);

    protected override void EndWork()
    {
        base.EndWork();
        ShowStock();
    }
}
