namespace Lumaren.Game;

// What stands at the bed: samples, heart curves, oxygen.
public sealed partial class DevicesBed
{
    private UsedBottle? _bottle;
    private TestTube _testTube = null!;

    /// <summary>The patient is back from the heart test, whose curve waits to be served.</summary>
    public bool isFinish_ECG;

    /// <summary>An oxygen bottle stands at the bed and will have to be taken back.</summary>
    public bool isCheckOxi;

    /// <summary>The used bottle waits for the nurse; until then nobody else can lie here.</summary>
    public bool isCheckOxiFinish;

    /// <summary>Puts the patient's sample out for the nurse, or away.</summary>
    /// <param name="id_Stick">The sickness, or 0 for none.</param>
    public void LoadTubeTest(int id_Stick)
    {
        if (id_Stick > 0)
        {
            _testTube.Appear(id_Stick);
        }
        else
        {
            _testTube.Active = false;
        }
    }

    /// <summary>The patient now waits for the curve of the heart test.</summary>
    public void OrderItemECG(int id_Stick)
    {
        var orders = _cus!.Lst_IdOrder;
        for (var i = 0; i < orders.Count; i++)
        {
            if (orders[i] == OrderNumber.HeartTest)
            {
                orders[i] = OrderNumber.HeartCurve + id_Stick;
            }
        }
    }

    /// <summary>The nurse serves this order; an oxygen bottle stays at the bed.</summary>
    public void OrderOxi(int index)
    {
        if (GameSetting.IDHospital == 4 && _cus!.Lst_IdOrder[index] == OrderNumber.Oxygen)
        {
            isCheckOxi = true;
        }
    }

    /// <summary>The nurse takes the used bottle.</summary>
    public void TakeOrderOxi()
    {
        if (!isCheckOxi)
        {
            return;
        }
        isCheckOxi = false;
        LoadTubeOxi(false);
        if (_cus.Exists())
        {
            _cus.isCheckOrder = false;
        }
    }

    /// <summary>Puts the used bottle out for the nurse, or away.</summary>
    public void LoadTubeOxi(bool isCheck)
    {
        isCheckOxiFinish = isCheck;
        if (isCheck && _bottle is null)
        {
            Object.Add(_bottle = new(this));
        }
        _bottle?.Active = isCheck;
    }
}
