namespace Lumaren.Game;

// Where a tap sends the patient.
public sealed partial class CusObject
{
    /// <summary>Goes to the place that was given in the waiting area.</summary>
    public void CusMoveTo() { }

    /// <summary>Sends the patient to a bed, to the checkup counter or to a robot: what a tap does.</summary>
    public void SetOnMouseDown() { }

    /// <summary>Lies down in the first free bed.</summary>
    /// <param name="isCusTut">A tutorial has put the patient there: a doctor comes at once, and no coins are paid.</param>
    public void SetCusOnBed(bool isCusTut) { }

    /// <summary>An emergency: the ambulance brings the patient to a bed.</summary>
    public void SetBedSOS() { }

    /// <summary>Takes the draw order of a bed.</summary>
    public void SetLayer(int id_Bed) { }
}
