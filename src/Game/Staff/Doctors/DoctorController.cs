namespace Lumaren.Game;

/// <summary>Knows which doctors are hired and which are free, sends them to the beds and opens the door for them.</summary>
public sealed partial class DoctorController : Component
{
    private const int MostSpecialities = 5;

    public static DoctorController Instance { get; private set; } = null!;

    /// <summary>The ways from the door to the beds, by the bed's number.</summary>
    public Dictionary<int, DoctorRoute> Routes { get; } = [];

    /// <summary>The bed of the doctor who is called next.</summary>
    public int ID_Bed;

    /// <summary>The doctor who was called last.</summary>
    public DoctorMovement? doctor;

    private readonly DoctorTeam[] _teams = [.. Enumerable.Range(0, MostSpecialities + 1).Select(static _ => new DoctorTeam())];

    /// <summary>Doctors in the ward, in the order in which they came.</summary>
    public List<DoctorMovement> _Doctor { get; } = [];

    /// <summary>The doctors for a sickness; nobody for a sickness that does not exist.</summary>
    public DoctorTeam Team(int sickness) => _teams[sickness is >= 1 and <= MostSpecialities ? sickness : 0];

    /// <summary>Before a level: everybody who is hired is free.</summary>
    public void LoadInfo()
    {
        for (var id = 1; id <= MostSpecialities; id++)
        {
            var record = GameData.GetDataDoctor(id);
            if (record.numDoctor < 1)
            {
                continue;
            }
            var team = _teams[id];
            (team.InUse, team.Hired) = (0, record.numDoctor);
            team.Genders.Clear();
            team.Genders.AddRange(record.IdGender ?? []);
        }
    }

    /// <summary>Sends a doctor to the bed <see cref="ID_Bed"/>.</summary>
    public void InsDoctor(int ID_Stick, int IdGender, int IdLight)
    {
        var movement = new DoctorMovement
        {
            ID_Stick = ID_Stick,
            IdGender = IdGender,
            ID_Doctor = IdLight,
            ID_Bed = ID_Bed,
            Route = Routes[ID_Bed],
        };
        doctor = movement;
        _Doctor.Add(movement);
        Object.Add(new SceneObject("Doctor") { DoctorMovement.MakeFigure(ID_Stick, IdGender), movement }.At(movement.Route.Home.LocalPosition));
    }

    /// <summary>The doctor called last is at the bed at once.</summary>
    public void SetDoctorOnBed() => doctor?.SetOnBed();

    public bool CheckHaveDoctorLeaving() => _Doctor.Exists(static doctor => doctor.isEnd);

    /// <summary>The doctor has left the door: his lamp turns red.</summary>
    public void OnLight(int ID_Stick, int ID_Doctor)
    {
    }

    /// <summary>The doctor is back: his lamp turns green.</summary>
    public void OffLight(int ID_Stick, int ID_Doctor)
    {
    }

    protected override void OnEnable() => Instance = this;
}
