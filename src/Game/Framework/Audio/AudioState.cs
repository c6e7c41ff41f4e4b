namespace Lumaren.Game;

/// <summary>Whether new sounds may begin.</summary>
public enum AudioState
{
    Playing,
    Pause,
}
