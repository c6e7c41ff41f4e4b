/*
 * Draws the last picture of a GamePainter again with a plain SpriteBatch, so that the cost of
 * drawing alone can be set against a whole frame of the game. Draw turns the game's quads into
 * sprites when its frame count has changed, and otherwise repeats the list it holds. The game must
 * have drawn first, as the list is empty until then. Pages and sampler are borrowed from the
 * game's painter.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Benchmarks;

/// <summary>The same pictures as in the game, in the same places and order, drawn by a sprite batch and nothing else.</summary>
internal sealed class BarePictures(GraphicsDevice device, GamePainter game) : IPainter
{
    private readonly SpriteBatch _batch = new(device);
    private readonly List<Sprite> _sprites = [];
    private int _seen;

    private readonly record struct Sprite(Texture2D Page, Vector2 At, Rectangle Source, Color Colour, float Angle, Vector2 Scale);

    public void Draw(double seconds)
    {
        // Only once the game has gone on, in the first frame of a block, which does not count.
        if (_seen != game.Frames)
        {
            _seen = game.Frames;
            Remember(game.Picture);
        }
        // A mirrored sprite gets a negative height, which reverses its winding; with culling it
        // could vanish.
        _batch.Begin(samplerState: game.Sampler, rasterizerState: RasterizerState.CullNone);
        foreach (var sprite in _sprites)
        {
            _batch.Draw(sprite.Page, sprite.At, sprite.Source, sprite.Colour, sprite.Angle, Vector2.Zero, sprite.Scale, SpriteEffects.None, 0);
        }
        _batch.End();
    }

    public void Dispose() => _batch.Dispose();

    private void Remember(DrawBatch picture)
    {
        _sprites.Clear();
        foreach (var call in picture.Calls)
        {
            var page = game.TextureOf(call.Page);
            for (var quad = call.FirstQuad; quad < call.FirstQuad + call.Quads; quad++)
            {
                _sprites.Add(SpriteOf(picture.Vertices.Slice(quad * 4, 4), page));
            }
        }
    }

    private static Sprite SpriteOf(ReadOnlySpan<Vertex> corners, Texture2D page)
    {
        var size = new Vector2(page.Width, page.Height);
        var (from, to) = ((Vector2)corners[0].Uv * size, (Vector2)corners[3].Uv * size);
        // Either corner may hold the smaller coordinate, but a rectangle starts at its top left.
        // At least one pixel keeps the scale below from dividing by zero.
        var source = new Rectangle(
            (int)MathF.Min(from.X, to.X), (int)MathF.Min(from.Y, to.Y),
            Math.Max(1, (int)MathF.Abs(to.X - from.X)), Math.Max(1, (int)MathF.Abs(to.Y - from.Y)));
        var (at, across, down) = (corners[0].Position, corners[1].Position - corners[0].Position, corners[2].Position - corners[0].Position);
        var width = MathF.Max(across.Length(), 0.001f);
        // The cross product divided by the width is the height with its sign: across (10, 0) and
        // down (0, -5) give -50 / 10 = -5, a mirrored sprite.
        var height = (across.X * down.Y - across.Y * down.X) / width;
        var colour = corners[0].Colour;
        return new(
            page, new(at.X, at.Y), source, new Color(colour.R, colour.G, colour.B, colour.A),
            MathF.Atan2(across.Y, across.X), new(width / source.Width, height / source.Height));
    }
}
