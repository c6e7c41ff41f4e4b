namespace Lumaren.Engine;

// Letters are drawn at the size in pixels at which they are seen, and on whole pixels while the text stands still.
public partial class Label
{
    /// <summary>Larger letters are stretched: at that size nobody sees it, and the pages stay free.</summary>
    private const float LargestPixels = 300;

    /// <summary>Letters stand on quarters of a pixel, which keeps their distances even.</summary>
    private const int Steps = 4;

    private Glyph?[] _letters = [];
    private float _density;
    private Matrix3x2 _lastPlace;
    private int _stillFrames;
    private Area _area;

    private float WantedOutline => Outline * _density;

    protected internal override void Draw(DrawBatch batch)
    {
        if (Text.Length == 0)
        {
            return;
        }
        SetLetters();
        var toPixels = Object.Matrix * batch.View;
        _stillFrames = IsNear(toPixels, _lastPlace) ? _stillFrames + 1 : 0;
        _lastPlace = toPixels;
        ChooseDensity(new Vector2(toPixels.M21, toPixels.M22).Length(), batch.PixelScale);

        var view = batch.View;
        batch.View = Matrix3x2.Identity;
        var place = Matrix3x2.CreateScale(1 / _density) * toPixels;
        if (_stillFrames > 0 && IsOneToOne(place))
        {
            place = new(1, 0, 0, -1, MathF.Round(place.M31), MathF.Round(place.M32));
        }
        if (Shadow != default)
        {
            var moved = Matrix3x2.CreateTranslation(Shadow * _density) * place;
            DrawLetters(batch, moved, ShadowColour, Outline > 0, isFace: false);
        }
        if (Outline > 0)
        {
            DrawLetters(batch, place, OutlineColour, isOutline: true, isFace: false);
        }
        DrawLetters(batch, place, Colour, isOutline: false, isFace: true);
        batch.View = view;
    }

    private static bool IsOneToOne(in Matrix3x2 place) =>
        Math.Abs(place.M11 - 1) < 1e-3f && Math.Abs(place.M22 + 1) < 1e-3f && place.M12 == 0 && place.M21 == 0;

    /// <summary>The camera's way through the world and back leaves tiny errors; a text that only has those stands still.</summary>
    private static bool IsNear(in Matrix3x2 a, in Matrix3x2 b) =>
        Math.Abs(a.M11 - b.M11) + Math.Abs(a.M12 - b.M12) + Math.Abs(a.M21 - b.M21) + Math.Abs(a.M22 - b.M22) < 1e-5f
        && Vector2.DistanceSquared(a.Translation, b.Translation) < 1e-4f;

    /// <summary>
    /// Pixels for each canvas pixel. A text that grows, shrinks or beats is stretched until it rests, instead of being drawn
    /// anew for every picture. One that is tiny still waits for its moment.
    /// </summary>
    private void ChooseDensity(float seen, float usual)
    {
        const float Finest = 4096;
        const int Rest = 4;
        const float Tiny = 0.25f;
        var wanted = _stillFrames >= Rest && seen >= usual * Tiny ? seen : _density > 0 ? _density : usual;
        wanted = Math.Clamp(MathF.Round(wanted * Finest) / Finest, 0.05f, LargestPixels / _size);
        var area = ((Box)Object).Area;
        if (wanted != _density || area != _area)
        {
            (_density, _area) = (wanted, area);
            _letters = [];
        }
    }

    private void DrawLetters(DrawBatch batch, in Matrix3x2 place, Colour colour, bool isOutline, bool isFace)
    {
        var count = _block.Letters.Count;
        if (_letters.Length != count * 2)
        {
            _letters = new Glyph?[count * 2];
        }
        // The middle of a capital letter stands in the middle of its line.
        var belowMiddle = _block.Face.CapHeight * _size / 2;
        for (var i = 0; i < count; i++)
        {
            var letter = _block.Letters[i];
            if (letter.Number < 0)
            {
                continue;
            }
            var start = StartOf(letter.Line);
            var x = MathF.Round((start.X + letter.X + letter.Inset) * _density * Steps) / Steps;
            var column = MathF.Floor(x);
            ref var glyph = ref _letters[isOutline ? i + count : i];
            if (glyph is null or { IsGone: true })
            {
                var outline = isOutline ? WantedOutline : 0;
                glyph = Glyphs.Get(new(letter.Face, letter.Number, _size * _density, outline, x - column), batch.Frame);
            }
            if (glyph.Page is { } page)
            {
                page.LastSeen = batch.Frame;
                var row = MathF.Round((start.Y - belowMiddle) * _density);
                var corners = glyph.Place with { Left = column + glyph.Place.Left, Bottom = row + glyph.Place.Bottom };
                batch.Quad(page.Number, corners, glyph.Uv, place, isFace ? letter.Colour ?? colour : colour);
            }
        }
    }
}
