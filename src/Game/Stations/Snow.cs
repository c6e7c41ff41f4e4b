/*
 * Builds looping flake emitters, one at each window and a wide one across the room, plus a tint
 * that starts fully transparent. Nothing falls until Show(true), which plays all emitters and
 * fades the tint in; Show(false) stops them and fades it out.
 */
namespace Lumaren.Game;

/// <summary>Snow gets into the ward: it whirls before the windows and through the room, and the light turns cold.</summary>
public sealed class Snow : SceneObject
{
    private const float Glass = 160;

    private readonly List<Particles> _flakes = [];
    private readonly Image _chill = new(Palette.Sky.WithOpacity(0));
    private bool _isSnowing;

    /// <param name="windows">The upper edges of the windows' glass.</param>
    public Snow(IEnumerable<Vector2> windows) : base("Snow")
    {
        foreach (var window in windows)
        {
            // Short lives keep these flakes near the glass: at most 95 × 1 = 95 units of travel,
            // against up to 270 × 5 = 1350 for those in the room.
            Fall(window, new Particles("effects/flake")
            {
                Auto = false,
                Order = -900,
                Rate = 26,
                Life = (0.8f, 1),
                Shape = ParticleShape.Line(Glass),
                Speed = (70, 95),
                Direction = (255, 275),
                Size = (0.25f, 0.45f),
            });
        }
        Fall(new(-3, 5.2f), new Particles("effects/flake")
        {
            Auto = false,
            Layer = Layer.Gameplay,
            Order = -1,
            Rate = 16,
            Life = (4, 5),
            Shape = ParticleShape.Line(1800),
            Speed = (190, 270),
            Direction = (295, 320),
            Size = (0.4f, 0.9f),
            Spin = (-90, 90),
        });
        // Over everybody, and below the signs.
        Add(new WorldCanvas("Chill", (4000, 2000), order: 1000) { _chill });
    }

    public void Show(bool isSnowing)
    {
        // Only a change gets through, so repeated calls neither restart the emitters nor the fade.
        if (_isSnowing == isSnowing)
        {
            return;
        }
        _isSnowing = isSnowing;
        foreach (var flakes in _flakes)
        {
            if (isSnowing)
            {
                flakes.Play();
            }
            else
            {
                flakes.Stop();
            }
        }
        _chill.FadeTo(isSnowing ? 0.17f : 0, 1);
    }

    /// <summary>
    /// Emitters must be added through here: Show reaches only those in the list, and looping keeps
    /// them going until stopped.
    /// </summary>
    private void Fall(Vector2 from, Particles flakes)
    {
        flakes.Loops = true;
        _flakes.Add(flakes);
        Add(new SceneObject("Flakes") { flakes }.At(from));
    }
}
