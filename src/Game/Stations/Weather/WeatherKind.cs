namespace Lumaren.Game;

/// <summary>The bad weather that a place has.</summary>
public enum WeatherKind
{
    Snow,
    Heat,
    Rain,
}
