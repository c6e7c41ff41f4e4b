namespace Lumaren.Engine;

/// <summary>The keys that mean something to the game. Letters arrive as text.</summary>
public enum Key
{
    /// <summary>Escape, or the back key of a device.</summary>
    Back,
    Enter,
    Tab,
    Erase,
    Delete,
    Left,
    Right,
    Up,
    Down,
    Home,
    End,

    /// <summary>The usual shortcuts of the platform for the clipboard.</summary>
    Copy,
    Cut,
    Paste,
    SelectAll,
}
