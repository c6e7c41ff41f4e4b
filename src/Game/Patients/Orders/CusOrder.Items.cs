namespace Lumaren.Game;

// What a patient asks for in bed.
public sealed partial class CusOrder
{
    private DevicesBed Bed => DevicesController.Instance._Devices_Bed[_cus.id_Bed]!;

    /// <summary>The patient has come and shows the sickness.</summary>
    public void ShowSick() => ShowWaiting(_cus.id_Sick);

    /// <summary>The patient has come for a checkup and does not know what it is.</summary>
    public void ShowNotSick() => ShowWaiting(sickness: 0);

    /// <summary>The patient in bed asks for the first, second or third order of the stay.</summary>
    public void OrderService(int _Boutorder)
    {
        AudioManager.PlaySoundPopupDoctorFace();
        if (_Boutorder is >= 1 and <= 3)
        {
            var order = _Boutorder switch { 1 => _cus.LstOrder1, 2 => _cus.LstOrder2, _ => _cus.LstOrder3 };
            if (order.Count == 0)
            {
                _cus.RandomOrderCus(order, 0, null);
            }
            _cus.Lst_IdOrder = order;
        }
        if (_cus.Lst_IdOrder.TrueForAll(static order => order == 0))
        {
            // A ward that offers nothing keeps nobody waiting.
            _cus.MarkPassedOrders();
            return;
        }
        Object.Active = true;
        Prepare(_cus.Lst_IdOrder[0], _Boutorder);
        ShowItems();
        SetShowObj(isObjOrder: true);
    }

    /// <summary>Shows what is still to be brought.</summary>
    public void ShowItems() => Say(_service, _cus.Lst_IdOrder);

    /// <summary>The nurse has taken the sample: the patient now waits for its result.</summary>
    public void OrderTest()
    {
        SetShowObj();
        var orders = _cus.Lst_IdOrder;
        var index = orders.FindIndex(static order => order is OrderNumber.BloodTest or OrderNumber.CloserTest);
        if (index >= 0)
        {
            orders[index] = _cus.id_Sick + (orders[index] == OrderNumber.BloodTest ? OrderNumber.BloodSample : OrderNumber.CloserResult);
        }
    }

    /// <summary>The result of the sample is ready and can be brought.</summary>
    public void OrderTubeTest()
    {
        Object.Active = true;
        ShowItems();
        SetShowObj(isObjOrder: true);
    }

    private static void Say(OrderSign sign, List<int> orders)
    {
        var open = orders.Where(static order => order != 0).ToList();
        sign.Say([.. (Orders.VisitOf(open.FirstOrDefault()) > 0 ? open.Take(1) : open).Select(OrderPictures.OfOrder)]);
    }

    private void ShowWaiting(int sickness)
    {
        AudioManager.PlaySoundAppearGreenCircle();
        _waiting.Sickness = OrderPictures.OfSickness(sickness);
        SetShowObj(isObjStick: true);
    }

    private void Prepare(int first, int mark)
    {
        if (Orders.VisitOf(first) > 0)
        {
            // The next tap on the bed sends the patient, not the nurse.
            Bed.isStart = true;
            Rest();
        }
        else if (first == OrderNumber.Records)
        {
            AskForRecords(_cus.Lst_IdOrder);
        }
        else if (first is OrderNumber.BloodTest or OrderNumber.CloserTest)
        {
            Bed.LoadTubeTest(_cus.id_Sick);
            if (first == OrderNumber.BloodTest)
            {
                Rest();
            }
        }
        else if (mark is 2 or 3 && first != OrderNumber.Oxygen)
        {
            _cus.LieIn(PatientPoses.Here.Tired);
        }
    }

    private void Rest() => _cus.LieIn(PatientPoses.Here.Rests);

    /// <summary>The patient's file has to be found at the records desk.</summary>
    private void AskForRecords(List<int> orders)
    {
        var index = orders.IndexOf(OrderNumber.Records);
        if (index >= 0)
        {
            orders[index] = OrderNumber.Record + _cus.id_Sick;
            DevicesController.Instance.Get<DevicesMedicalRecord>(StationNumber.RecordsDesk)!.AddOrder(_cus.id_Sick);
        }
    }
}
