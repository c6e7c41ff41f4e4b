using System.Runtime.CompilerServices;

namespace Lumaren.Engine;

/// <summary>
/// The picture of one frame as a list of quads. Drawables fill it from back to front; a window shows it, or nobody does.
/// Everything ends up in pixels of the window, y downwards.
/// </summary>
public sealed partial class DrawBatch
{
    private readonly Stack<Area?> _clips = [];
    private readonly List<DrawCall> _calls = [];
    private Vertex[] _vertices = new Vertex[4096 * 4];
    private int _quads;
    private int _firstOfCall;
    private int _page;
    private Blend _blend;
    private Area? _clip;

    /// <summary>Four corners a quad: upper left, upper right, lower left, lower right.</summary>
    public ReadOnlySpan<Vertex> Vertices => _vertices.AsSpan(0, _quads * 4);

    /// <summary>The same corners with spare room behind them, for copying them to the graphics card.</summary>
    public Vertex[] VertexArray => _vertices;

    public IReadOnlyList<DrawCall> Calls => _calls;

    /// <summary>Takes what is being drawn to the pixels of the window: the camera, or a canvas.</summary>
    public Matrix3x2 View { get; set; } = Matrix3x2.Identity;

    /// <summary>Pixels of the window that one art pixel takes.</summary>
    public float PixelScale { get; set; } = 1;

    /// <summary>The same for the art pixels of the room behind all screens: how close the camera is.</summary>
    public float RoomScale { get; internal set; } = 1;

    /// <summary>Everything is seen through this colour, as on screens that fade.</summary>
    public Colour Tint { get; set; } = Colour.White;

    /// <summary>Grows with every picture.</summary>
    public int Frame { get; private set; }

    public void Begin()
    {
        Frame++;
        Tint = Colour.White;
        _calls.Clear();
        _clips.Clear();
        _quads = 0;
        _firstOfCall = 0;
        _clip = null;
    }

    /// <summary>Ends the frame; afterwards <see cref="Calls"/> is complete.</summary>
    public void End() => Close();

    /// <summary>Draws a picture around its pivot. <paramref name="place"/> takes its art pixels to the world or canvas.</summary>
    public void Draw(Picture picture, in Matrix3x2 place, Colour colour, Blend blend = Blend.Normal)
    {
        for (var i = 0; i < picture.Regions.Count; i++)
        {
            var region = picture.Regions[i];
            Quad(region.Page, region.Place, region.Uv, place, colour, blend);
        }
    }

    /// <summary>Draws a plain rectangle.</summary>
    public void Fill(Area corners, in Matrix3x2 place, Colour colour, Blend blend = Blend.Normal) =>
        Quad(0, corners, Area.Unit, place, colour, blend);

    /// <summary>
    /// Draws a rectangle of a page. <paramref name="place"/> takes the rectangle's own corners to the world or canvas.
    /// </summary>
    public void Quad(int page, Area corners, Area uv, in Matrix3x2 place, Colour colour, Blend blend = Blend.Normal)
    {
        // What is still as small as a point needs no picture yet.
        if (place.GetDeterminant() == 0)
        {
            return;
        }
        var tint = Seen(colour);
        var corner = Reserve(page, blend);
        var toPixels = place * View;
        var origin = Vector2.Transform(new Vector2(corners.Left, corners.Top), toPixels);
        var across = new Vector2(toPixels.M11, toPixels.M12) * corners.Width;
        var down = new Vector2(toPixels.M21, toPixels.M22) * -corners.Height;
        corner[0] = new Vertex(origin, tint, new Vector2(uv.Left, uv.Bottom));
        corner[1] = new Vertex(origin + across, tint, new Vector2(uv.Right, uv.Bottom));
        corner[2] = new Vertex(origin + down, tint, new Vector2(uv.Left, uv.Top));
        corner[3] = new Vertex(origin + across + down, tint, new Vector2(uv.Right, uv.Top));
    }

    /// <summary>Draws any four corners, each with its own colour: rings, bars, gradients, bands of light.</summary>
    public void Quad(int page, ReadOnlySpan<(Vector2 At, Vector2 Uv, Colour Colour)> corners, in Matrix3x2 place, Blend blend = Blend.Normal)
    {
        var corner = Reserve(page, blend);
        var toPixels = place * View;
        for (var i = 0; i < 4; i++)
        {
            corner[i] = new Vertex(Vector2.Transform(corners[i].At, toPixels), Seen(corners[i].Colour), corners[i].Uv);
        }
    }

    /// <summary>Until <see cref="PopClip"/> only pixels within this area of the window are drawn.</summary>
    public void PushClip(Area pixels)
    {
        Close();
        _clips.Push(_clip);
        _clip = _clip is { } outer ? outer.Within(pixels) : pixels;
    }

    public void PopClip()
    {
        Close();
        _clip = _clips.Pop();
    }

    private Colour Seen(Colour colour) => (Tint == Colour.White ? colour : colour.Tinted(Tint)).Premultiplied();

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private Span<Vertex> Reserve(int page, Blend blend)
    {
        if (page != _page || blend != _blend)
        {
            Close();
            _page = page;
            _blend = blend;
        }
        var first = _quads * 4;
        if (first + 4 > _vertices.Length)
        {
            Array.Resize(ref _vertices, _vertices.Length * 2);
            Array.Resize(ref _middles, _middles.Length * 2);
        }
        _middles[_quads] = IsMiddle;
        _quads++;
        return _vertices.AsSpan(first, 4);
    }

    private void Close()
    {
        if (_quads > _firstOfCall)
        {
            _calls.Add(new DrawCall(_page, _blend, _clip, _firstOfCall, _quads - _firstOfCall));
            _firstOfCall = _quads;
        }
    }
}
