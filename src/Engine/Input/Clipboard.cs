namespace Lumaren.Engine;

/// <summary>What was copied. Without a window it is the game's own; the window puts the device's in its place.</summary>
public class Clipboard
{
    public virtual string Text { get; set; } = "";
}
