namespace Lumaren.Game;

/// <summary>Knows which doctors are hired and which are free, sends them to the beds and opens the door for them.</summary>
public sealed partial class DoctorController : Component
{
    /// <summary>Sicknesses, and the doctors for each, are counted from 1 to this.</summary>
    public const int Specialities = 5;

    private readonly DoctorTeam[] _teams = [.. Enumerable.Range(0, Specialities + 1).Select(static _ => new DoctorTeam())];

    public static DoctorController Instance { get; private set; } = null!;

    /// <summary>The ways from the door to the beds, by the bed's number.</summary>
    public Dictionary<int, DoctorRoute> Routes { get; } = [];

    /// <summary>Tells the player who is free.</summary>
    public DutyBoard Board { get; } = new();

    /// <summary>Doctors in the ward, in the order in which they came.</summary>
    public List<DoctorMovement> _Doctor { get; } = [];

    /// <summary>The doctors for a sickness; nobody for a sickness that does not exist.</summary>
    public DoctorTeam Team(int sickness) => _teams[sickness is >= 1 and <= Specialities ? sickness : 0];

    /// <summary>Before a level: everybody who is hired is free.</summary>
    public void LoadInfo()
    {
        for (var id = 1; id <= Specialities; id++)
        {
            _teams[id].Gather(GameData.GetDataDoctor(id));
            Board.Show(id, _teams[id]);
        }
    }

    /// <summary>Sends the next free doctor of a speciality to a bed.</summary>
    public DoctorMovement InsDoctor(int ID_Stick, int ID_Bed)
    {
        var gender = Team(ID_Stick).Next();
        Board.Show(ID_Stick, Team(ID_Stick));
        var doctor = new DoctorMovement { ID_Stick = ID_Stick, IdGender = gender, ID_Bed = ID_Bed, Route = Routes[ID_Bed] };
        _Doctor.Add(doctor);
        Object.Add(new SceneObject("Doctor")
        {
            DoctorMovement.MakeFigure(ID_Stick, gender),
            doctor,
            new QuickShoes(),
        }.At(doctor.Route.Home.LocalPosition));
        return doctor;
    }

    /// <summary>The doctor is back at the door and can be called again.</summary>
    public void TakeBack(DoctorMovement doctor)
    {
        Team(doctor.ID_Stick).TakeBack(doctor.IdGender);
        Board.Show(doctor.ID_Stick, Team(doctor.ID_Stick));
    }

    protected override void OnEnable()
    {
        Instance = this;
        LoadInfo();
    }
}
