namespace Lumaren.Game;

/// <summary>
/// A station that makes results from samples, several at a time, and keeps them for the nurse. While it works it takes nothing
/// in; what is ordered meanwhile belongs to the next run.
/// </summary>
public abstract class DevicesLab : Devices
{
    /// <summary>Results that wait for the nurse.</summary>
    public List<int> Lst_IDMedicine = [];

    /// <summary>What the present run is for, or else the next one.</summary>
    public List<int> Lst_IdOrder = [];

    /// <summary>What was ordered while it works.</summary>
    public List<int> Lst_IdOrderIsWork = [];

    private StationSign _wanted = null!;

    /// <summary>Whoever works here.</summary>
    public required Assistant Technician { get; init; }

    protected override bool Works => _isWork;

    public override bool Offers(int order) => !_isWork && Lst_IDMedicine.Contains(order);

    /// <summary>Whether something on the nurse's tray is a sample for this station.</summary>
    public abstract bool IsSample(int item);

    /// <summary>The nurse hands a sample over: works. More samples of the same visit join the run.</summary>
    public virtual void HandIn(int item)
    {
        UsingBoostSuperMachine();
        _isWork = true;
    }

    /// <summary>The nurse has taken a result.</summary>
    public void ResetQTest(int result)
    {
        Lst_IDMedicine.Remove(result);
        ShowResults();
    }

    public override void LoadInfo()
    {
        base.LoadInfo();
        Lst_IDMedicine.Clear();
        Lst_IdOrder.Clear();
        Lst_IdOrderIsWork.Clear();
        EndRun();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // The ring takes its place as soon as the station works.
        Object.Add(_wanted = new StationSign(this, new("items/100", size: 60), Look.RightCorner) { LocalScale = new(0.5f) });
        Technician.Add(new TapShape(Outline.Box(0.7f, 1.6f, new(0, 0.8f))) { Of = Shape });
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        _wanted.Active = !_isWork && Lst_IdOrder.Count > 0;
        // Nobody stands behind a dust sheet.
        (Technician.Active, Technician.IsFrozen) = (isUnlock, !GameSetting.IsRunning);
    }

    protected void AddOrder(int order) => (_isWork ? Lst_IdOrderIsWork : Lst_IdOrder).Add(order);

    /// <summary>Ready for the next run, with what was ordered meanwhile.</summary>
    protected void EndRun()
    {
        _isWork = _isReady = _isFinish = false;
        _time = 0;
        _heartTime.Hide();
        Technician.Rest();
        Lst_IdOrder.AddRange(Lst_IdOrderIsWork);
        Lst_IdOrderIsWork.Clear();
        ShowResults();
    }

    private void ShowResults() => Look.Stock?.Show(Lst_IDMedicine);
}
