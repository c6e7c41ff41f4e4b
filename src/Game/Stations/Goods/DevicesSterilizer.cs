namespace Lumaren.Game;

/// <summary>
/// Cleans the tool that the nurse puts in. The clean one waits behind the glass; she may put in the next before she takes it.
/// </summary>
public sealed class DevicesSterilizer : Devices
{
    private readonly SterilizerWindow _window = new();

    /// <summary>1 for the first machine of the station.</summary>
    public required int IDMachines;

    /// <summary>What is being cleaned, and what is clean; 0 for nothing.</summary>
    public int ID_ItemIn;
    public int ID_ItemFinish;

    /// <summary>A clean tool waits for the nurse.</summary>
    public bool _isNurse;

    public override bool Offers(int order) => _isNurse && ID_ItemFinish == order;

    /// <summary>Whether something on the nurse's tray can be cleaned here. One hospital sends its tweezers out.</summary>
    public static bool Accepts(int item) => Orders.CleanOf(item) > 0 && (item != 4 || GameSetting.IDHospital != 6);

    /// <summary>The nurse puts a tool in: works, unless it does already.</summary>
    public void SetSterilizer(int id_In_Sterilizer)
    {
        if (!_isReady)
        {
            ID_ItemIn = id_In_Sterilizer;
            _window.Show(ID_ItemIn);
            BeginWork();
        }
    }

    /// <summary>The nurse has taken the clean tool.</summary>
    public void NurseTake()
    {
        ID_ItemFinish = 0;
        _Min--;
        _isNurse = false;
        if (_isFinish)
        {
            _window.Show(0);
        }
    }

    public override void LoadInfo()
    {
        base.LoadInfo();
        _Revenue += GameConfigManager.Instance.tableGameConfig.RevenueDefault;
        (ID_ItemIn, ID_ItemFinish, _Min, _isNurse) = (0, 0, 0, false);
        _window.Show(0);
    }

    /// <summary>The window comes last, or the machine hides what lies behind the glass.</summary>
    protected override void OnStart()
    {
        base.OnStart();
        var picture = Object.Get<Sprite>()!;
        (_window.Order, _window.Stands) = (picture.Order, true);
        Object.Add(_window);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        _window.IsTumbling = _isReady && GameSetting.IsRunning;
    }

    /// <summary>Two machines stand at one station, so the nurse has to remember which one was meant.</summary>
    protected override void SendNurse()
    {
        SterilizationArea.Instance?.IDMachines.Add(IDMachines);
        base.SendNurse();
    }

    /// <summary>Patients may ask for the clean tools that this level has.</summary>
    protected override void AddGroup()
    {
        if (IsLocked || GameSetting.IDHospital != 3)
        {
            return;
        }
        foreach (var item in GameSetting._LoadInfoItem.Values)
        {
            if (Orders.Find(item.ID_Order_Item) is { MadeAt: > 0 } order && order.Station == Id_Devices && GameData.OnGetLevel() >= item.Lv_unlock_Item)
            {
                GameSetting.List_ID_OrderCheckUp.Add(item.ID_Order_Item);
                GameSetting.List_ID_OrderMedicineStore.Add(item.ID_Order_Item);
            }
        }
    }

    protected override void FinishWork()
    {
        EndWork();
        ID_ItemFinish = Orders.CleanOf(ID_ItemIn);
        ID_ItemIn = 0;
        (_isReady, _isFinish, _isNurse) = (false, true, true);
        _Min++;
        _window.Show(ID_ItemFinish, isClean: true);
        Look.Sparkle();
    }
}
