namespace Lumaren.Engine;

// The part of the running game that brings taps to what is tapped.
public sealed partial class World
{
    internal Taps Taps { get; } = new();

    /// <summary>The text field that hears the keyboard.</summary>
    internal TextField? Writing { get; set; }

    /// <summary>The top and the foot of the place where the player writes, in pixels of the window.</summary>
    public (Vector2 Top, Vector2 Foot)? WritingPlace => Writing?.Place;

    /// <summary>Grows whenever an arranger may have come to a canvas, so that canvases need not look for them each frame.</summary>
    internal int Arrangements { get; set; }

    /// <summary>The keyboard leaves the field where the player writes, if there is one.</summary>
    public void StopWriting() => Writing?.StopWriting();

    private void Hear(InputEvent input)
    {
        if (Writing?.Hear(input) == true)
        {
            return;
        }
        if (input is KeyEvent key)
        {
            Input.Keys.Add(key.Key);
        }
        Taps.Hear(input);
    }
}
