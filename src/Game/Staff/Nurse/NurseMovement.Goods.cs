namespace Lumaren.Game;

// Stations that give her things, and machines that make them.
public sealed partial class NurseMovement
{
    private void TakeFromShelf(TypeMedicine shelf)
    {
        if (shelf._Min < 1)
        {
            GameController.Instance?.Unfinished();
        }
        TakeGoods(shelf, shelf.StartMedicine);
    }

    /// <param name="station">Where she stands.</param>
    /// <param name="taken">Tells the station that she has taken one.</param>
    private void TakeGoods(Devices station, Action taken)
    {
        if (station._Min < 1)
        {
            WaitForIt();
            return;
        }
        TurnTo(station);
        if (InsMedicine(station.ID_Order))
        {
            taken();
            Finish();
        }
        else
        {
            RefuseFullTray();
        }
    }

    private void SterilizerFinish1Item(DevicesNeedlesPasteurize steriliser) => UseMachine(
        steriliser,
        steriliser._Min > 0 ? OrderNumber.CleanTool : 0,
        static item => item == OrderNumber.Tool,
        _ => steriliser.StartNeedlesPasteurize(),
        steriliser.TakeNeedlesPasteuriz);

    private void SterilizerFinish3Item(DevicesSterilizer machine)
    {
        _station = machine;
        UseMachine(machine, machine.ID_ItemFinish, DevicesSterilizer.Accepts, machine.SetSterilizer, machine.NurseTake);
    }

    /// <summary>The mill is filled again only when it is empty.</summary>
    private void FinishDevicesSepara(DevicesSepara mill) => UseMachine(
        mill,
        mill._Min > 0 ? mill.ID_Order : 0,
        item => mill._Min == 0 && item == Orders.MadeFrom(mill.ID_Order),
        _ => mill.ResetDevices(),
        mill.NurseTake);

    /// <summary>Puts something in for the machine to work on, and takes what is done.</summary>
    /// <param name="machine">Where she stands.</param>
    /// <param name="done">What is done there; 0 for nothing.</param>
    /// <param name="accepts">What can be put in.</param>
    /// <param name="putIn">Tells the machine what she has put in.</param>
    /// <param name="taken">Tells it that she has taken what was done.</param>
    private void UseMachine(Devices machine, int done, Predicate<int> accepts, Action<int> putIn, Action taken)
    {
        if (machine._isReady && done == 0)
        {
            WaitForIt();
            return;
        }
        var given = machine._isReady ? 0 : Array.Find(_lstIDMedicine_Tray, accepts);
        if (given == 0 && done == 0)
        {
            MarkSources(accepts);
            Despair();
            return;
        }
        TurnTo(machine);
        if (given > 0)
        {
            TakeOff(given);
            putIn(given);
        }
        if (done > 0 && InsMedicine(done))
        {
            taken();
        }
        else if (given == 0)
        {
            RefuseFullTray();
            return;
        }
        Finish();
    }

    /// <summary>Rings the stations that have something to put in.</summary>
    private void MarkSources(Predicate<int> accepts)
    {
        foreach (var source in DevicesController.Instance._Devices_All)
        {
            if (source is DevicesGoods { isUnlock: true } && accepts(source.ID_Order))
            {
                _NurseSuggest.Mark(source.Id_Devices);
            }
        }
    }

    /// <summary>Brings the tool for which a machine and its patient wait.</summary>
    private void DevicesNoCardAnOrder(DevicesAnOrder machine)
    {
        if (!machine._isNurseTake)
        {
            Despair();
        }
        else if (TakeOff(OrderNumber.Tool))
        {
            TurnTo(machine);
            machine.FinishOrder();
            Finish(0.1f);
        }
        else
        {
            WaitForIt();
        }
    }

    /// <summary>The station is empty or at work.</summary>
    private void WaitForIt()
    {
        _NurseSuggest.StartSuggestTimeDevices();
        Despair();
    }

    private void RefuseFullTray()
    {
        Despair();
        GameController.Instance?.NotTray();
    }
}
