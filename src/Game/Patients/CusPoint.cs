namespace Lumaren.Game;

/// <summary>A place in the waiting area. Switched off, it does not exist yet.</summary>
public sealed class CusPoint : Component
{
    /// <summary>Its number; 0 and 1 lead to the chairs.</summary>
    public required int idPoint;

    /// <summary>It is taken.</summary>
    public bool isReady;

    /// <summary>Who has it.</summary>
    public CusObject? cus;

    public bool IsFree => Object.Active && !isReady;

    public void Take(CusObject patient)
    {
        isReady = true;
        cus = patient;
        patient.id_Point = idPoint;
    }

    public void Free()
    {
        isReady = false;
        cus = null;
    }
}
