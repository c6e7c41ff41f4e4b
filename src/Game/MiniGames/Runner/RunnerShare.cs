namespace Lumaren.Game;

/// <summary>What the road of a run is made of.</summary>
internal enum RunnerShare
{
    Obstacle,
    Point,
    Gem,
    Coin,
    Boost,
    Shield,
}
