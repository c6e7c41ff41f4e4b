namespace Lumaren.Game;

/// <summary>The doctors of one speciality: how many are hired, how many are out in the ward, and who could come next.</summary>
public sealed class DoctorTeam
{
    public int Hired;

    /// <summary>From the call until the doctor is back at the door.</summary>
    public int InUse;

    /// <summary>Who is free, in the order in which they come: 0 a man, 1 a woman.</summary>
    public List<int> Genders { get; } = [];

    public bool HasFreeDoctor => InUse < Hired;

    /// <summary>Sends out the next one, and tells who it is.</summary>
    public int Next()
    {
        InUse++;
        if (Genders.Count == 0)
        {
            return 0;
        }
        var next = Genders[0];
        Genders.RemoveAt(0);
        return next;
    }
}
