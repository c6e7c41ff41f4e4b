using System.Globalization;

namespace Lumaren.Game;

/// <summary>Builds the village around a hospital from its drawing, and all that moves in it.</summary>
internal sealed partial class MapLayout
{
    private readonly int _hospital;
    private readonly Scenery _map;

    private MapLayout(int hospital) => (_hospital, _map) = (hospital, Scenery.Load("map" + hospital));

    /// <summary>Adds the village to the object that is dragged.</summary>
    public static void Fill(SceneObject village, int hospital) => new MapLayout(hospital).Fill(village);

    /// <summary>How large the light at a mark is.</summary>
    public static float SizeOf(Scenery.Mark light) => Number(light, "size", 1);

    private static float Number(Scenery.Mark mark, string name, float usual) =>
        mark.Data.TryGetValue(name, out var text) ? float.Parse(text, CultureInfo.InvariantCulture) : usual;

    private void Fill(SceneObject village)
    {
        foreach (var piece in _map.Pieces)
        {
            village.Add(MakePiece(piece));
        }
        foreach (var mark in _map.Marks)
        {
            if (MakeMoving(mark) is { } thing)
            {
                village.Add(thing.At(mark.Position));
            }
        }
        village.Add(MakeLights());
        foreach (var line in _map.Lines.Where(static line => line.Data.ContainsKey("decor")))
        {
            village.Add(MakeString(line));
        }
        village.Add(new SceneObject("Sky") { new DecorEvent(DecorEvent.Weather) });
        if (Weather.KindOf(_hospital) is var weather and not WeatherKind.Heat)
        {
            village.Add(new SceneObject("Weather") { new Snowfall(isRain: weather == WeatherKind.Rain) { Order = 2000 } });
        }
    }

    private static SceneObject MakePiece(Scenery.Piece piece)
    {
        var thing = Liveliness.Make(piece);
        if (piece.Data.GetValueOrDefault("part") == "cloud")
        {
            thing.Add(new DriftingCloud());
        }
        return thing;
    }

    /// <summary>What lives at a mark; nothing at one that only belongs to somebody's way.</summary>
    private SceneObject? MakeMoving(Scenery.Mark mark) => mark.Name.Split('-')[0] switch
    {
        "bell" => new SceneObject(mark.Name) { new Sprite(Pictures.Get("map/bell")) { Order = 1 }, new SwingingBell() },
        "smoke" => MakeSmoke(mark.Name),
        _ when mark.Data.ContainsKey("who") => MakePerson(mark),
        _ when mark.Data.ContainsKey("crowd") => MakeCrowd(mark),
        _ when mark.Data.ContainsKey("ride") => MakeRide(mark),
        _ when mark.Data.TryGetValue("decor", out var decor) => new SceneObject(mark.Name) { new DecorEvent(decor) },
        _ => null,
    };

    /// <summary>Hangs what a festival strings up between two points.</summary>
    private static SceneObject MakeString(Scenery.Line line)
    {
        const float Drawn = 5.2f;
        var way = line.To - line.From;
        var place = new SceneObject(line.Name) { new DecorEvent(line.Data["decor"]) }.At((line.From + line.To) / 2);
        (place.LocalAngle, place.LocalScale) = (float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)), new(way.Length() / Drawn));
        return place;
    }

    private static SceneObject MakeSmoke(string name) => new(name)
    {
        new Particles("map/puff")
        {
            Loops = true,
            Rate = 0.7f,
            Life = (4, 6),
            Speed = (18, 30),
            Direction = (62, 84),
            Spin = (-12, 12),
            Sizes = [0.35f, 1, 1.5f],
            Colours = [Colour.White, Colour.White, Colour.Clear],
            Order = 1,
        },
    };

    /// <summary>The lights of all windows: they lie on the houses, and behind everybody who stands before these.</summary>
    private SceneObject MakeLights()
    {
        // Where the houses end and the street begins.
        var street = new Vector2(0, -0.82f);
        var lights = new SceneObject("Lights") { new Canvas { Stands = true } };
        foreach (var mark in _map.Marks.Where(static mark => mark.Name.StartsWith("light-", StringComparison.Ordinal)))
        {
            var light = new SceneObject(mark.Name) { new Sprite(Pictures.Get("map/glow")), new WindowLight() };
            light.LocalScale = new Vector2(SizeOf(mark));
            lights.Add(light.At(mark.Position - street));
        }
        return lights.At(street);
    }
}
