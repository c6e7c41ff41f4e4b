namespace Lumaren.Game;

/// <summary>
/// The board on the wall with the badges of the doctors who work here. Each doctor has a lamp: green when free, red when out.
/// </summary>
public sealed class DutyBoard : WorldCanvas
{
    private const int Specialities = 5;
    private const int MostDoctors = 2;

    private static readonly (float X, float Y)[] s_places = [(-39, 15), (0, 15), (39, 15), (-20, -17), (19, -17)];

    private readonly Icon[] _badges = new Icon[Specialities];
    private readonly Image[,] _lamps = new Image[Specialities, MostDoctors];

    public DutyBoard() : base("DutyBoard", (118, 70), order: -1)
    {
        for (var i = 0; i < Specialities; i++)
        {
            _badges[i] = new Icon(OrderPictures.OfSickness(i + 1), size: 32, at: s_places[i]);
            for (var doctor = 0; doctor < MostDoctors; doctor++)
            {
                _lamps[i, doctor] = new Image("orders/lamp");
                _badges[i].Add(new Box("Lamp", (12, 12), at: (13, doctor == 0 ? -10 : 8)) { _lamps[i, doctor] });
            }
            Add(_badges[i]);
        }
    }

    public void Show(int speciality, DoctorTeam team)
    {
        _badges[speciality - 1].Active = team.Hired > 0;
        for (var doctor = 0; doctor < MostDoctors; doctor++)
        {
            var lamp = _lamps[speciality - 1, doctor];
            lamp.Object.Active = doctor < team.Hired;
            lamp.Colour = doctor < team.Hired - team.InUse ? Palette.Leaf : Palette.Rose;
        }
    }
}
