namespace Lumaren.Engine;

/// <summary>
/// A texture: premultiplied RGBA pixels, four bytes each, from the upper left. Pictures lie in files; letters are written to
/// their pages while the game runs. The window copies a page to the graphics card when something on it is first drawn, and again
/// after changes.
/// </summary>
public sealed class Page
{
    private readonly Lock _lock = new();
    private byte[]? _pixels;
    private bool _isPrepared;
    private int _changedFrom;
    private int _changedTo;

    /// <summary>A page to write to. It begins clear.</summary>
    public Page(int width, int height)
    {
        (Width, Height) = (width, height);
        Number = Pages.Add(this);
    }

    /// <summary>A page of pictures.</summary>
    /// <param name="file">Holds its pixels.</param>
    /// <param name="isBackground">It shows a room, a map or something else that fills the window.</param>
    public Page(PageFile file, bool isBackground)
    {
        (File, IsBackground) = (file, isBackground);
        (Width, Height) = file.SizeOf(0);
        Number = Pages.Add(this);
    }

    /// <summary>By this number <see cref="DrawCall"/> names the page.</summary>
    public int Number { get; }

    public int Width { get; }

    public int Height { get; }

    /// <summary>Where its pixels lie, if they never change.</summary>
    public PageFile? File { get; }

    /// <summary>It fills the window, and would need a lot of memory if it were kept whole.</summary>
    public bool IsBackground { get; }

    /// <summary>The copy in its file that is shown first, since it comes quickly: a sketch of what will soon be sharp.</summary>
    public int Sketch => IsBackground ? 2 : 1;

    /// <summary>Grows with every change.</summary>
    public int Version { get; private set; } = 1;

    /// <summary>The pixels, to be written to; those of a file are read anew each time.</summary>
    public byte[] Pixels => File?.Read() ?? (_pixels ??= new byte[Width * Height * 4]);

    /// <summary>The page will soon be drawn: it is unpacked meanwhile, and then the window copies it.</summary>
    public void Prepare()
    {
        // Two threads may want it at once.
        if (File is not null && World.IsRunning && World.Current.Options.Background && !Interlocked.Exchange(ref _isPrepared, true))
        {
            _ = Task.Run(() =>
            {
                File.UnpackAhead(Sketch);
                Pages.Ready.Enqueue(Number);
            });
        }
    }

    /// <summary>The window has let go of its copy, since nobody saw it any more.</summary>
    public void Forget() => _isPrepared = false;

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
}
