namespace Lumaren.Engine;

/// <summary>
/// Chance for what is only seen. It is apart from the game's own, so that a game goes the same way whether somebody looks or
/// not.
/// </summary>
internal struct Dice(int seed)
{
    private uint _state = (uint)seed | 1;

    /// <summary>A number from 0 up to, but not including, 1.</summary>
    public float Next()
    {
        _state ^= _state << 13;
        _state ^= _state >> 17;
        _state ^= _state << 5;
        return (_state >> 8) / (float)(1 << 24);
    }
}
