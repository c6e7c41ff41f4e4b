namespace Lumaren.Game;

/// <summary>A photo of a patient, and of all that ails him.</summary>
internal static class CareMiniature
{
    private const float Nearest = 0.3f;

    private static readonly Colour s_surgery = Colour.Hex("D6F0E7");
    private static readonly Vector2 s_rim = new(90);

    public static Box Of(int level)
    {
        var drawing = CareDrawing.Load(level);
        var scene = new Box("Miniature", (0, 0));
        // A face in a picture of its own would only be cut off.
        foreach (var (picture, place, size) in drawing.Seen().Where(seen => seen.Place != drawing.Face.Position || seen.Place == drawing.Patient.Position))
        {
            scene.Add(new Icon(picture, Icon.Usual * size, at: (place.X / Picture.UnitsPerPixel, place.Y / Picture.UnitsPerPixel)));
        }
        return new LevelPhoto(new(s_surgery), [.. drawing.Spots.Select(static spot => spot.Place)], s_rim, s_rim, Nearest, scene);
    }
}
