using System.Globalization;

namespace Lumaren.Game;

/// <summary>Builds a hospital's ward from its drawing: furniture where it stands, stations, and the points of the nurse.</summary>
internal sealed class HospitalLayout
{
    private readonly int _hospital;
    private readonly Scenery _room;
    private readonly SceneObject[] _points;

    private HospitalLayout(int hospital)
    {
        _hospital = hospital;
        _room = Scenery.Load("hospital" + hospital);
        _points = [.. _room.Marks
            .Where(static mark => mark.Name.StartsWith("point-", StringComparison.Ordinal))
            .OrderBy(static mark => Number(mark.Name.AsSpan("point-".Length)))
            .Select(static mark => new SceneObject(mark.Name).At(mark.Position))];
    }

    /// <summary>The ward as one tree, not yet placed in the game.</summary>
    public static SceneObject Build(int hospital) => new HospitalLayout(hospital).Build();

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
            var thing = MakePiece(piece);
            layout.Add(thing);
            if (piece.Data.TryGetValue("station", out var id) && !piece.Data.ContainsKey("part"))
            {
                var station = MakeStation(Number(id));
                thing.Add(station);
                stations.Add(station);
            }
        }
        layout.Add(MakeNurse());
        return layout;
    }

    private static SceneObject MakePiece(Scenery.Piece piece) => new SceneObject(piece.Name)
    {
        new Sprite(Pictures.Get(piece.Picture)) { Order = piece.Order, Stands = true },
    }.At(piece.Position);

    private Devices MakeStation(int id)
    {
        var stand = _room.Marks.First(mark => mark.Name == $"stand-{id}");
        return new Devices { Id_Devices = id, _PointDevices = _points[Number(stand.Data["point"])] };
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
                    orders.Add(way.fromIndex, way.toIndex, Number(order));
                }
            }
        }
        var start = _room.Marks.First(static mark => mark.Name == "nurse-start");
        return new SceneObject("Nurse")
        {
            orders,
            new NurseController
            {
                _PstartNurse = _points.MinBy(point => Vector2.DistanceSquared(point.LocalPosition, start.Position))!,
                _List_Point = _points,
                _ListConnection = [.. ways],
                _NurseSetLayer = orders,
            },
        };
    }
}
