namespace Lumaren.Game;

// Who comes: faces that the player knows, and now and then a new one.
public sealed partial class CusController
{
    /// <summary>All looks there are.</summary>
    public static List<int> lstTotalPatient = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

    /// <summary>The looks that the player knows.</summary>
    public static List<int> lstUnlockedPatient = [];

    /// <summary>The new looks of this level.</summary>
    public static List<int> lstNewPatient = [];

    /// <summary>The looks of those who come next.</summary>
    public static List<int> lstCurrentPatient = [];

    /// <summary>How many new looks are still to be met.</summary>
    public static int newPatientCount;

    /// <summary>The new looks that were healed in this level.</summary>
    public List<int> lstSavedPatient { get; } = [];

    /// <summary>Chooses who may come in this level.</summary>
    public static void SetDataNewPatient() { }

    /// <summary>A new look has been healed.</summary>
    public void SaveNewPatientToList(int idPatient)
    {
        lstSavedPatient.Add(idPatient);
        newPatientCount--;
    }
}
