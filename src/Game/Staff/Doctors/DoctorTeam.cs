namespace Lumaren.Game;

/// <summary>The doctors of one speciality: how many are hired, how many are out in the ward, and who could come next.</summary>
public sealed class DoctorTeam
{
    /// <summary>Who is free, in the order in which they come: 0 a man, 1 a woman.</summary>
    private readonly Queue<int> _genders = [];

    public int Hired { get; private set; }

    /// <summary>From the call until the doctor is back at the door.</summary>
    public int InUse { get; private set; }

    public bool HasFreeDoctor => InUse < Hired;

    /// <summary>Before a level: everybody is here.</summary>
    public void Gather(DataDoctor hired)
    {
        (Hired, InUse) = (hired.numDoctor, 0);
        _genders.Clear();
        foreach (var gender in hired.IdGender ?? [])
        {
            _genders.Enqueue(gender);
        }
    }

    /// <summary>Sends out the next one, and tells who it is.</summary>
    public int Next()
    {
        InUse++;
        return _genders.TryDequeue(out var gender) ? gender : 0;
    }

    public void TakeBack(int gender)
    {
        InUse--;
        _genders.Enqueue(gender);
    }
}
