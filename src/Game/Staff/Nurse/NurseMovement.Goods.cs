namespace Lumaren.Game;

// Stations that give her things, and machines that make them.
public sealed partial class NurseMovement
{
    private const int Tool = 4;
    private const int CleanTool = 8;
    private const int ToolTable = 4;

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

    /// <summary>Puts a tool in to be cleaned, and takes one that is clean.</summary>
    private void SterilizerFinish1Item(DevicesNeedlesPasteurize steriliser)
    {
        var isReady = steriliser._Min > 0;
        if (steriliser._isReady && !isReady)
        {
            WaitForIt();
            return;
        }
        var hasTool = !steriliser._isReady && TakeOff(Tool);
        if (!hasTool && !isReady)
        {
            _NurseSuggest.Mark(ToolTable);
            Despair();
            return;
        }
        TurnTo(steriliser);
        if (hasTool)
        {
            steriliser.StartNeedlesPasteurize();
        }
        if (isReady && InsMedicine(CleanTool))
        {
            steriliser.TakeNeedlesPasteuriz();
        }
        else if (!hasTool)
        {
            RefuseFullTray();
            return;
        }
        Finish();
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
