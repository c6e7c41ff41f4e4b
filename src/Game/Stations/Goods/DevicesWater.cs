namespace Lumaren.Game;

/// <summary>The water dispenser. It has one tap, and a second one from its second level on; each fills a cup at a time.</summary>
public sealed class DevicesWater : DevicesGoods
{
    private const int TwoThingsOfGroup3 = 203;
    private const float Closed = -1;

    /// <summary>How long each tap has been running.</summary>
    private readonly float[] _taps = [Closed, Closed];

    protected override List<int> Group => GameSetting.Group3;

    private int Taps => _LevelDevices > 1 ? 2 : 1;

    /// <summary>The nurse has taken a cup.</summary>
    public void StartWater() => Take();

    public override void StartDevices()
    {
        var toFill = _Max - _Min;
        for (var tap = 0; tap < Taps; tap++)
        {
            toFill -= _taps[tap] >= 0 ? 1 : 0;
        }
        for (var tap = 0; tap < Taps; tap++)
        {
            if (_taps[tap] < 0 && toFill > 0)
            {
                toFill--;
                _taps[tap] = 0;
            }
            Fill(ref _taps[tap]);
        }
    }

    public override void LoadInfo()
    {
        base.LoadInfo();
        Array.Fill(_taps, Closed);
    }

    protected override void AddGroup()
    {
        base.AddGroup();
        if (!IsLocked)
        {
            GameSetting.List_ID_OrderMedicineStore.Add(TwoThingsOfGroup3);
        }
    }

    private void Fill(ref float seconds)
    {
        if (seconds < 0)
        {
            return;
        }
        if (seconds < _wordTime)
        {
            seconds += Clock.Delta;
            _heartTime.Show(seconds / _wordTime);
            return;
        }
        seconds = Closed;
        _Min++;
        EndWork();
        Look.Stock?.Hop();
        if (_Min < _Max)
        {
            // The other tap still runs.
            Play(audioWorking);
        }
    }
}
