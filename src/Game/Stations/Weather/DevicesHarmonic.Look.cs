namespace Lumaren.Game;

// The player sees at once that the weather is in, and where to tap against it.
public sealed partial class DevicesHarmonic
{
    private readonly PointingHand _hand = new();
    private readonly SceneObject _cold = new("Cold");
    private StationSign _call = null!;

    /// <summary>When the hint was last tapped away.</summary>
    private float _hintTime;

    /// <summary>How the weather looks in the room.</summary>
    public Weather? Weather { get; init; }

    /// <summary>What lies over the station while the weather is in.</summary>
    public Sprite? Frost { get; init; }

    /// <summary>Where in the room the sign of the weather stands, if something that matters is right above the station.</summary>
    public Vector2? SignPlace { get; init; }

    /// <summary>Where the ring of a station that helps itself fills, if it would seem to belong to a bed in the place of the sign.</summary>
    public Vector2? RingPlace { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (Frost is not null)
        {
            _cold.Add(Frost);
        }
        var sign = SignPlace is { } place ? place - Look.Home : new Vector2(0, Look.Seen.Top + 0.5f);
        _heartTime.LocalPosition = RingPlace - Look.Home ?? sign;
        _cold.Add(_call = new StationSign(this, new(Weather.Sign, size: 100), sign));
        Object.Add(_cold);
        Object.Add(_hand);
    }

    private void ShowWeather(bool isIn)
    {
        _hand.Active = false;
        _cold.Active = isIn;
        _call.Active = !isAutomatic;
        foreach (var part in (ReadOnlySpan<string>)["fire", "glow"])
        {
            if (Look.Part(part) is { } warmth)
            {
                warmth.Active = !isIn;
            }
        }
        Weather?.Show(isIn);
    }

    /// <summary>A hand points at the station now and then, until it is tapped. A hand at a bed goes first.</summary>
    private void ShowHint()
    {
        if (GameController.isShowHandClear)
        {
            _hintTime = _time;
        }
        var isShown = (_time - _hintTime) % (Config.TimeShowHandAC + Config.TimeHideHandAC) > Config.TimeShowHandAC;
        if (_hand.Active != isShown)
        {
            _hand.Active = isShown;
            _hand.PointAt(Look.Middle);
        }
    }
}
