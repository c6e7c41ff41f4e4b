namespace Lumaren.Game;

// How far the patient has come.
public sealed partial class CusObject
{
    /// <summary>A patient who came for a checkup and does not know yet what it is.</summary>
    public bool isNotSick;

    /// <summary>An emergency.</summary>
    public bool isSoS;

    /// <summary>Waits in line, on a chair or at a checkup.</summary>
    public bool isInBar;

    /// <summary>Lies in bed.</summary>
    public bool isSleep;

    /// <summary>Is being examined at a checkup station.</summary>
    public bool isCheckup;

    /// <summary>Has been sent to a checkup; stays set.</summary>
    public bool isCusCheckup;

    /// <summary>A doctor looks after the patient: the waiting is over.</summary>
    public bool isDoctor;

    public bool isCallingDoctor;

    /// <summary>Has lost patience and wants nothing any more.</summary>
    public bool isNotOrder;

    /// <summary>Is on the way out.</summary>
    public bool isLeave;

    /// <summary>Is healed and has got up.</summary>
    public bool isOutBed;

    /// <summary>The patience ring is shown; the bubble says so.</summary>
    public bool isShowOrderProcess;

    /// <summary>Has a look that the player has never seen.</summary>
    public bool isCheckNewPatient;
}
