/*
 * Sets up the patients' controller with its points, chairs and comforts, all found by name in the
 * drawing. A missing mark or chair throws while the ward is built. MakeComfort and the chairs read
 * _things, so this has to run after Build has made the furniture.
 */
namespace Lumaren.Game;

// Where patients come in, wait and go out.
internal sealed partial class HospitalLayout
{
    private const int WaitingPlaces = 6;

    private SceneObject MakePatients()
    {
        // Comforts are sorted as numbers, not as text, so 10 comes after 2, and pieces that share
        // a number become one comfort.
        var comforts = _room.Pieces.Where(static piece => piece.Data.ContainsKey("comfort"))
            .GroupBy(static piece => Number(piece.Data["comfort"])).OrderBy(static comfort => comfort.Key)
            .Select(MakeComfort).ToArray();
        var patients = new CusController
        {
            _NextPoint = [.. Enumerable.Range(0, WaitingPlaces).Select(MakeWaitingPlace)],
            _PointChair = [Place("seat-0"), Place("seat-1")],
            _Chair = [Thing("waiting-chair-0"), Thing("waiting-chair-1")],
            _Patience = comforts,
            _pointIns = Place("arrive"),
            _pointIn = Place("enter"),
            _PointOut = Place("exit"),
            _PointOutQK = Place("checkup-aside"),
            _OffPointQK = Number(Mark("checkup-aside").Data["then"]),
            _OffPoint = [.. Enumerable.Range(0, WaitingPlaces + 1).Select(i => Place($"wayout-{i}"))],
        };
        var all = new SceneObject("Patients") { patients };
        foreach (var comfort in comforts)
        {
            all.Add(comfort);
        }
        return all;
    }

    private SceneObject MakeComfort(IEnumerable<Scenery.Piece> pieces)
    {
        var comfort = new SceneObject("Comfort");
        foreach (var piece in pieces)
        {
            comfort.Add(_things[piece]);
        }
        return comfort;
    }

    /// <summary>
    /// Place gives back the same spot for the same name, so a second call with one number would
    /// hang a second CusPoint on it.
    /// </summary>
    private CusPoint MakeWaitingPlace(int number)
    {
        var point = new CusPoint { idPoint = number };
        Place($"place-{number}").Add(point);
        return point;
    }
}
