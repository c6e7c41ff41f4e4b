namespace Lumaren.Game;

/// <summary>A patient look: which figure and which skin.</summary>
public sealed class IDPatientData
{
    public int ID;
    public int idPatient;
    public string skinName = "";
}
