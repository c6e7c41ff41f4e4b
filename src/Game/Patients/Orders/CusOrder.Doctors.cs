namespace Lumaren.Game;

// The wish for a doctor.
public sealed partial class CusOrder
{
    /// <summary>Asks the player for a doctor.</summary>
    public void ShowOrderDoctor() => isOderDoctor = true;

    /// <summary>Shows whether a doctor for this sickness is free.</summary>
    public void SetImgOderDoctor()
    {
    }

    /// <summary>The player calls a doctor.</summary>
    public void ClickOderDoctor()
    {
    }

    /// <summary>The doctor is there at once, because a tutorial says so.</summary>
    public void ClickOderDoctorTutorials()
    {
    }
}
