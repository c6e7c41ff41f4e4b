namespace Lumaren.Game;

/// <summary>Somebody from the ward in a box of a screen, seen as far as the box reaches.</summary>
public sealed class FigureBox : Box
{
    /// <summary>Figures are made for the world, where a hundred pixels are one.</summary>
    private const float PixelsPerUnit = 100;

    private readonly SceneObject _stand;

    /// <param name="figure">Who.</param>
    /// <param name="animation">What they do.</param>
    /// <param name="size">Size of the box.</param>
    /// <param name="feet">Where they stand, from the middle of the box.</param>
    /// <param name="zoom">How much larger than in the ward.</param>
    /// <param name="at">Where the box stands.</param>
    public FigureBox(
        Figure figure, string animation, (float X, float Y) size, (float X, float Y) feet, float zoom = 1, (float X, float Y) at = default)
        : base("Figure", size, at)
    {
        figure.Play(0, animation);
        figure.Stands = false;
        _stand = new Box("Stand", (0, 0), feet) { figure };
        _stand.LocalScale = new(PixelsPerUnit * zoom);
        Add(new Clipping());
        Add(_stand);
    }
}
