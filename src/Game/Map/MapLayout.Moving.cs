/*
 * Turns marks of the village's drawing into walking people, crowds and vehicles. MakeMoving
 * chooses MakePerson, MakeCrowd or MakeRide by the entry a mark carries, and Fill then sets the
 * result down at that mark. MakeCarriers is separate: it loads the map for itself and returns
 * people who already stand in place. All of them get their steps from WayFrom, so the names of the
 * marks decide who goes where.
 */
namespace Lumaren.Game;

// Who walks and drives through the village.
internal sealed partial class MapLayout
{
    /// <summary>People on the map are smaller than those in the wards.</summary>
    private const float PersonSize = 0.75f;

    /// <param name="look">A skin, or several one over the other: "lady-rainford+umbrella-teal".</param>
    private static Figure MakeFigure(string look) => new("people", look.Split('+')) { Stands = true };

    private SceneObject MakePerson(Scenery.Mark mark)
    {
        var look = mark.Data["who"];
        var figure = MakeFigure(look);
        // A missing speed reads as 0, and 0 switches ranDomSpeed on, so leaving it out and writing
        // 0 mean the same.
        var speed = Number(mark, "speed", 0);
        var person = new SceneObject(mark.Name)
        {
            figure,
            new AnimCusMap(figure, WayFrom(mark))
            {
                Walks = look.Contains("doctor", StringComparison.Ordinal) ? Walks.OfDoctors : Walks.OfPeople,
                ranDomSpeed = speed == 0,
                _speedCus = speed,
                timeDelay = Number(mark, "delay", 0),
            },
            new ItemControlPerformance(figure),
        };
        // The whole look must match: "nurse" with a second skin after a plus gets no WornClothes,
        // while "doctor" above is found anywhere in the text.
        if (look == "nurse")
        {
            person.Add(new WornClothes(figure));
        }
        person.LocalScale = new Vector2(PersonSize);
        return person;
    }

    /// <summary>
    /// Three villagers who carry lucky boxes. They go to and fro beside the part of the strollers' way that lies before the hospital,
    /// one after the other, and before the decorations there, so that nothing hides them.
    /// </summary>
    public static IReadOnlyList<SceneObject> MakeCarriers(int hospital)
    {
        const float Aside = 0.95f;
        const float Apart = 0.08f;
        const float Pause = 9;
        var map = Scenery.Load("map" + hospital);
        // The first mark with a crowd decides; a map without one has no carriers.
        if (map.Marks.FirstOrDefault(static mark => mark.Data.ContainsKey("crowd")) is not { } crowd)
        {
            return [];
        }
        var way = new MapLayout(hospital).WayFrom(crowd);
        // The far end is the last step but one, so the way needs at least two steps; with fewer
        // the index throws.
        var (right, left) = (way[0].Place, way[^2].Place);
        return [.. crowd.Data["crowd"].Split(' ').Take(3).Select((look, i) =>
        {
            var aside = new Vector2(0, -Aside - Apart * i);
            // Neighbours start at opposite ends, each a little lower than the one before: carrier
            // 0 goes right to left at 0.95 below the way, carrier 1 left to right at 1.03, carrier
            // 2 right to left at 1.11. Their delays are 0, 9 and 18.
            var (from, to) = i % 2 == 0 ? (right + aside, left + aside) : (left + aside, right + aside);
            var figure = MakeFigure(look);
            var person = new SceneObject("Carrier" + (i + 1))
            {
                figure,
                new AnimCusMap(figure, [new(to), new(from)]) { ranDomSpeed = false, _speedCus = 0.6f, timeDelay = i * Pause },
                new ItemControlPerformance(figure),
                ItemSpawnAds.Make(),
            };
            person.LocalScale = new Vector2(PersonSize);
            return person.At(from);
        })];
    }

    private SceneObject MakeCrowd(Scenery.Mark mark)
    {
        var way = WayFrom(mark);
        // The spawner gets one function per look instead of finished people, so each call builds a
        // new stroller. A look written twice in the list has two entries.
        return new SceneObject(mark.Name)
        {
            new SpawnCusAnim([.. mark.Data["crowd"].Split(' ').Select<string, Func<SceneObject>>(look => () => MakeStroller(look))])
            {
                timeMin = 8,
                timeMax = 20,
            },
        };

        SceneObject MakeStroller(string look)
        {
            // With the mark at (3, 1), a step at (5, 1) becomes (2, 0). The shared way itself
            // stays unchanged, as each stroller gets a list of its own.
            var figure = MakeFigure(look);
            // They stand on the object that sends them, so their way begins at 0,0.
            var steps = way.Select(step => step with { Place = step.Place - mark.Position }).ToList();
            var person = new SceneObject(look)
            {
                figure, new AnimCusMap(figure, steps) { isDestroy = true }, new ItemControlPerformance(figure),
            };
            person.LocalScale = new Vector2(PersonSize);
            return person;
        }
    }

    private SceneObject MakeRide(Scenery.Mark mark)
    {
        var kind = mark.Data["ride"];
        var canvas = new Canvas { Stands = true, Order = (int)Number(mark, "order", 0) };
        var ride = new SceneObject(mark.Name)
        {
            new Group(),
            canvas,
            MakeBody(new Sprite(LocalPictures.Get("map/" + kind)), mark),
            new AnimCarMap(WayFrom(mark))
            {
                Turns = !kind.StartsWith("gondola", StringComparison.Ordinal),
                _speedCus = Number(mark, "speed", 1),
                timeDelay = Number(mark, "delay", 0),
            },
            new ItemControlPerformance(canvas),
        };
        // The ambulance alone keeps its full size; the other kinds shrink to the scale of people.
        switch (kind)
        {
            case "ambulance":
                ride.Add(new SceneObject("Siren") { new Sprite(Pictures.Get("map/glow")), new WindowLight() }.At(new(-0.37f, 1.34f)));
                break;
            case "sledge":
                // A sledge must name its rider, or this lookup throws. The rider is a child of the
                // ride, so it shrinks along with the sledge and needs no scale of its own.
                var rider = new Figure("people", mark.Data["rider"]);
                rider.Play(0, "Sit1");
                rider.Show("mood", "mood-cheer");
                ride.Add(new SceneObject("Rider") { rider }.At(new(0.06f, 0.1f)));
                ride.LocalScale = new Vector2(PersonSize);
                break;
            default:
                ride.LocalScale = new Vector2(PersonSize);
                break;
        }
        return ride;
    }

    /// <summary>Wings beat and boats rock while they go their way.</summary>
    private static SceneObject MakeBody(Sprite picture, Scenery.Mark mark)
    {
        var body = new SceneObject("Body") { picture };
        if (mark.Data.TryGetValue("moves", out var motion))
        {
            body.Add(new Liveliness(motion));
        }
        return body;
    }

    /// <summary>The way that begins at a mark: those after it whose names begin alike.</summary>
    private List<WayStep> WayFrom(Scenery.Mark start)
    {
        // Keeps the name up to and including its last hyphen: "walk-a-1" gives "walk-a-", which
        // "walk-a-2" shares. A name without a hyphen gives an empty beginning, which fits every
        // mark.
        var name = start.Name[..(start.Name.LastIndexOf('-') + 1)];
        // Steps follow the order of the marks in the map, not the numbers in their names, and a
        // match counts even if it stands before the start. Without "seconds" a step gets 0,
        // without "act" null.
        return [.. _map.Marks
            .Where(mark => mark != start && mark.Name.StartsWith(name, StringComparison.Ordinal))
            .Select(static mark => new WayStep(mark.Position, Number(mark, "seconds", 0), mark.Data.GetValueOrDefault("act")))];
    }
}
