namespace Lumaren.Game;

/// <summary>
/// The board on the wall with a badge for each doctor who works here. Whoever is free has a tick; whoever is out is pale.
/// </summary>
public sealed class DutyBoard : WorldCanvas
{
    /// <summary>So many can work in one speciality.</summary>
    public const int MostDoctors = 2;

    private const float Pale = 0.4f;

    /// <summary>The square around the tick, in sizes of the badge.</summary>
    private const float TickSize = 1.5f;

    /// <summary>So many large badges fit; more are smaller.</summary>
    private const int MostLarge = 6;

    private readonly Icon[] _badges = new Icon[DoctorController.Specialities * MostDoctors];
    private readonly Icon[] _ticks = new Icon[DoctorController.Specialities * MostDoctors];

    public DutyBoard() : base("DutyBoard", (118, 60), order: -1)
    {
        for (var i = 0; i < _badges.Length; i++)
        {
            _badges[i] = new Icon(OrderPictures.OfSickness(i / MostDoctors + 1)) { Active = false };
            _ticks[i] = new Icon("orders/free");
            Add(_badges[i]);
            Add(_ticks[i]);
        }
    }

    public void Show(int speciality, DoctorTeam team)
    {
        for (var doctor = 0; doctor < MostDoctors; doctor++)
        {
            var i = (speciality - 1) * MostDoctors + doctor;
            var isFree = doctor < team.Hired - team.InUse;
            _badges[i].Active = doctor < team.Hired;
            _ticks[i].Active = isFree;
            ((IColoured)_badges[i].Image).Opacity = isFree ? 1 : Pale;
        }
        Arrange();
    }

    /// <summary>Two rows, filled from the left.</summary>
    private void Arrange()
    {
        var count = _badges.Count(static badge => badge.Active);
        var (columns, pitch, size) = count <= MostLarge ? (3, 37, 38) : (5, 23, 29);
        var next = 0;
        for (var i = 0; i < _badges.Length; i++)
        {
            if (_badges[i].Active)
            {
                var place = new Vector2((next % columns - (columns - 1) / 2f) * pitch, next / columns == 0 ? 14 : -14);
                (_badges[i].At, _badges[i].Size) = (place, new(size));
                (_ticks[i].At, _ticks[i].Size) = (place + new Vector2(size, -size) * 0.24f, new(size * TickSize));
                next++;
            }
        }
    }
}
