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
        var stride = page.Width * 4;
        copy.Texture.SetData(0, new Rectangle(0, top, page.Width, rows), page.Pixels, top * stride, rows * stride);
        for (var size = 1; size < page.Sizes.Count; size++)
        {
            copy.Texture.SetData(size, null, page.Sizes[size], 0, page.Sizes[size].Length);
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
