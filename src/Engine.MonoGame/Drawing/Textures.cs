using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Engine.MonoGame;

/// <summary>The graphics card's copies of the game's pages, made when something on them is first drawn.</summary>
/// <param name="device">The graphics card.</param>
/// <param name="isQuick">Shows large pages at half their size until <see cref="Sharpen"/> has brought the rest.</param>
internal sealed class Textures(GraphicsDevice device, bool isQuick) : IDisposable
{
    /// <summary>So many pixels are copied in a frame without anybody noticing.</summary>
    private const int PixelsOfStep = 1 << 20;

    private readonly Queue<int> _halves = [];
    private IEnumerator<Texture2D?>? _sharpening;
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

    /// <summary>Goes one step on towards having all pages as a whole. Called once a frame.</summary>
    public void Sharpen()
    {
        if (_sharpening is null && _halves.Count > 0)
        {
            _sharpening = CopyWhole(_copies[_halves.Peek()].Page!).GetEnumerator();
        }
        if (_sharpening?.MoveNext() == true && _sharpening.Current is { } whole)
        {
            ref var copy = ref _copies[_halves.Dequeue()];
            copy.Texture!.Dispose();
            copy.Texture = whole;
            _sharpening = null;
        }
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
        if (isQuick && page.HasHalf)
        {
            copy.Texture = new(device, page.Width / 2, page.Height / 2, mipmap: true, SurfaceFormat.Color);
            for (var size = 0; size < page.HalfSizes.Count; size++)
            {
                copy.Texture.SetData(size, null, page.HalfSizes[size], 0, page.HalfSizes[size].Length);
            }
            _halves.Enqueue(page.Number);
            return;
        }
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

    /// <summary>Copies a page a few rows at a time; the last step returns the texture.</summary>
    private IEnumerable<Texture2D?> CopyWhole(Page page)
    {
        var loading = Task.Run(() => page.Sizes);
        while (!loading.IsCompleted)
        {
            yield return null;
        }
        var whole = new Texture2D(device, page.Width, page.Height, mipmap: true, SurfaceFormat.Color);
        for (var size = 0; size < page.Sizes.Count; size++)
        {
            var (width, height) = (page.Width >> size, page.Height >> size);
            var step = Math.Max(1, PixelsOfStep / width);
            for (var top = 0; top < height; top += step)
            {
                var rows = Math.Min(step, height - top);
                whole.SetData(size, new Rectangle(0, top, width, rows), page.Sizes[size], top * width * 4, rows * width * 4);
                yield return null;
            }
        }
        page.Forget();
        yield return whole;
    }

    private struct Copy
    {
        public Page? Page;
        public Texture2D? Texture;
        public int Version;
    }
}
