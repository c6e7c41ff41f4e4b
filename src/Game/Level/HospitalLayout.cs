using System.Globalization;

namespace Lumaren.Game;

/// <summary>Builds a hospital's ward from its drawing: furniture where it stands, stations, and the points of the nurse.</summary>
internal sealed partial class HospitalLayout
{
    private const string NurseStart = "nurse-start";

    /// <summary>The draw order of what hangs there.</summary>
    private const int OnWall = -900;

    private readonly int _hospital;
    private readonly Scenery _room;
    private readonly SceneObject[] _points;
    private readonly SceneObject _places = new("Places");
    private readonly Dictionary<Scenery.Piece, SceneObject> _things = [];

    private HospitalLayout(int hospital, Scenery room)
    {
        _hospital = hospital;
        _room = room;
        _points = [.. _room.Marks
            .Where(static mark => mark.Name.StartsWith("point-", StringComparison.Ordinal))
            .OrderBy(static mark => Number(mark.Name.AsSpan("point-".Length)))
            .Select(static mark => new SceneObject(mark.Name).At(mark.Position))];
    }

    /// <summary>The ward as one tree, not yet placed in the game.</summary>
    public static SceneObject Build(int hospital, Scenery room) => new HospitalLayout(hospital, room).Build();

    private static int Number(ReadOnlySpan<char> text) => int.Parse(text, CultureInfo.InvariantCulture);

    private SceneObject Build()
    {
        var stations = new DevicesController();
        var layout = new SceneObject("Hospital" + _hospital) { stations };
        var points = new SceneObject("Points");
        foreach (var point in _points)
        {
            points.Add(point);
        }
        layout.Add(points);
        foreach (var piece in _room.Pieces)
        {
            layout.Add(_things[piece] = Liveliness.Make(piece));
        }
        AddStations(stations);
        if (_sterilizers is [var may1, var may2])
        {
            stations.Add(may1);
            layout.Add(new SceneObject("Sterilization") { new SterilizationArea(may1, may2) });
        }
        layout.Add(MakePharmacy(stations));
        layout.Add(MakePatients());
        layout.Add(MakeDoctors());
        if (MakeEmergencies() is { } emergencies)
        {
            layout.Add(emergencies);
        }
        if (PositionOf("clock") is { } clock)
        {
            layout.Add(new SceneObject("Clock") { new WallClock { Order = OnWall } }.At(clock));
        }
        layout.Add(_places);
        layout.Add(MakeNurse());
        // The level gets the patients ready as soon as it is there, so they have to be there first.
        layout.Add(new SceneObject("Level") { new GameController(), new HintHand() });
        return layout;
    }

    private Scenery.Mark Mark(string name) => _room.Marks.FirstOrDefault(mark => mark.Name == name)
        ?? throw new InvalidDataException($"The drawing of hospital {_hospital} has no mark \"{name}\".");

    /// <summary>Where a mark is that not every room has.</summary>
    private Vector2? PositionOf(string mark) => _room.Marks.FirstOrDefault(other => other.Name == mark)?.Position;

    /// <summary>A piece of furniture by its name in the drawing.</summary>
    private SceneObject Thing(string name) => _things.First(thing => thing.Key.Name == name).Value;

    /// <summary>The named place in the room, with its draw order; asked for twice, it is the same.</summary>
    private Spot Place(string name)
    {
        if (_places.Find(name) is Spot known)
        {
            return known;
        }
        var mark = Mark(name);
        var spot = new Spot(name, mark.Data.TryGetValue("order", out var order) ? Number(order) : 0);
        _places.Add(spot.At(mark.Position));
        return spot;
    }

    /// <summary>Ways of the room's own are told at the places where the nurse sets off.</summary>
    private NursePointHos MakeRoutes()
    {
        var routes = new NursePointHos();
        foreach (var mark in _room.Marks)
        {
            if (mark.Data.TryGetValue("routes", out var all))
            {
                routes.Add(mark.Name == NurseStart ? 0 : Number(mark.Name.AsSpan("stand-".Length)), all);
            }
        }
        return routes;
    }

    private StairAnimation? MakeStairs()
    {
        foreach (var (piece, thing) in _things)
        {
            if (piece.Data.GetValueOrDefault("stairs")?.Split('-') is [var foot, var top])
            {
                var stairs = new StairAnimation(Number(foot), Number(top));
                thing.Add(stairs);
                return stairs;
            }
        }
        return null;
    }

    private SceneObject MakeNurse()
    {
        var orders = new NurseSetLayer();
        var ways = new List<NodeConnection>();
        foreach (var line in _room.Lines)
        {
            if (line.Name.Split('-') is ["path", var from, var to])
            {
                var way = new NodeConnection(Number(from), Number(to));
                ways.Add(way);
                if (line.Data.TryGetValue("order", out var order))
                {
                    orders.Add(way.fromIndex, way.toIndex, Number(order), isOneWay: line.Data.ContainsKey("one-way"));
                }
            }
        }
        return new SceneObject("Nurse")
        {
            orders,
            new NurseController
            {
                _PstartNurse = Place(NurseStart),
                _List_Point = _points,
                _ListConnection = [.. ways],
                _NurseSetLayer = orders,
                _NursePointHos = MakeRoutes(),
                animThang = MakeStairs(),
            },
        };
    }
}
