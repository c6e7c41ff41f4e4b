namespace Lumaren.Game;

/// <summary>The village around a hospital as it may be one day: decorated, and lit in the evening. Sunny Bay keeps its day.</summary>
internal sealed class EveningVillage : Drawable
{
    /// <summary>What lies behind everything else in a village.</summary>
    private const int LastOfLand = -960;

    /// <summary>How much further windows shine than by day.</summary>
    private const float Glow = 2;

    /// <summary>The decorations that stand around the door.</summary>
    private static readonly int[] s_decorations = [1, 10, 11, 13, 14, 18, 20, 21, 22];

    private readonly List<(Picture Picture, Vector2 Place, Colour Colour)> _things = [];
    private readonly (Vector2 Place, float Size)[] _lights = [];
    private readonly Picture _glow = Pictures.Get("map/glow");

    /// <param name="hospital">Whose village it is.</param>
    public EveningVillage(int hospital)
    {
        var map = Scenery.Load($"map{hospital}");
        var sheet = DecorationSheet.Of(hospital);
        var (land, houses, near) = EveningOf(hospital);
        var pieces = map.Pieces.Where(static piece => !piece.Data.ContainsKey("place")).Select(piece =>
            (piece.Order, piece.Position, Picture: Pictures.Get(piece.Picture),
                Colour: piece.Order <= LastOfLand ? land : piece.Name.StartsWith("hospital", StringComparison.Ordinal) ? near : houses));
        var decorations = s_decorations.Select(id =>
            (Order: 0, Position: sheet.PlaceOf(id)!.Value, Picture: sheet.PictureOf(id)!, Colour: near));
        var bells = map.Marks.Where(static mark => mark.Name.StartsWith("bell-", StringComparison.Ordinal))
            .Select(mark => (Order: 1, mark.Position, Picture: Pictures.Get("map/bell"), Colour: near));
        // Whatever stands lower is nearer.
        foreach (var (_, place, picture, colour) in pieces.Concat(decorations).Concat(bells).OrderBy(static thing => thing.Order).ThenByDescending(static thing => thing.Position.Y))
        {
            _things.Add((picture, place / Picture.UnitsPerPixel, colour));
        }
        if (Weather.KindOf(hospital) != WeatherKind.Heat)
        {
            _lights = [.. map.Marks.Where(static mark => mark.Name.StartsWith("light-", StringComparison.Ordinal))
                .Select(static mark => (mark.Position / Picture.UnitsPerPixel, MapLayout.SizeOf(mark)))];
        }
    }

    /// <summary>The light that lies on sky and land, on the houses, and on what stands near.</summary>
    private static (Colour Land, Colour Houses, Colour Near) EveningOf(int hospital) => Weather.KindOf(hospital) switch
    {
        WeatherKind.Snow => (Colour.Hex("C0B5EA"), Colour.Hex("CBBCE6"), Colour.Hex("E8DFF8")),
        WeatherKind.Heat => (Colour.White, Colour.White, Colour.White),
        _ => (Colour.Hex("A9A6D8"), Colour.Hex("C9C2E6"), Colour.Hex("EDE6F8")),
    };

    protected override void Draw(DrawBatch batch)
    {
        foreach (var (picture, place, colour) in _things)
        {
            batch.Draw(picture, Matrix3x2.CreateTranslation(place) * Object.Matrix, colour);
        }
        foreach (var (place, size) in _lights)
        {
            batch.Draw(_glow, Matrix3x2.CreateScale(Glow * size) * Matrix3x2.CreateTranslation(place) * Object.Matrix, Colour.White);
        }
    }
}
