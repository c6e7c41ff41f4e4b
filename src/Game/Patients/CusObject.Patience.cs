namespace Lumaren.Game;

// How long the patient bears the waiting, and what a place is still worth then.
public sealed partial class CusObject
{
    /// <summary>Seconds of patience at the beginning.</summary>
    public float TimeWait_Cus;

    /// <summary>Seconds of patience left. Below zero the patient leaves.</summary>
    public float timeCus;

    /// <summary>The share of patience that is left.</summary>
    public float _fillAmount;

    /// <summary>Patience runs.</summary>
    public bool isStartCusTimeWait;

    // The moods that the patient has entered. Each is entered once, until somebody cheers the patient up.
    public bool isAcsionBlue;
    public bool isAcsionYellow;
    public bool isAcsionRed;

    /// <summary>What the patient pays for a bed.</summary>
    public int _CoinBed;

    /// <summary>The smiles that a checkup brings.</summary>
    public int _SmileBedvCheck;

    /// <summary>The boost against impatience has begun: patience is full again.</summary>
    public void ResetTimeUsingFreeze() { }
}
