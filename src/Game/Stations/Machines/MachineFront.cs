namespace Lumaren.Game;

/// <summary>The front of a machine that patients visit: it slides down to show who stands there, and some see through them.</summary>
public sealed class MachineFront
{
    private const string Part = "front";

    /// <summary>How far it slides, in units.</summary>
    public float SlidesDown { get; set; }

    /// <summary>What the machine sees of a patient, on its screen.</summary>
    public SceneObject? Scan { get; set; }

    public void Open(StationLook look, bool isOpen)
    {
        look.Slide(Part, isOpen ? -SlidesDown : 0);
        if (Scan is not null)
        {
            Scan.Active = isOpen;
        }
    }
}
