using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Engine.MonoGame;

/// <summary>The graphics card's copies of the game's pages, made when something on them is first drawn.</summary>
internal sealed class Textures(GraphicsDevice device) : IDisposable
{
    private Copy[] _copies = new Copy[64];

    public Texture2D Get(int number)
    {
        if (number >= _copies.Length)
        {
            Array.Resize(ref _copies, Math.Max(number + 1, _copies.Length * 2));
        }
        ref var copy = ref _copies[number];
        copy.Page ??= Pages.Get(number);
        if (copy.Version != copy.Page.Version)
        {
            Update(ref copy, copy.Page);
        }
        return copy.Texture!;
    }

    public void Dispose()
    {
        foreach (var copy in _copies)
        {
            copy.Texture?.Dispose();
        }
    }

    private void Update(ref Copy copy, Page page)
    {
        // Read first: a letter that is added meanwhile makes the next frame copy again.
        copy.Version = page.Version;
        var (top, rows) = page.TakeChangedRows();
        if (copy.Texture is null)
        {
            copy.Texture = new(device, page.Width, page.Height, mipmap: page.IsFixed, SurfaceFormat.Color);
            (top, rows) = (0, page.Height);
        }
        var pixels = page.Pixels;
        var stride = page.Width * 4;
        copy.Texture.SetData(0, new Rectangle(0, top, page.Width, rows), pixels, top * stride, rows * stride);
        for (var (level, width, height) = (1, page.Width, page.Height); level < copy.Texture.LevelCount && level <= SmallerCopies.Count; level++)
        {
            pixels = SmallerCopies.Halve(pixels, width, height);
            (width, height) = (width / 2, height / 2);
            copy.Texture.SetData(level, null, pixels, 0, pixels.Length);
        }
        page.Forget();
    }

    private struct Copy
    {
        public Page? Page;
        public Texture2D? Texture;
        public int Version;
    }
}
