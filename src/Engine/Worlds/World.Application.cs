namespace Lumaren.Engine;

// What reaches the game from the window around it.
public sealed partial class World
{
    /// <summary>What the player does with mouse and keyboard.</summary>
    public InputQueue Input { get; } = new();

    /// <summary>The player left the window and the game waits.</summary>
    public bool IsPaused { get; private set; }

    /// <summary>Tells all components that the player left the window or came back. A moment later the window lets no more frames pass.</summary>
    public void Pause(bool paused)
    {
        if (IsPaused != paused)
        {
            IsPaused = paused;
            Log.Info(paused ? "The player has left." : "The player is back.");
            foreach (var component in ComponentsThatAreOn())
            {
                Guard.Call(component, nameof(Component.OnPause), paused ? static c => c.OnPause(true) : static c => c.OnPause(false));
            }
        }
    }

    /// <summary>The game wants to end; the window sees it and closes.</summary>
    public bool IsClosing { get; private set; }

    /// <summary>What a player is told who has not closed the game himself.</summary>
    public string? Farewell { get; private set; }

    /// <summary>Ends the game as if the player had closed the window.</summary>
    public void Close(string? farewell = null) => (IsClosing, Farewell) = (true, farewell);

    /// <summary>
    /// Tells all components that the player closes the game: the newest first, so that whoever was there before them can still keep
    /// what they do.
    /// </summary>
    public void Quit()
    {
        foreach (var component in ComponentsThatAreOn().Reverse())
        {
            Guard.Call(component, nameof(Component.OnQuit), static c => c.OnQuit());
        }
    }

    private Component[] ComponentsThatAreOn() =>
        [.. _roots.SelectMany(static root => root.FindAll<Component>()).Where(static component => component.IsOn)];
}
