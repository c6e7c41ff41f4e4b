/*
 * Turns a PinDrawing into a "Level" object that holds the "Play" child and the PullPinBase which
 * runs it. Build sets up walls, baskets, bins, ground, poppers and pins, then Fill gives the heart
 * its pins, pictures, places and two factories; the falling things are made later, when the heart
 * calls those factories. Positions are in world units for bodies and objects, but in art pixels
 * inside boxes, with Picture.UnitsPerPixel between the two. Look and CaveBox also serve
 * PinMiniature, which draws the same level as a photo.
 */
namespace Lumaren.Game;

/// <summary>Builds a pin level from its drawing.</summary>
public static class PinLayout
{
    // What things learn from whatever they touch.
    public const string Floor = "Floor";
    /// <summary>
    /// Shared by the bins and the ground, so by tag alone a thing cannot tell one from the other.
    /// </summary>
    public const string FloorFake = "FloorFake";
    public const string Wall = "Wall";

    private const float ItemRadius = 0.26f;

    // What lies before what.
    private const int InGoal = -10;
    private const int Pin = 5;
    /// <summary>
    /// The front of a basket or bin. PinHeap draws its layers at -5 to -3, between the back at -10
    /// and this, so that the heap seems to lie inside.
    /// </summary>
    private const int Goal = 10;
    private const int Walls = 20;

    /// <summary>Levels in which the nurse fetches what has landed.</summary>
    [Template("Prefabs/MiniGamePullPin/Mode_1/GamePlayLv", Last = 11)]
    internal static SceneObject First(int level) => Build(PinDrawing.Load(level), new PullPinGamePlay());

    /// <summary>Levels in which she stands by.</summary>
    [Template("Prefabs/MiniGamePullPin/Mode_2/GamePlayLv", Last = 20)]
    internal static SceneObject Second(int level) => Build(PinDrawing.Load(level), new PullPinGamePlayType2());

    /// <summary>
    /// The two kinds of level differ here only in the heart that is passed in; it must be a new
    /// one, as Fill writes this level's state into it.
    /// </summary>
    private static SceneObject Build(PinDrawing drawing, PullPinBase heart)
    {
        var play = new SceneObject("Play");
        play.Add(PinCabinet.Back(drawing));
        play.Add(PinCabinet.Beam(drawing));
        play.Add(Scene("Walls", Walls, new PinWalls(drawing.Walls, drawing.WallColour)));
        // The picture of all walls is a single canvas, so that their rims merge, but each wall
        // gets a body of its own. Thickness is in art pixels and has to be scaled to world units
        // for it.
        foreach (var wall in drawing.Walls)
        {
            play.Add(Solid(wall, Wall, PinWalls.Thickness * Picture.UnitsPerPixel));
        }
        foreach (var mark in drawing.Marks("basket"))
        {
            play.Add(Bowl(mark, "pins/basket", 2.1f, Floor));
        }
        foreach (var mark in drawing.Marks("bin"))
        {
            play.Add(Bowl(mark, "pins/bin", 1.7f, FloorFake));
        }
        // Whatever misses them is lost on the ground.
        play.Add(new SceneObject("Ground") { new Body(Outline.Box(40, 1)) { Tag = FloorFake, Friction = 1 } }.At(0, -5));
        foreach (var mark in drawing.Marks("popper"))
        {
            play.Add(Popper(mark));
        }
        // The array is needed because the pins are used twice: a lazy query would run again for
        // Fill and give the heart crossbars of a second set that is not in the scene.
        var pins = drawing.Pins.Select(PinObject).ToArray();
        Array.ForEach(pins, play.Add);
        var level = new SceneObject("Level") { play };
        // Filled before it joins the level, since the heart's OnStart hides _gp and reads lstPin
        // through SetClick.
        Fill(heart, drawing, play, [.. pins.Select(static pin => pin.Get<PullPinCrossbar>()!)]);
        level.Add(heart);
        return level;
    }

    private static void Fill(PullPinBase level, PinDrawing drawing, SceneObject play, PullPinCrossbar[] pins)
    {
        var (real, other) = (drawing.Marks("real"), drawing.Marks("fake"));
        // The id of the first "real" mark holds for all real things of the level, whichever mark
        // they drop from. A drawing therefore needs at least one such mark.
        var id = (int)real[0].Number("id", PullPinItem.Real);
        (level._gp, level.lstPin) = (play, pins);
        level.objReal = (look, place) => Item(look, place, id, PullPinItem.Tag);
        level.objFake = static (look, place) => Item(look, place, PullPinItem.Other, PullPinItem.FakeTag);
        (level._sprItemReal, level._sprItemFake) = (Looks("items"), Looks("others"));
        // Wish falls back to the first picture, so the drawing has to name at least one under
        // "items".
        level._sprItemOrder = Wish(level._sprItemReal);
        (level.spawnPosReal, level.spawnPos) = (Places(real), Places(other));
        (level.speedItem, level.speedJumpItem) = (drawing.Patient.Number("push"), drawing.Patient.Number("throw"));
        // Just the first "hurry" mark counts. The sign starts hidden until SetClick shows it;
        // without a mark addSpeed stays null, which SetClick allows for.
        if (drawing.Marks("hurry") is [var hurry, ..])
        {
            level.addSpeed = new SceneObject("Hurry") { new Sprite(Pictures.Get("pins/hurry")) { Order = Walls + 2 } }.At(hurry.Position);
            level.addSpeed.Active = false;
            play.Add(level.addSpeed);
        }

        Picture[] Looks(string what) => [.. drawing.Pictures(what).Select(static name => Pictures.Get("pins/" + name))];
        static Vector2[] Places(IReadOnlyList<Scenery.Mark> marks) => [.. marks.Select(static mark => mark.Position)];
    }

    /// <summary>What the patient asks for. Where several things help him, two of them say so.</summary>
    private static Picture Wish(Picture[] looks) => looks is [var one, var other, ..]
        ? (one with { Bounds = default, Regions = [] }).With(one, new(-17, 11)).With(other, new(14, -11))
        : looks[0];

    /// <summary>
    /// Wanted and other things share the same body and differ in picture, id and tag, so they fall
    /// and roll alike.
    /// </summary>
    private static SceneObject Item(Picture look, Vector2 place, int id, string tag) => new SceneObject("Item")
    {
        new Sprite(look),
        new Body(Outline.Circle(ItemRadius)) { Falls = true, Tag = tag, Bounce = 0.15f, Friction = 0.05f },
        new PullPinItem(id),
    }.At(place);

    private static SceneObject Popper(Scenery.Mark mark) => new SceneObject("Popper")
    {
        new Sprite(Pictures.Get("pins/popper")),
        new Body(Outline.Circle(0.27f)) { Falls = true, Tag = PullPinTNT.Tag, Friction = 0.05f, StaysUpright = true },
        new PullPinTNT(),
        new SceneObject("Fuse") { new Sprite(Pictures.Get("pins/fuse")), new Wheel() }.At(0.06f, 0.4f),
    }.At(mark.Position);

    /// <summary>What is seen of a pin or a toggle, lying where its drawing has it.</summary>
    public static Box Look(Scenery.Line line)
    {
        var (from, way) = (line.From / Picture.UnitsPerPixel, (line.To - line.From) / Picture.UnitsPerPixel);
        var isToggle = IsToggle(line);
        // Pearl or round end before the line, the tip beyond it.
        var (before, beyond, height) = isToggle ? (22, 22, 44) : (36, 2, 72);
        // Shifts the picture by half the difference of its two ends. A pin 200 long is 238 wide
        // and moves 17 back towards the pearl, so it reaches from -36 to 202; a toggle has equal
        // ends and stays centred. The line must have a length, or Normalize yields no direction.
        var middle = from + way / 2 + Vector2.Normalize(way) * (beyond - before) / 2;
        return new Box("Picture", (way.Length() + before + beyond, height), (middle.X, middle.Y)) { new Image(isToggle ? "pins/toggle" : "pins/pin") }.Turned(way);
    }

    /// <summary>
    /// A line without a kind is a pin; any kind but Pin makes it a toggle.
    /// </summary>
    private static bool IsToggle(Scenery.Line line) => (int)line.Number("kind", PullPinCrossbar.Pin) != PullPinCrossbar.Pin;

    private static SceneObject PinObject(Scenery.Line line)
    {
        var length = Vector2.Distance(line.From, line.To);
        // Picture, body and tap shape are laid along the x axis from the origin, and the whole
        // object is turned once at the end; passing the real line to Look would turn the picture
        // twice. The copy keeps the line's data, so a toggle still looks like one. The tap shape
        // runs from 0.5 before the pearl to 0.1 past the tip.
        var level = line with { From = Vector2.Zero, To = new(length, 0) };
        var thing = new SceneObject(line.Name)
        {
            new PullPinCrossbar(line),
            Scene("Look", Pin, Look(level)),
            new Body(Outline.Box(length, IsToggle(line) ? 0.34f : 0.18f, new(length / 2, 0))) { Tag = PullPinCrossbar.Tag, Friction = 0.05f },
            new TapShape(Outline.Box(length + 0.6f, 0.8f, new(length / 2 - 0.2f, 0))),
        }.At(line.From);
        if (IsToggle(line))
        {
            // Sits at the object's origin, which is line.From and the point a toggle turns about,
            // and is drawn over the walls.
            thing.Add(new SceneObject("Bolt") { new Sprite(Pictures.Get("pins/toggle-bolt")) { Order = Walls + 1 } });
        }
        return thing.Turned(line.To - line.From);
    }

    /// <summary>Basket or bin: things fall between its two halves, and what is felt lies at its bottom.</summary>
    private static SceneObject Bowl(Scenery.Mark mark, string picture, float width, string tag)
    {
        var bowl = new SceneObject(mark.Name)
        {
            new SceneObject("Back") { new Sprite(Pictures.Get(picture + "-back")) { Order = InGoal } },
            new SceneObject("Front") { new Sprite(Pictures.Get(picture)) { Order = Goal } },
            new SceneObject("Bottom") { new Body(Outline.Box(width - 0.3f, 0.2f)) { Tag = tag } }.At(0, 0.02f),
            Side(-1),
            Side(1),
        }.At(mark.Position);
        if (tag == Floor)
        {
            bowl.Add(new PinHeap());
            // The sides end at 0.8, so this zone lies just above them and carries the same tag as
            // the bottom.
            bowl.Add(new SceneObject("Rim") { new Body(Outline.Box(width - 0.3f, 0.04f)) { Tag = tag, IsZone = true } }.At(0, 0.95f));
        }
        return bowl;

        SceneObject Side(int way) => new SceneObject("Side") { new Body(Outline.Box(0.1f, 0.8f)) }.At(way * width / 2, 0.4f);
    }

    private static SceneObject Solid(Scenery.Line line, string tag, float width)
    {
        var (half, round) = (Vector2.Distance(line.From, line.To) / 2, width / 2);
        // Cuts the corners so that the ends are nearly round. With a length of 4 and a width of 1
        // the straight part ends at 2 and the tip at 2.35.
        var corner = round * 0.7f;
        return new SceneObject(line.Name)
        {
            new Body(Outline.Polygon(
                new(half, round), new(half + corner, corner), new(half + corner, -corner), new(half, -round),
                new(-half, -round), new(-half - corner, -corner), new(-half - corner, corner), new(-half, round)))
            {
                Tag = tag, Friction = 0.05f,
            },
        }.At((line.From + line.To) / 2).Turned(line.To - line.From);
    }

    public static Box CaveBox(Scenery.Line cave)
    {
        // The corners may come in any order: (1, 3) and (4, 1) give a size of 3 by 2 around (2.5,
        // 2), before scaling to art pixels.
        var (size, middle) = (Vector2.Abs(cave.To - cave.From) / Picture.UnitsPerPixel, (cave.From + cave.To) / 2 / Picture.UnitsPerPixel);
        return new Box("Cave", (size.X, size.Y), (middle.X, middle.Y)) { new Image("pins/cave") };
    }

    private static WorldCanvas Scene(string name, int order, params ReadOnlySpan<Box> boxes)
    {
        // The Group is what PullPinCrossbar.Pull looks for to fade a pin out; without it that
        // search finds nothing to fade.
        var canvas = new WorldCanvas(name, (0, 0), order: order) { new Group() };
        foreach (var box in boxes)
        {
            canvas.Add(box);
        }
        return canvas;
    }
}
