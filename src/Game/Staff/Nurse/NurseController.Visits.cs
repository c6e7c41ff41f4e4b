namespace Lumaren.Game;

// The stations that the nurse is to visit, and their numbers.
public sealed partial class NurseController
{
    private Routine? _countMovingTime;

    /// <summary>The station reached last.</summary>
    public int intStart;

    /// <summary>Stations still to visit, in the order of the taps.</summary>
    public List<int> _l_End = [];

    /// <summary>The numbers on those stations.</summary>
    public List<TapNumber> _L_ObjShowClick = [];

    /// <summary>Seconds for which the nurse has had somewhere to go without a break.</summary>
    public int movingTime;

    /// <summary>Sends the nurse to a station, after those she has been sent to before, and puts its number there.</summary>
    public TapNumber AddStation(Devices station)
    {
        var number = new TapNumber(station.Look.Corner);
        World.Place(number, station.Object);
        number.PopUp();
        _l_End.Add(station.Id_Devices);
        _L_ObjShowClick.Add(number);
        LoadTxtClick();
        return number;
    }

    /// <summary>Numbers the stations anew and counts how long the nurse has been busy without a break.</summary>
    public void LoadTxtClick()
    {
        if (_L_ObjShowClick.Count == 0)
        {
            if (_countMovingTime is not null)
            {
                movingTime = 0;
                _countMovingTime.Stop();
                _countMovingTime = null;
            }
            return;
        }
        for (var i = 0; i < _L_ObjShowClick.Count; i++)
        {
            var number = _L_ObjShowClick[i];
            number.Show(i + 1, before: _L_ObjShowClick.Take(i).Count(other => other.Parent == number.Parent));
        }
        _countMovingTime ??= Run(CountMovingTime());
    }

    /// <summary>The nurse has arrived: the first station leaves the list.</summary>
    public void RemoveListPoint()
    {
        if (_l_End.Count == 0)
        {
            return;
        }
        intStart = _l_End[0];
        _l_End.RemoveAt(0);
        _L_ObjShowClick[0].Destroy();
        _L_ObjShowClick.RemoveAt(0);
        LoadTxtClick();
    }

    /// <summary>Calls off all visits. A nurse on her way stops where she is; one at work finishes it first.</summary>
    public void RemoveAllListPoint()
    {
        Forget();
        nurseMovement.ResetAnimWhenCancle();
    }

    /// <summary>The player's stop button.</summary>
    public void LoadAniRemoveAll()
    {
        if (_L_ObjShowClick.Count > 0)
        {
            RemoveAllListPoint();
            nurseMovement._NurseSuggest.ShowStop();
        }
    }

    /// <summary>Where the nurse will stand at the first station of the list.</summary>
    public SceneObject NextPoint => DevicesController.Instance._ListPointDevices[_l_End[0]]!;

    private void Forget()
    {
        foreach (var marker in _L_ObjShowClick)
        {
            marker.Destroy();
        }
        _L_ObjShowClick.Clear();
        _l_End.Clear();
        SterilizationArea.Instance?.IDMachines.Clear();
        LoadTxtClick();
    }

    /// <summary>Counts by the player's clock: a pause does not stop it.</summary>
    private IEnumerator<Wait> CountMovingTime()
    {
        while (true)
        {
            movingTime++;
            if (GameController.Instance is { } level)
            {
                level.maxMovingTime = Math.Max(level.maxMovingTime, movingTime);
            }
            yield return Wait.RealSeconds(1);
        }
    }
}
