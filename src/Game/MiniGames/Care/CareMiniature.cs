namespace Lumaren.Game;

/// <summary>A patient as small as a stamp.</summary>
internal static class CareMiniature
{
    private const float Size = 0.19f;

    public static Box Of(int level)
    {
        var drawing = CareDrawing.Load(level);
        var box = new Box("Miniature", (0, 0));
        foreach (var (picture, place, size) in drawing.Seen())
        {
            box.Add(new Icon(picture, Icon.Usual * size, at: (place.X / Picture.UnitsPerPixel, place.Y / Picture.UnitsPerPixel)));
        }
        return box.Times(Size);
    }
}
