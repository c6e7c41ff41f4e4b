namespace Lumaren.Game;

/// <summary>The doctors of one speciality, as they are stored.</summary>
public sealed class DataDoctor
{
    public int numDoctor;

    /// <summary>The gender of each, in the order in which they came.</summary>
    public int[]? IdGender;
}
