namespace Lumaren.Engine.MonoGame;

/// <summary>A box of the system with a few words, for when the game has no window to say them in.</summary>
public static class MessageBox
{
    private const uint Error = 0x10;

    /// <summary>Waits until the player has closed it. Where there is no screen, nothing happens.</summary>
    public static void Show(string title, string text)
    {
        // Under Linux the library would ask another program for the box, and crash as that finds no screen either.
        if (!OperatingSystem.IsLinux() || IsSet("DISPLAY") || IsSet("WAYLAND_DISPLAY"))
        {
            _ = Sdl.ShowMessage(Error, title, text, 0);
        }
    }

    private static bool IsSet(string variable) => !string.IsNullOrEmpty(Environment.GetEnvironmentVariable(variable));
}
