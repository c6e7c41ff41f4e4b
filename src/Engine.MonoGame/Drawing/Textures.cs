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

    /// <summary>Backgrounds are shown at one pixel for each art pixel, until that takes more than so many of the window.</summary>
    private const float LargestPixel = 1.1f;

    /// <summary>All pages are unpacked into this, one piece after the other. So much is copied in a frame without anybody noticing.</summary>
    private readonly byte[] _pixels = new byte[1 << 22];
    private Copy[] _copies = new Copy[64];
    private (int Number, int Half, IEnumerator<Texture2D> Steps)? _work;
    private bool _isClose;

    static Textures() => LinuxMemory.GiveBackLargeBlocks();

    public Texture2D Get(int number)
    {
        if (number >= _copies.Length)
        {
            Array.Resize(ref _copies, Math.Max(number + 1, _copies.Length * 2));
        }
        ref var copy = ref _copies[number];
        copy.Page ??= Pages.Get(number);
        copy.Seen = Environment.TickCount64;
        if (copy.Version != copy.Page.Version)
        {
            Update(ref copy, copy.Page);
        }
        return copy.Texture!;
    }

    /// <summary>Hears how many pixels of the window an art pixel of the room takes.</summary>
    public void Look(float scale) => _isClose = scale > LargestPixel;

    /// <summary>
    /// Releases what nobody has seen for a while, and goes one step on towards having all other pages as sharp as they are
    /// shown. Called once a frame.
    /// </summary>
    public void Tend()
    {
        var now = Environment.TickCount64;
        for (var number = 0; number < _copies.Length; number++)
        {
            ref var copy = ref _copies[number];
            if (copy.Texture is null || copy.Page!.File is null || number == _work?.Number)
            {
                continue;
            }
            if (now - copy.Seen > Kept)
            {
                copy.Texture.Dispose();
                copy = default;
                Pages.Get(number).Forget();
            }
            else if (_work is null && copy.Half != HalfOf(copy.Page))
            {
                var half = HalfOf(copy.Page);
                _work = (number, half, Steps(copy.Page, half).GetEnumerator());
            }
        }
        if (_work is { } work && !work.Steps.MoveNext())
        {
            ref var copy = ref _copies[work.Number];
            copy.Texture!.Dispose();
            (copy.Texture, copy.Half) = (work.Steps.Current, work.Half);
            _work = null;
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

    /// <summary>1 for pages that are shown at half their size, 0 for all others.</summary>
    private int HalfOf(Page page) => page.IsBackground && !_isClose ? 1 : 0;

    private void Update(ref Copy copy, Page page)
    {
        // Read first: a letter that is added meanwhile makes the next frame copy again.
        copy.Version = page.Version;
        if (page.File is not null)
        {
            copy.Half = isQuick ? HalfOf(page) + 1 : HalfOf(page);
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
        public int Half;
        public long Seen;
    }
}
