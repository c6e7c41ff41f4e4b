namespace Lumaren.Game;

/// <summary>
/// One of the few ways in which the game writes. Texts too long for their room are set smaller, but stay readable.
/// </summary>
public sealed record Lettering(float Size, Colour Colour, Weight Weight = Weight.Heavy)
{
    private const float Smallest = 24;

    /// <summary>On ribbons.</summary>
    public static readonly Lettering Title = new(46, Colour.White) { Outline = 5, OutlineColour = Palette.DeepTeal };

    /// <summary>On large buttons, and what pops up over the room: "+25".</summary>
    public static readonly Lettering Shout = new(46, Colour.White) { Outline = 4 };

    public static readonly Lettering Button = Shout with { Size = 36 };

    /// <summary>On closed tabs and under icons.</summary>
    public static readonly Lettering Tab = Shout with { Size = 28 };

    public static readonly Lettering Heading = new(36, Palette.Ink);

    /// <summary>Amounts and prices.</summary>
    public static readonly Lettering Number = new(32, Palette.Ink);

    /// <summary>Numbers that change while one looks: their figures keep their places.</summary>
    public static readonly Lettering Counter = Number with { EvenFigures = true };

    public static readonly Lettering OpenTab = new(28, Palette.Ink);

    public static readonly Lettering Body = new(28, Palette.Ink, Weight.Body);

    /// <summary>Counts on badges.</summary>
    public static readonly Lettering Small = new(24, Palette.Ink);

    /// <summary>On deep teal: waits and hints.</summary>
    public static readonly Lettering Pale = new(24, Palette.Paper);

    /// <summary>Width of the line around the letters.</summary>
    public float Outline { get; init; }

    public Colour OutlineColour { get; init; } = Palette.Ink;

    public bool EvenFigures { get; init; }

    /// <summary>A label in this lettering, for a term or a text that is none.</summary>
    public Label Write(string term) => new(term)
    {
        Size = Size,
        LeastSize = Math.Min(Size, Smallest),
        Weight = Weight,
        Colour = Colour,
        Outline = Outline,
        OutlineColour = OutlineColour,
        WordGap = Outline > 0 ? 6 : 0,
        LineHeight = Outline > 0 ? 1.05f : 1.25f,
        EvenFigures = EvenFigures,
    };
}
