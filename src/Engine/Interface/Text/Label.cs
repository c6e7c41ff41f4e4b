namespace Lumaren.Engine;

/// <summary>A text in its box, sharp at every size of the window.</summary>
public partial class Label : Drawable, IContent, IColoured
{
    private readonly TextBlock _block = new();
    private (string Text, TextStyle Style, float LeastSize, Vector2 Room) _set;
    private float _size;

    /// <param name="term">What it says: a term, or a text that is none.</param>
    public Label(string term = "") => Term = term;

    public Weight Weight { get; set; }

    /// <summary>Height of the type in canvas pixels.</summary>
    public float Size { get; set; } = 28;

    /// <summary>A text that does not fit into its box is set smaller, down to this size. 0: it is not.</summary>
    public float LeastSize { get; set; }

    public Colour Colour { get; set; } = Colour.White;

    /// <summary>Width of the line around the letters; 0 for none.</summary>
    public float Outline { get; set; }

    public Colour OutlineColour { get; set; } = Colour.Black;

    /// <summary>How far the shadow falls; nothing for none.</summary>
    public Vector2 Shadow { get; set; }

    public Colour ShadowColour { get; set; } = Colour.Black.WithOpacity(0.3f);

    /// <summary>Where in its box the text stands.</summary>
    public Anchor Align { get; set; } = Anchor.Centre;

    /// <summary>Goes on in the next line at the edge of the box.</summary>
    public bool Wrap { get; set; }

    /// <summary>All lines are about equally long, so that no word stands alone in the last one.</summary>
    public bool EvenLines { get; set; }

    /// <summary>Way from line to line, in shares of the size.</summary>
    public float LineHeight { get; set; } = 1.25f;

    /// <summary>What is added to each blank between words.</summary>
    public float WordGap { get; set; }

    /// <summary>All figures are equally wide, so that a counter does not tremble.</summary>
    public bool EvenFigures { get; set; }

    /// <summary>
    /// Words may have a colour of their own: "3 of <![CDATA[<color=#E8486F>5</color>]]>". Not for what players write.
    /// </summary>
    public bool Markup { get; set; }

    /// <summary>The room that the text takes.</summary>
    public Vector2 ContentSize
    {
        get
        {
            SetLetters();
            return _block.Size;
        }
    }

    /// <summary>The height of the type after it was made to fit.</summary>
    public float SeenSize
    {
        get
        {
            SetLetters();
            return _size;
        }
    }

    /// <summary>A word had to be broken in two.</summary>
    public bool BreaksWords
    {
        get
        {
            SetLetters();
            return _block.BreaksWords;
        }
    }

    /// <summary>Where the letter at this place of the text begins, at half the height of its line, from the box's pivot.</summary>
    public Vector2 PlaceOf(int index)
    {
        SetLetters();
        foreach (var letter in _block.Letters)
        {
            if (letter.Index >= index)
            {
                return StartOf(letter.Line) + new Vector2(letter.X, 0);
            }
        }
        var last = _block.Widths.Count - 1;
        return StartOf(last) + new Vector2(_block.Letters.Count > 0 && _block.Letters[^1] is var end && end.Line == last ? end.X + end.Width : 0, 0);
    }

    /// <summary>The place of the text nearest to this point.</summary>
    public int IndexAt(Vector2 point)
    {
        var (nearest, least) = (0, float.MaxValue);
        for (var index = 0; index <= Text.Length; index++)
        {
            var way = PlaceOf(index) - point;
            var distance = Math.Abs(way.X) + Math.Abs(way.Y) * Text.Length;
            if (distance < least && !(index > 0 && index < Text.Length && char.IsLowSurrogate(Text[index])))
            {
                (nearest, least) = (index, distance);
            }
        }
        return nearest;
    }

    /// <summary>Where a line begins, at half its height.</summary>
    private Vector2 StartOf(int line)
    {
        var area = ((Box)Object).Area;
        return new(
            area.Left + (area.Width - _block.Widths[line]) * Align.Min.X,
            area.Top - (area.Height - _block.Size.Y) * (1 - Align.Min.Y) - (line + 0.5f) * LineHeight * _size);
    }

    /// <summary>Sets the letters anew if anything they depend on has changed.</summary>
    private void SetLetters()
    {
        var room = Wrap || LeastSize > 0 ? ((Box)Object).Size : default;
        var style = new TextStyle(Weight, Size, LineHeight, WordGap, EvenFigures, Markup, Wrap ? room.X : float.PositiveInfinity);
        var wanted = (Text, style, LeastSize, LeastSize > 0 ? room : default);
        if (_set == wanted)
        {
            return;
        }
        _set = wanted;
        _size = Size;
        _block.Set(Text, style);
        if (LeastSize > 0 && !Fits(room))
        {
            Shrink(style, room);
        }
        if (EvenLines && _block.Widths.Count > 1)
        {
            Even(style with { Size = _size });
        }
        _letters = [];
    }

    /// <summary>Finds the largest size that fits, to half a pixel.</summary>
    private void Shrink(in TextStyle style, Vector2 room)
    {
        var (fits, tooLarge) = (Math.Min(LeastSize, Size), Size);
        while (tooLarge - fits > 0.5f)
        {
            var middle = (fits + tooLarge) / 2;
            _block.Set(Text, style with { Size = middle });
            (fits, tooLarge) = Fits(room) ? (middle, tooLarge) : (fits, middle);
        }
        _size = fits;
        _block.Set(Text, style with { Size = fits });
    }

    /// <summary>Finds the narrowest column that needs no further line and breaks no word.</summary>
    private void Even(in TextStyle style)
    {
        const float Near = 4;
        var (lines, breaksWords) = (_block.Widths.Count, _block.BreaksWords);
        var (wide, tooNarrow) = (_block.Size.X, 0f);
        while (wide - tooNarrow > Near)
        {
            var middle = (wide + tooNarrow) / 2;
            _block.Set(Text, style with { Width = middle });
            (wide, tooNarrow) = _block.Widths.Count <= lines && (breaksWords || !_block.BreaksWords) ? (middle, tooNarrow) : (wide, middle);
        }
        _block.Set(Text, style with { Width = wide });
    }

    private bool Fits(Vector2 room) => _block.Size.X <= room.X + 0.1f && _block.Size.Y <= room.Y + 0.1f;
}
