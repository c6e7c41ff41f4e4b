using FontStashSharp;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Benchmarks;

/// <summary>
/// The crowd written by hand for MonoGame: two batches, one for the sprites and one for the texts. It reads the game's textures in
/// the game's way, so that only the drawing is compared.
/// </summary>
internal sealed class BareCrowd : IPainter
{
    /// <summary>Here a size is the height of a line, which this typeface sets 1.6 times as high as its letters.</summary>
    private const float LineHeight = 1.6f;

    private readonly SpriteBatch _batch;
    private readonly EngineCrowd _engine;
    private readonly FontSystem _fonts = new();
    private readonly string[] _texts = [.. Enumerable.Range(0, Crowd.Texts).Select(Crowd.Text)];
    private (Rectangle Source, Vector2 Origin)[]? _looks;
    private double _time;

    public BareCrowd(GraphicsDevice device, EngineCrowd engine)
    {
        (_batch, _engine) = (new SpriteBatch(device), engine);
        _fonts.AddFont(File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Baloo2_800ExtraBold.ttf")));
    }

    public void Draw(double seconds)
    {
        _time += seconds;
        var number = Crowd.Pictures[0].Regions[0].Page;
        var page = _engine.TextureOf(number);
        // The game may show its pages at half their size.
        var pixels = 2f * page.Width / Pages.Get(number).Width;
        _looks ??= [.. Crowd.Pictures.Select(picture => LookOf(picture.Regions[0], page, pixels))];
        _batch.Begin(samplerState: _engine.Sampler);
        for (var look = 0; look < _looks.Length; look++)
        {
            var (source, origin) = _looks[look];
            for (var i = look; i < Crowd.Sprites; i += _looks.Length)
            {
                _batch.Draw(page, Crowd.PlaceOf(i, _time), source, Color.White, 0, origin, Crowd.Scale / pixels, SpriteEffects.None, 0);
            }
        }
        _batch.End();
        _batch.Begin();
        var font = _fonts.GetFont(Crowd.TextSize * LineHeight);
        for (var i = 0; i < _texts.Length; i++)
        {
            _batch.DrawString(font, _texts[i], Crowd.PlaceOfText(i), Color.White);
        }
        _batch.End();
    }

    public void Dispose()
    {
        _fonts.Dispose();
        _batch.Dispose();
    }

    /// <summary>Where a picture lies on its page, and its pivot there; the page holds so many pixels for one of the drawing.</summary>
    private static (Rectangle, Vector2) LookOf(Region region, Texture2D page, float pixels)
    {
        var (uv, place) = (region.Uv, region.Place);
        var source = new Rectangle(
            (int)MathF.Round(uv.Left * page.Width), (int)MathF.Round(uv.Bottom * page.Height),
            (int)MathF.Round(uv.Width * page.Width), (int)MathF.Round(uv.Height * page.Height));
        return (source, new Vector2(-place.Left, place.Top) * pixels);
    }
}
