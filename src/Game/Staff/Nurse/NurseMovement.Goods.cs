namespace Lumaren.Game;

// Stations that give her things, and machines that make them.
public sealed partial class NurseMovement
{
    private const int Tool = 4;
    private const int CleanTool = 8;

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

    private void SterilizerFinish1Item(DevicesNeedlesPasteurize steriliser) => CleanTools(
        steriliser,
        steriliser._Min > 0 ? CleanTool : 0,
        static item => item == Tool,
        _ => steriliser.StartNeedlesPasteurize(),
        steriliser.TakeNeedlesPasteuriz);

    private void SterilizerFinish3Item(DevicesSterilizer machine)
    {
        _station = machine;
        CleanTools(machine, machine.ID_ItemFinish, DevicesSterilizer.Accepts, machine.SetSterilizer, machine.NurseTake);
    }

    /// <summary>Puts a tool in to be cleaned, and takes one that is clean.</summary>
    /// <param name="machine">Where she stands.</param>
    /// <param name="clean">What is clean there; 0 for nothing.</param>
    /// <param name="accepts">What can be cleaned there.</param>
    /// <param name="putIn">Tells the machine what she has put in.</param>
    /// <param name="taken">Tells it that she has taken the clean one.</param>
    private void CleanTools(Devices machine, int clean, Predicate<int> accepts, Action<int> putIn, Action taken)
    {
        if (machine._isReady && clean == 0)
        {
            WaitForIt();
            return;
        }
        var tool = machine._isReady ? 0 : Array.Find(_lstIDMedicine_Tray, accepts);
        if (tool == 0 && clean == 0)
        {
            MarkTools(accepts);
            Despair();
            return;
        }
        TurnTo(machine);
        if (tool > 0)
        {
            TakeOff(tool);
            putIn(tool);
        }
        if (clean > 0 && InsMedicine(clean))
        {
            taken();
        }
        else if (tool == 0)
        {
            RefuseFullTray();
            return;
        }
        Finish();
    }

    /// <summary>Rings the tables that have something to clean.</summary>
    private void MarkTools(Predicate<int> accepts)
    {
        foreach (var table in DevicesController.Instance._Devices_All)
        {
            if (table is DevicesTools { isUnlock: true } && accepts(table.ID_Order))
            {
                _NurseSuggest.Mark(table.Id_Devices);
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
        else if (TakeOff(Tool))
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
