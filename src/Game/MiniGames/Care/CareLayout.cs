/*
 * Puts a care level together as one scene: surgery, patient, tray and a look for each spot, then
 * the controls its script asks for. Build makes the looks in the order of the spots, so one index
 * finds a spot and its look. With script 0 AddTools chains tools to be dragged; otherwise
 * AddPoints lays down places to be tapped.
 */
namespace Lumaren.Game;

/// <summary>Builds a care level from its drawing.</summary>
public static class CareLayout
{
    internal const string Level = "Prefabs/MiniGame/MiniGame";

    [Template(Level, Last = CareDrawing.Levels)]
    internal static SceneObject Build(int level)
    {
        var drawing = CareDrawing.Load(level);
        // Made into an array at once, or each pass would create new looks, and the tools would
        // change others than those in the scene.
        var looks = drawing.Spots.Select(static spot => new CareLook(spot)).ToArray();
        var room = new SceneObject("Level")
        {
            Backdrop.In(Scenery.Load("surgery")),
            new SceneObject("Patient") { new CarePatient(drawing) },
            new SceneObject("Tray") { new CareTray(drawing) },
        };
        foreach (var (spot, look) in drawing.Spots.Zip(looks))
        {
            room.Add(new SceneObject("Look") { look }.At(spot.Place));
        }
        if (drawing.Script == 0)
        {
            AddTools(room, drawing, looks);
        }
        else
        {
            AddPoints(room, drawing, looks);
        }
        return room;
    }

    private static void AddPoints(SceneObject room, CareDrawing drawing, CareLook[] looks)
    {
        var points = drawing.Spots.Select(spot => Script(drawing.Script, spot)).ToArray();
        var manager = new MiniGameManager(drawing, points);
        foreach (var (i, point) in points.Index())
        {
            point.Bind(looks[i], drawing);
            var place = new SceneObject("Point") { point }.At(drawing.Spots[i].Place);
            place.Active = !drawing.Spots[i].IsLater;
            room.Add(place);
        }
        room.Add(new MiniGamePlayControllerOld(manager.Tools));
        room.Add(manager);
    }

    /// <summary>
    /// Numbers other than 1 to 4 get the fifth script; 0 does not come here, as Build sends it to
    /// AddTools.
    /// </summary>
    private static PointClickBase Script(int number, CareSpot spot) => number switch
    {
        1 => new ClickPointMiniGame(spot),
        2 => new ClickPointMiniGame2(spot),
        3 => new ClickPointMiniGame3(spot),
        4 => new ClickPointMiniGame4(spot),
        _ => new ClickPointMiniGame5(spot),
    };

    /// <summary>Each round goes over all places that have a tool for it, and is a step of the treatment.</summary>
    private static void AddTools(SceneObject room, CareDrawing drawing, CareLook[] looks)
    {
        // A list that is too short counts like a null entry. Every round needs at least one spot,
        // because the bar takes its picture from the first.
        var rounds = Enumerable.Range(0, drawing.Spots.Max(static spot => spot.Tools.Length))
            .Select(round => drawing.Spots.Index().Where(spot => spot.Item.Tools.ElementAtOrDefault(round) is not null).ToArray()).ToArray();
        room.Add(new MiniGamePlayController());
        SceneObject? next = null;
        // Goes backwards because each tool is given the one that follows it. With tools "a b" on
        // spot 0 and "a" on spot 1, it makes b for 0, a for 1, a for 0; b gets null and so ends
        // the treatment.
        foreach (var (round, spots) in rounds.Index().Reverse())
        {
            foreach (var (i, spot) in spots.Reverse())
            {
                var tool = spot.Tools[round]!;
                next = new SceneObject("Tool") { new ActionMinigame(tool, spot.Place, looks[i], drawing.Rest(tool), next) };
                next.Active = false;
                room.Add(next);
            }
        }
        // Only the first tool starts awake; each wakes its successor when it hands over.
        next!.Active = true;
        room.Add(TopbarMiniGame.Make([.. rounds.Select((spots, round) => (spots[0].Item.Tools[round]!, spots.Length))]));
    }
}
