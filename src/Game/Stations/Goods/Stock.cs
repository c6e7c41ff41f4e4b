namespace Lumaren.Game;

/// <summary>
/// What lies at a station, ready for the nurse: the same things that she carries and that patients ask for. Where more
/// will come by itself, a faint picture says so.
/// </summary>
/// <param name="thing">One of them, around the middle of its foot; nothing where each is made for one patient.</param>
/// <param name="places">Where they stand in art pixels from the station's foot, by how many fit there.</param>
public sealed class Stock(Picture? thing, params Vector2[][] places) : Drawable
{
    private const float Size = 1.2f;
    private const float Faint = 0.25f;
    private const float HopTime = 0.2f;
    private const float HopHeight = 12;

    /// <summary>What was made for patients.</summary>
    private Picture[] _made = [];

    private int _count;
    private int _room;
    private float _hop = float.MaxValue;

    /// <param name="count">How many are there.</param>
    /// <param name="room">How many fit there.</param>
    public void Show(int count, int room) => (_count, _room) = (count, room);

    /// <summary>Only these lie there, as many of them as have a place.</summary>
    public void Show(IEnumerable<int> items)
    {
        _made = [.. items.Take(places.Length).Select(static item => LocalPictures.Get($"items/{item}-carried"))];
        Show(_made.Length, _made.Length);
    }

    /// <summary>They hop one after the other, the last one first: there is more again.</summary>
    public void Hop() => _hop = 0;

    protected override void OnFrame() => _hop += Clock.Delta;

    protected override void Draw(DrawBatch batch)
    {
        if (_room == 0)
        {
            return;
        }
        var spots = places[Math.Min(_room, places.Length) - 1];
        for (var i = 0; i < spots.Length; i++)
        {
            var time = _hop / HopTime - (spots.Length - 1 - i);
            var height = time is > 0 and < 2 ? HopHeight * MathF.Sin(time * MathF.PI / 2) : 0;
            var place = Matrix3x2.CreateScale(Size) * Matrix3x2.CreateTranslation(spots[i] + new Vector2(0, height))
                * Matrix3x2.CreateScale(Picture.UnitsPerPixel) * Object.Matrix;
            batch.Draw(thing ?? _made[i], place, Colour.White.WithOpacity(i < _count ? 1 : Faint));
        }
    }
}
