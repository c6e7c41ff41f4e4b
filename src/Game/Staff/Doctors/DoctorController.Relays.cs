namespace Lumaren.Game;

// What the level tells all doctors at once.
public sealed partial class DoctorController
{
    /// <summary>The level is paused.</summary>
    public void DoctorPause()
    {
        foreach (var present in _Doctor)
        {
            present.AniPause();
        }
    }

    /// <summary>The level goes on.</summary>
    public void LoadDoctorPause()
    {
        foreach (var present in _Doctor)
        {
            present.AniMoveTo();
        }
    }

    /// <summary>The level has ended: whoever is not on the way home stands still.</summary>
    public void LoadDoctorEndGame() => DoctorPause();

    public void AniGameWin()
    {
        foreach (var present in _Doctor)
        {
            present.AniGameWin();
        }
    }

    public void AniGameLose()
    {
        foreach (var present in _Doctor)
        {
            present.AniGameLose();
        }
    }

    /// <summary>The level begins anew: nobody is in the ward.</summary>
    public void RestartDoctor()
    {
        foreach (var present in _Doctor)
        {
            present.Object.Destroy();
        }
        _Doctor.Clear();
    }
}
