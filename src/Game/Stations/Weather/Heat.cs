namespace Lumaren.Game;

/// <summary>The sun of Sunny Bay burns into the ward: it leans into a window, and the air shimmers over the floor.</summary>
public sealed class Heat : Weather
{
    private const float Glass = 0.5f;

    private readonly Sprite _sun = new(Pictures.Get("stations2/noon-sun")) { Order = -899, Colour = Colour.White.WithOpacity(0) };

    /// <param name="window">The upper edge of the glass through which the sun looks.</param>
    public Heat(Vector2 window) : base("Heat", Palette.Butter, 0.2f)
    {
        Add(new SceneObject("Sun") { _sun, new Liveliness("breathe .06 1.4") }.At(window - new Vector2(0, Glass)));
        Fly(new(-1, -3.2f), new Particles("stations2/heat-wave")
        {
            Auto = false,
            Layer = Layer.Gameplay,
            Order = -1,
            Rate = 12,
            Life = (2, 3),
            Shape = ParticleShape.Box(1700, 560),
            Speed = (45, 80),
            Direction = (86, 94),
            Size = (0.7f, 1.2f),
            Colours = [Colour.Clear, Colour.White, Colour.Clear],
        });
    }

    public override void Show(bool isIn)
    {
        base.Show(isIn);
        _sun.FadeTo(isIn ? 1 : 0, Dawn);
    }
}
