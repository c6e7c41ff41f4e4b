/*
 * Builds the doctors and, where the drawing has an ambulance, the emergency object. Build calls
 * both once the furniture is in _things, because MakeLeaf hangs each door leaf on a piece found
 * there by name.
 */
namespace Lumaren.Game;

// The doctors' door, and their ways to the beds.
internal sealed partial class HospitalLayout
{
    private const int StopsToBed = 5;

    private SceneObject MakeDoctors()
    {
        var doctors = new DoctorController { Door = [MakeLeaf("doctors-door-left"), MakeLeaf("doctors-door-right")] };
        // Beds are tried from 1 until one has no mark for its first stop, so a gap in the
        // numbering ends the search. A bed with a first stop needs all five, or Place throws.
        for (var bed = 1; _room.Marks.Any(mark => mark.Name == WayTo(bed, 1)); bed++)
        {
            doctors.Routes[bed] = new(
                Place("doctor-home"), Place("doctor-door"), Place("doctor-before-door"),
                [.. Enumerable.Range(1, StopsToBed).Select(stop => Place(WayTo(bed, stop)))]);
        }
        return new SceneObject("Doctors") { doctors, doctors.Board.At(Place("duty-board").LocalPosition) };
    }

    private static string WayTo(int bed, int stop) => $"doctor-{StationNumber.FirstBed - 1 + bed}-{stop}";

    /// <summary>Ambulances come where the ward has a door for them.</summary>
    private SceneObject? MakeEmergencies() => _room.Pieces.Any(static piece => piece.Name == "ambulance")
        ? new SceneObject("Emergencies")
        {
            new DevicesSOS { Door = [MakeLeaf("emergency-door-left"), MakeLeaf("emergency-door-right")], Ambulance = Thing("ambulance") },
        }
        : null;

    private DoorLeaf MakeLeaf(string name)
    {
        var leaf = new DoorLeaf();
        Thing(name).Add(leaf);
        return leaf;
    }
}
