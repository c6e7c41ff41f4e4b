using System.Globalization;

namespace Lumaren.Game;

/// <summary>The decorations of a hospital as they are drawn, and what lies in the village before they come.</summary>
public sealed class DecorationSheet
{
    private static DecorationSheet? s_latest;

    private readonly int _hospital;
    private readonly Dictionary<string, Scenery.Piece> _drawn;
    private readonly Scenery _village;

    private DecorationSheet(int hospital)
    {
        _hospital = hospital;
        _drawn = Scenery.Load("decorations" + Words.Digits(hospital)).Pieces.ToDictionary(static piece => piece.Name);
        _village = Scenery.Load("map" + Words.Digits(hospital));
    }

    /// <summary>That of the hospital whose map is open.</summary>
    public static DecorationSheet Current => Of(GameSetting.IDHospital);

    /// <summary>That of any hospital.</summary>
    public static DecorationSheet Of(int hospital) => s_latest is { } latest && latest._hospital == hospital ? latest : s_latest = new(hospital);

    /// <summary>What is cleared away for a decoration: a bed of snow, and what was forgotten on it.</summary>
    public IEnumerable<string> ThingsBefore(int id) => Before(id).Select(static piece => piece.Name);

    /// <summary>Where a decoration stands in the village; nothing if it has no place there.</summary>
    public Vector2? PlaceOf(int id) => MarkOf(id)?.Position;

    /// <summary>The decoration, for lists and cards.</summary>
    public Picture? PictureOf(int id) => PieceOf(id) is not { } thing ? null
        : MovingPartOf(id) is { } part
            ? Pictures.Get(thing.Picture).With(Pictures.Get(part.Picture), (part.Position - thing.Position) / Picture.UnitsPerPixel)
            : Pictures.Get(thing.Picture);

    /// <summary>The same place without it.</summary>
    public Picture? PictureBefore(int id) => Before(id).Select(static piece => Pictures.Get(piece.Picture))
        .Aggregate((Picture?)null, static (below, above) => below?.With(above) ?? above);

    /// <summary>The decoration as it stands in the village, where it moves a little; nothing if it is not drawn.</summary>
    public SceneObject? Make(int id)
    {
        if (PieceOf(id) is not { } thing)
        {
            return null;
        }
        var picture = Pictures.Get(thing.Picture);
        var item = new SceneObject("Decoration " + Words.Digits(id)) { new Canvas { Stands = true }, new Sprite(picture) };
        if (MovingPartOf(id) is { } part)
        {
            var moving = new SceneObject("Moving") { new Sprite(Pictures.Get(part.Picture)), new Liveliness(part.Data["moves"]) };
            if (part.Data.ContainsKey("behind"))
            {
                // Nobody's face is hidden by what hangs over the way.
                moving.Add(new Canvas { Stands = true });
            }
            item.Add(moving.At(part.Position - thing.Position));
        }
        item.Add(new ItemDecorate(id, new Vector2(0, PictureOf(id)!.Bounds.Top * Picture.UnitsPerPixel) + SmileOf(id)));
        return item;
    }

    /// <summary>How far beside its usual place above the decoration a smile hangs, where it would cover a face.</summary>
    private Vector2 SmileOf(int id) => MarkOf(id)?.Data.GetValueOrDefault("smile")?.Split(' ') is [var right, var down]
        ? new Vector2(float.Parse(right, CultureInfo.InvariantCulture), -float.Parse(down, CultureInfo.InvariantCulture)) * Picture.UnitsPerPixel
        : default;

    private Scenery.Mark? MarkOf(int id) => _village.Marks.FirstOrDefault(mark => mark.Name == "place-" + Words.Digits(id));

    private IEnumerable<Scenery.Piece> Before(int id) => _village.Pieces.Where(piece => piece.Data.GetValueOrDefault("place") == Words.Digits(id));

    private Scenery.Piece? PieceOf(int id) => _drawn.GetValueOrDefault(Words.Digits(id));

    private Scenery.Piece? MovingPartOf(int id) => _drawn.GetValueOrDefault(Words.Digits(id) + "-moves");
}
