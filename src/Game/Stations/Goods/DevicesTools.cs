namespace Lumaren.Game;

/// <summary>A table with tools, of which there is always one more.</summary>
public sealed class DevicesTools : DevicesGoods
{
    protected override bool IsRaisedByRevenue => true;

    protected override List<int> Group => GameSetting.Group2;

    /// <summary>The nurse has taken one.</summary>
    public void StartTools() => Take();

    public override void LoadInfo()
    {
        base.LoadInfo();
        _Min = _Max = 1;
    }

    public override void UsingBoostSuperMachine() => _wordTime = 0;

    protected override void FinishWork()
    {
        _Min++;
        EndWork();
        Look.Squash();
    }
}
