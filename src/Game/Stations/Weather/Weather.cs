namespace Lumaren.Game;

/// <summary>Bad weather gets into the ward: something flies before the windows and through the room, and the light changes.</summary>
public abstract class Weather : SceneObject
{
    /// <summary>So many seconds pass until the light has changed.</summary>
    protected const float Dawn = 1;

    private readonly List<Particles> _flying = [];
    private readonly Image _light;
    private readonly float _strength;
    private bool _isIn;

    /// <summary>What stands for this hospital's bad weather on signs: a flake, a sun or a drop.</summary>
    public static Picture Sign => Pictures.Get(KindOf(GameSetting.IDHospital) switch
    {
        WeatherKind.Snow => "orders/snow",
        WeatherKind.Heat => "orders/heat",
        _ => "orders/rain",
    });

    /// <param name="name">What it is.</param>
    /// <param name="light">The colour that lies over everybody.</param>
    /// <param name="strength">How much of it.</param>
    protected Weather(string name, Colour light, float strength) : base(name)
    {
        _strength = strength;
        _light = new Image(light.WithOpacity(0));
        // Over everybody, and below the signs. High windows show more than the room.
        Add(new WorldCanvas("Light", (4000, 4000), order: 1000) { _light });
    }

    /// <summary>What comes over a hospital and its village.</summary>
    public static WeatherKind KindOf(int hospital) => hospital switch { 1 => WeatherKind.Snow, 2 or 6 => WeatherKind.Heat, _ => WeatherKind.Rain };

    public virtual void Show(bool isIn)
    {
        if (_isIn == isIn)
        {
            return;
        }
        _isIn = isIn;
        foreach (var particles in _flying)
        {
            if (isIn)
            {
                particles.Play();
            }
            else
            {
                particles.Stop();
            }
        }
        _light.FadeTo(isIn ? _strength : 0, Dawn);
    }

    protected void Fly(Vector2 from, Particles particles)
    {
        particles.Loops = true;
        _flying.Add(particles);
        Add(new SceneObject("Flying") { particles }.At(from));
    }
}
