namespace Lumaren.Engine.MonoGame;

/// <summary>This machine cannot show the game.</summary>
/// <param name="hasScreen">There is a screen, but nothing that could draw on it.</param>
/// <param name="cause">What else is known.</param>
public sealed class WindowException(bool hasScreen, Exception? cause = null)
    : Exception(hasScreen ? "There is no OpenGL." : "There is no screen.", cause)
{
    public bool HasScreen { get; } = hasScreen;
}
