namespace Lumaren.Game;

/// <summary>Examines results of the lab more closely. For each run a technician walks up to the machine and back again.</summary>
public sealed class DevicesEvaluateTest : DevicesLab
{
    private const float WayBackSpeed = 2;

    /// <summary>What the nurse has brought for this run.</summary>
    private readonly List<int> _samples = [];

    /// <summary>Where the technician works, and where between two runs.</summary>
    public required Spot WorkPlace { get; init; }

    public required Spot RestPlace { get; init; }

    public override bool IsSample(int item) => item is > OrderNumber.CloserSample and <= OrderNumber.CloserSample + DoctorController.Specialities;

    /// <summary>The lab has a sample ready that belongs here.</summary>
    public void Expect(int sample) => AddOrder(sample);

    public override void HandIn(int item)
    {
        _samples.Add(item);
        base.HandIn(item);
    }

    public override void StartDevices()
    {
        if (_isFinish)
        {
            if (Technician.GoTo(RestPlace, WayBackSpeed))
            {
                Finish();
            }
        }
        else if (_isReady)
        {
            base.StartDevices();
        }
        else if (Technician.GoTo(WorkPlace, GameSetting.SpeedDoctorNPC))
        {
            AudioManager.Sound_DevicesCounterTest6_1();
            AudioManager.Sound_DevicesEvaluateTest6_1();
            Technician.Show("Work");
            _isReady = true;
        }
    }

    public override void LoadInfo()
    {
        base.LoadInfo();
        _samples.Clear();
    }

    protected override void FinishWork()
    {
        AudioManager.Sound_DevicesEvaluateTest6_2();
        _isFinish = true;
        _heartTime.Hide();
    }

    private void Finish()
    {
        foreach (var sample in _samples)
        {
            Lst_IDMedicine.Add(sample - OrderNumber.CloserSample + OrderNumber.CloserResult);
            Lst_IdOrder.Remove(sample);
        }
        _samples.Clear();
        EndRun();
    }
}
