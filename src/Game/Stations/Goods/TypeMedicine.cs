namespace Lumaren.Game;

/// <summary>A shelf with medicine. Only the pharmacist fills it up again.</summary>
public sealed class TypeMedicine : DevicesGoods
{
    /// <summary>The nurse has taken from it, and it can be filled up.</summary>
    public bool IsShort => _Min < _Max && !IsLocked;

    protected override List<int> Group => GameSetting.Group1;

    protected override bool Works => DevicesDrugstores.Instance.IsFilling(this);

    /// <summary>The nurse has taken one.</summary>
    public void StartMedicine() => Take();

    protected override void FinishWork()
    {
        _Min = _Max;
        EndWork();
        Look.Stock?.Hop();
    }
}
