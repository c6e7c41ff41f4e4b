namespace Lumaren.Game;

/// <summary>A station that makes results from samples. It works on several at a time, and keeps what is done for the nurse.</summary>
public abstract class DevicesLab : Devices
{
    /// <summary>Results that wait for the nurse.</summary>
    public List<int> Lst_IDMedicine = [];

    /// <summary>What is being worked on.</summary>
    public List<int> Lst_IdOrder = [];

    /// <summary>Whether something on the nurse's tray is a sample for this station.</summary>
    public abstract bool IsSample(int item);

    /// <summary>The nurse hands a sample over: works.</summary>
    public abstract void HandIn(int item);

    /// <summary>The nurse has taken a result.</summary>
    public virtual void ResetQTest(int result) => Lst_IDMedicine.Remove(result);
}
