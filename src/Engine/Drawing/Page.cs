namespace Lumaren.Engine;

/// <summary>
/// A texture: premultiplied RGBA pixels, four bytes each, from the upper left. The window copies them to the graphics card
/// when something on the page is first drawn, and again after changes.
/// </summary>
public sealed class Page
{
    private readonly Func<byte[]>? _load;
    private readonly Func<byte[]>? _loadHalf;
    private readonly Lock _lock = new();
    private byte[][]? _sizes;
    private byte[][]? _half;
    private bool _isPrepared;
    private int _changedFrom;
    private int _changedTo;

    /// <param name="width">Width in pixels.</param>
    /// <param name="height">Height in pixels.</param>
    /// <param name="load">Makes the pixels when they are needed, on any thread; without it the page starts empty.</param>
    /// <param name="loadHalf">Makes the same at half the size, which is quicker.</param>
    public Page(int width, int height, Func<byte[]>? load = null, Func<byte[]>? loadHalf = null)
    {
        Width = width;
        Height = height;
        _load = load;
        _loadHalf = loadHalf;
        Number = Pages.Add(this);
    }

    /// <summary>By this number <see cref="DrawCall"/> names the page.</summary>
    public int Number { get; }

    public int Width { get; }

    public int Height { get; }

    /// <summary>Its pixels come from a file and do not change.</summary>
    public bool IsFixed => _load is not null;

    /// <summary>Grows with every change.</summary>
    public int Version { get; private set; } = 1;

    /// <summary>The pixels, loaded now if need be.</summary>
    public byte[] Pixels => Sizes[0];

    /// <summary>The pixels, and for a page from a file also the same at half and at a quarter of its size.</summary>
    public IReadOnlyList<byte[]> Sizes
    {
        get
        {
            lock (_lock)
            {
                return _sizes ??= _load is null ? [new byte[Width * Height * 4]] : SmallerCopies.Of(_load(), Width, Height);
            }
        }
    }

    /// <summary>It can be shown at half its size until it is there as a whole.</summary>
    public bool HasHalf => _loadHalf is not null;

    /// <summary>The pixels at half the size, and the smaller copies of these.</summary>
    public IReadOnlyList<byte[]> HalfSizes
    {
        get
        {
            lock (_lock)
            {
                return _half ??= SmallerCopies.Of(_loadHalf!(), Width / 2, Height / 2);
            }
        }
    }

    /// <summary>The page will soon be drawn: its pixels are loaded meanwhile on another thread.</summary>
    public void Prepare()
    {
        if (!_isPrepared && World.IsRunning && World.Current.Options.Background)
        {
            _ = Task.Run(() =>
            {
                Load();
                Pages.Ready.Enqueue(Number);
            });
        }
        _isPrepared = true;
    }

    /// <summary>Loads what is needed to show the page for the first time.</summary>
    public void Load() => _ = HasHalf ? HalfSizes : Sizes;

    /// <summary>The pixels were written to.</summary>
    public void MarkChanged() => MarkChanged(0, Height);

    /// <summary>Only these rows were written to, counted from the top; a window copies no more than them.</summary>
    public void MarkChanged(int top, int rows)
    {
        lock (_lock)
        {
            (_changedFrom, _changedTo) = _changedTo == 0
                ? (top, top + rows)
                : (Math.Min(_changedFrom, top), Math.Max(_changedTo, top + rows));
            Version++;
        }
    }

    /// <summary>The rows that were written to since this was last asked.</summary>
    public (int Top, int Rows) TakeChangedRows()
    {
        lock (_lock)
        {
            var changed = (_changedFrom, _changedTo - _changedFrom);
            (_changedFrom, _changedTo) = (0, 0);
            return changed;
        }
    }

    /// <summary>Frees the pixels of a page that can be loaded again; the window has its copy.</summary>
    public void Forget()
    {
        if (_load is not null)
        {
            lock (_lock)
            {
                _sizes = null;
                _half = null;
            }
        }
    }
}
