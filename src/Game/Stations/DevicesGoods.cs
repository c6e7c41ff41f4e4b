namespace Lumaren.Game;

/// <summary>A station from whose stock the nurse takes things.</summary>
public abstract class DevicesGoods : Devices
{
    protected override bool Works => _Min < _Max;

    public override void LoadInfo()
    {
        base.LoadInfo();
        _Min = _Max = _ID_TableDevices < 0 ? 1
            : (int)GameData.GetSlot(GameSetting.DeviceID[_ID_TableDevices], GameSetting.DeviceSlot[_ID_TableDevices]);
    }

    /// <summary>The nurse has taken one.</summary>
    protected void Take() => _Min--;

    protected override void FinishWork()
    {
        _Min = _Max;
        _time = 0;
        _heartTime.Hide();
    }
}
