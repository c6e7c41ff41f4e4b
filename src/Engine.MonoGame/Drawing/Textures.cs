using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Engine.MonoGame;

/// <summary>
/// The graphics card's copies of the game's pages, made when something on them is first drawn, and released when nobody has
/// seen them for a while.
/// </summary>
/// <param name="device">The graphics card.</param>
/// <param name="isQuick">Shows sketches of pages, at half the size or less, until <see cref="Tend"/> has brought the rest.</param>
internal sealed class Textures(GraphicsDevice device, bool isQuick) : IDisposable
{
    /// <summary>So many milliseconds a page is kept for whoever wants to see it again.</summary>
    private const int Kept = 10_000;

    /// <summary>
    /// Halved pages take a quarter of the memory. They are shown until one of their pixels would take more than so many of the
    /// window; a little more is not seen.
    /// </summary>
    private const float LargestPixel = 1.05f;

    /// <summary>The same for art pixels of backgrounds, parts of which are soft on purpose.</summary>
    private const float LargestBackgroundPixel = 1.1f;

    /// <summary>So many pieces are copied in a frame without anybody noticing.</summary>
    private const int PiecesOfFrame = 4;

    /// <summary>All pages are unpacked into this, one piece after the other.</summary>
    private readonly byte[] _pixels = new byte[1 << 20];
    private Copy[] _copies = new Copy[64];
    private (int Number, int Half, IEnumerator<Texture2D> Steps)? _work;

    static Textures() => LinuxMemory.GiveBackLargeBlocks();

    /// <summary>A page that is drawn now.</summary>
    /// <param name="number">The number of the page.</param>
    /// <param name="picture">Shows how close it is seen; null if nobody knows yet.</param>
    public Texture2D Get(int number, DrawBatch? picture)
    {
        Bring(number, picture);
        _copies[number].IsDrawn = true;
        return _copies[number].Texture!;
    }

    /// <summary>Copies a page that will soon be drawn, if it is new or has changed.</summary>
    public void Bring(int number, DrawBatch? picture)
    {
        if (number >= _copies.Length)
        {
            Array.Resize(ref _copies, Math.Max(number + 1, _copies.Length * 2));
        }
        ref var copy = ref _copies[number];
        copy.Page ??= Pages.Get(number);
        if (copy.Version != copy.Page.Version)
        {
            Update(ref copy, copy.Page, picture);
        }
    }

    /// <summary>
    /// Releases what nobody has seen for a while, and goes one step on towards having all others as sharp as the last picture shows
    /// them. Called once a frame.
    /// </summary>
    public void Tend(DrawBatch picture)
    {
        var now = Environment.TickCount64;
        for (var number = 0; number < _copies.Length; number++)
        {
            ref var copy = ref _copies[number];
            if (copy.Texture is null || copy.Page!.File is null || number == _work?.Number)
            {
                continue;
            }
            if (copy.IsDrawn)
            {
                copy.IsDrawn = false;
                copy.Seen = now;
                copy.CloseUntil = IsClose(copy.Page, picture) ? now + Kept : copy.CloseUntil;
                var half = now < copy.CloseUntil ? 0 : 1;
                if (_work is null && (copy.IsSketch || copy.Half != half))
                {
                    _work = (number, half, Steps(copy.Page, half).GetEnumerator());
                }
            }
            else if (now - copy.Seen > Kept)
            {
                copy.Texture.Dispose();
                copy = default;
                Pages.Get(number).Forget();
            }
        }
        for (var i = 0; i < PiecesOfFrame && _work is { } work; i++)
        {
            if (!work.Steps.MoveNext())
            {
                ref var copy = ref _copies[work.Number];
                copy.Texture!.Dispose();
                (copy.Texture, copy.Half, copy.IsSketch) = (work.Steps.Current, work.Half, false);
                _work = null;
            }
        }
    }

    public void Dispose()
    {
        _work?.Steps.Current?.Dispose();
        foreach (var copy in _copies)
        {
            copy.Texture?.Dispose();
        }
    }

    private static bool IsClose(Page page, DrawBatch picture) =>
        page.IsBackground ? picture.RoomScale > LargestBackgroundPixel : picture.LargestPixelOf(page) * 2 > LargestPixel;

    private void Update(ref Copy copy, Page page, DrawBatch? picture)
    {
        // Read first: a letter that is added meanwhile makes the next frame copy again.
        copy.Version = page.Version;
        if (page.File is not null)
        {
            copy.Seen = Environment.TickCount64;
            copy.IsSketch = isQuick;
            copy.Half = isQuick ? page.Sketch : picture is not null && IsClose(page, picture) ? 0 : 1;
            copy.Texture = Steps(page, copy.Half, isSketch: isQuick).Last();
            return;
        }
        var (top, rows) = page.TakeChangedRows();
        if (copy.Texture is null)
        {
            copy.Texture = new(device, page.Width, page.Height, mipmap: false, SurfaceFormat.Color);
            (top, rows) = (0, page.Height);
        }
        var stride = page.Width * 4;
        copy.Texture.SetData(0, new Rectangle(0, top, page.Width, rows), page.Pixels, top * stride, rows * stride);
    }

    /// <summary>Copies a page from its file a few rows at a time; after the last step the texture is complete.</summary>
    private IEnumerable<Texture2D> Steps(Page page, int half, bool isSketch = false)
    {
        var file = page.File!;
        var (width, height) = file.SizeOf(half);
        // A whole background is only seen from close by, where smaller copies are of no use, and a sketch is soon replaced.
        var smaller = isSketch || (page.IsBackground && half == 0) ? 0 : SmallerCopies.Count;
        var texture = new Texture2D(device, width, height, mipmap: smaller > 0, SurfaceFormat.Color);
        for (var size = 0; size <= smaller && half + size < file.Copies; size++)
        {
            (width, height) = file.SizeOf(half + size);
            for (int top = 0, rows; top < height; top += rows)
            {
                rows = file.Read(half + size, top, _pixels);
                texture.SetData(size, new Rectangle(0, top, width, rows), _pixels, 0, rows * width * 4);
                yield return texture;
            }
        }
    }

    private struct Copy
    {
        public Page? Page;
        public Texture2D? Texture;
        public int Version;

        /// <summary>How often its size is halved.</summary>
        public int Half;
        public bool IsSketch;

        /// <summary>Since the last time that pages were tended.</summary>
        public bool IsDrawn;
        public long Seen;

        /// <summary>It stays whole until then, since something on it was shown large.</summary>
        public long CloseUntil;
    }
}
