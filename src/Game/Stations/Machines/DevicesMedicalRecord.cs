namespace Lumaren.Game;

/// <summary>The desk where patients' records are written, one after the other, while the nurse waits.</summary>
public sealed class DevicesMedicalRecord : Devices
{
    /// <summary>The record that is asked for: <see cref="OrderNumber.Record"/> and the patient's sickness.</summary>
    public int Id_Medicine;

    private readonly Queue<int> _orders = [];
    private Routine? _handOver;

    protected override bool Works => _isReady && !_isFinish;

    public override bool Offers(int order) => Id_Medicine == order && !_isReady;

    /// <summary>A patient with this sickness needs the record.</summary>
    public void AddOrder(int id_Sick)
    {
        _orders.Enqueue(OrderNumber.Record + id_Sick);
        ShowNext();
    }

    /// <summary>The nurse is here: writes the record, and lets her go with <see cref="NurseMovement.FinishMedicalRecords"/>.</summary>
    public void StartMedicalRecord()
    {
        BeginWork();
        Look.Stock?.Show([]);
    }

    /// <summary>A nurse who is waiting here is let go.</summary>
    public override void LoadInfo()
    {
        if (_isReady)
        {
            _handOver?.Stop();
            NurseController.Instance.nurseMovement?.FinishMedicalRecords();
        }
        base.LoadInfo();
        _orders.Clear();
        _isWork = _isReady = _isFinish = false;
        Id_Medicine = 0;
        Look.Stock?.Show([]);
    }

    protected override void FinishWork()
    {
        EndWork();
        _isFinish = true;
        PutOut();
        _handOver = Run(HandOver());
    }

    private IEnumerator<Wait> HandOver()
    {
        yield return Wait.Seconds(0.5f);
        NurseController.Instance.nurseMovement?.FinishMedicalRecords();
        _isReady = _isWork = _isFinish = false;
        Id_Medicine = 0;
        Look.Stock?.Show([]);
        if (!GameSetting.isEndGame)
        {
            ShowNext();
        }
    }

    private void ShowNext()
    {
        if (!_isWork && _orders.TryDequeue(out Id_Medicine))
        {
            _isWork = true;
            PutOut();
        }
    }

    /// <summary>The record lies on the desk, and catches the eye.</summary>
    private void PutOut()
    {
        Look.Stock?.Show([Id_Medicine]);
        Look.Stock?.Hop();
    }
}
