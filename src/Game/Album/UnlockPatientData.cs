namespace Lumaren.Game;

/// <summary>How many new looks a level introduces.</summary>
public sealed class UnlockPatientData
{
    public int ID;
    public int Map;
    public int Hosp;
    public int Level;
    public int Num_patient_unlock;
}
