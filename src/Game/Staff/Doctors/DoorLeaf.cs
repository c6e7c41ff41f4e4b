namespace Lumaren.Game;

/// <summary>One leaf of the doctors' door. It turns around its outer edge.</summary>
public sealed class DoorLeaf : Component
{
    private const float Ajar = 0.16f;
    private const float Seconds = 0.16f;

    private bool _isOpen;

    /// <param name="open">Open or closed.</param>
    /// <param name="pace">1 for the usual speed.</param>
    public void Turn(bool open, float pace)
    {
        if (_isOpen != open)
        {
            _isOpen = open;
            Object.StopTweens();
            Object.ScaleTo(new Vector2(open ? Ajar : 1, 1), Seconds / pace);
        }
    }
}
