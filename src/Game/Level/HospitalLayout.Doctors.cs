namespace Lumaren.Game;

// The doctors' door, and their ways to the beds.
internal sealed partial class HospitalLayout
{
    private const int StationsBeforeBeds = 14;

    private SceneObject MakeDoctors()
    {
        var doctors = new DoctorController { Door = [MakeLeaf("doctors-door-left"), MakeLeaf("doctors-door-right")] };
        foreach (var way in _room.Marks.GroupBy(static mark => mark.Name[..mark.Name.LastIndexOf('-')]))
        {
            if (way.Key.Split('-') is ["doctor", var station] && int.TryParse(station, out var id))
            {
                doctors.Routes[id - StationsBeforeBeds] = new(
                    Place("doctor-home"), Place("doctor-door"), Place("doctor-before-door"),
                    [.. way.OrderBy(static mark => mark.Name, StringComparer.Ordinal).Select(mark => Place(mark.Name))]);
            }
        }
        return new SceneObject("Doctors") { doctors };
    }

    private DoorLeaf MakeLeaf(string name)
    {
        var leaf = new DoorLeaf();
        _things.First(thing => thing.Key.Name == name).Value.Add(leaf);
        return leaf;
    }
}
