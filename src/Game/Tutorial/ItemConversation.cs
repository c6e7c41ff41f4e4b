namespace Lumaren.Game;

/// <summary>What is said in a tutorial step, and where.</summary>
public sealed class ItemConversation
{
    /// <summary>2 shows the speaker.</summary>
    public int Type = 1;

    /// <summary>1 or -1: the side the bubble faces.</summary>
    public int direction = 1;

    public string? I2KeyConversation;
    public float[]? Vector2Pos;

    /// <summary>Where it is said on the map itself, if that has buttons there and an open screen hasn't.</summary>
    public float[]? PosOnMap;
}
