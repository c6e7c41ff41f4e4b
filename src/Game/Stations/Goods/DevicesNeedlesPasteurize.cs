namespace Lumaren.Game;

/// <summary>Cleans the tools that the nurse puts in, one at a time.</summary>
public sealed class DevicesNeedlesPasteurize : DevicesGoods
{
    protected override bool Works => _isReady;

    /// <summary>The nurse has put a tool in: works.</summary>
    public void StartNeedlesPasteurize() => BeginWork();

    /// <summary>The nurse has taken the clean tool.</summary>
    public void TakeNeedlesPasteuriz()
    {
        _Min--;
        ShowStock();
    }

    public override void LoadInfo()
    {
        base.LoadInfo();
        _Max = 1;
        _Min = 0;
        ShowStock();
    }

    protected override void FinishWork()
    {
        _isFinish = true;
        _isReady = false;
        _Min++;
        EndWork();
        Look.Stock?.Hop();
        Look.Sparkle();
    }
}
