namespace Lumaren.Game;

/// <summary>Cleans the tools that the nurse puts in, one at a time.</summary>
public sealed class DevicesNeedlesPasteurize : Devices
{
    /// <summary>The nurse has put a tool in: works.</summary>
    public void StartNeedlesPasteurize() => _isReady = true;

    /// <summary>The nurse has taken the clean tool.</summary>
    public void TakeNeedlesPasteuriz() => _Min--;

    protected override void FinishWork()
    {
        _Min = 1;
        _time = 0;
        _isReady = false;
        _heartTime.Hide();
    }
}
