namespace Lumaren.Game;

/// <summary>What a bubble holds.</summary>
public enum BR_CONTENT_TYPE
{
    REWARD,
    TEXT,
}
