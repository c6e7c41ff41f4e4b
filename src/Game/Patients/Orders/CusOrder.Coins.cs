namespace Lumaren.Game;

// What a patient has just paid: shown above the head, and counted with it.
public sealed partial class CusOrder
{
    /// <summary>The coins for getting a bed; the wish for a doctor follows.</summary>
    public IEnumerator<Wait> IEDelayShowObjCoinBed()
    {
        yield break;
    }

    /// <summary>The smile for getting a checkup.</summary>
    public IEnumerator<Wait> IEDelayShowObjCoinCheckup(bool _isCheckOrder)
    {
        yield break;
    }

    /// <summary>The coins for being examined by a robot.</summary>
    public void IEDelayShowObjCoinMedicalRobot()
    {
    }

    /// <summary>The coins for being healed.</summary>
    public void ShowObjCoinFinishOrder()
    {
    }

    /// <summary>The coins for a robot's examination; a healthy patient goes home.</summary>
    public void ShowObjCoinMedicalRobot(bool isObjSick)
    {
    }
}
