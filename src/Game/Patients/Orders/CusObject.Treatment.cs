namespace Lumaren.Game;

// The stay in bed: things brought, machines visited, the way home.
public sealed partial class CusObject
{
    /// <summary>Plans when the orders of the stay come.</summary>
    public void LoadOrder()
    {
    }

    /// <summary>Draws what one order asks for.</summary>
    /// <param name="ListOrderGroup">Gets what is asked for.</param>
    /// <param name="IdOrder">The order, or 0 for any of this level.</param>
    /// <param name="ListOrder">What a group consists of, if that is not left to chance.</param>
    public void RandomOrderCus(List<int> ListOrderGroup, int IdOrder, List<int>? ListOrder)
    {
    }

    /// <summary>The nurse has handed over one thing: its entry in <see cref="Lst_IdOrder"/> is 0.</summary>
    public void MedicineFinish()
    {
    }

    /// <summary>The thing at this place of the order has been brought and disappears from it.</summary>
    public void LoadNurseServe(int _id)
    {
    }

    /// <summary>The same at a checkup.</summary>
    public void LoadNurseDoctorCheckup(int _id)
    {
    }

    /// <summary>The nurse has brought the heart curve.</summary>
    public void ServeECGFinish()
    {
    }

    /// <summary>The heart curve has been taken; now the nurse has to bring it.</summary>
    public void DevicesECGFinish()
    {
    }

    /// <summary>A machine has finished with the patient, who goes back to bed.</summary>
    public void DevicesCDFIFinish(int IDDevices)
    {
    }

    /// <summary>The order machine has finished with the patient.</summary>
    public void DevicesNoCarYesOrderFinish(int IDDevices)
    {
    }

    /// <summary>The checkup order has been served and disappears.</summary>
    public IEnumerator<Wait> IeOffCusOrderCheckUP()
    {
        yield break;
    }

    /// <summary>The counter has found out what the patient has: a bed is needed.</summary>
    public void FinishCheckup()
    {
    }

    /// <summary>A robot has examined the patient: 0 healthy, 1 sick.</summary>
    public IEnumerator<Wait> FinishRobotCheckup(SceneObject pointFinishCheckup, int idrobotCheckup, int intNumOrder)
    {
        yield break;
    }

    /// <summary>The robot boost brings all that the patient asks for.</summary>
    /// <param name="SpawnPos">Where the things come from.</param>
    public void UseBoostRobotService(Vector2 SpawnPos)
    {
    }

    /// <summary>The stay is over: the patient gets up, pays and goes home.</summary>
    public IEnumerator<Wait> CusFinishOrder()
    {
        yield break;
    }

    /// <summary>Remembers a face that the player has never healed before.</summary>
    public void SaveNewPatient()
    {
    }
}
