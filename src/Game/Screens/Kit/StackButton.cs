namespace Lumaren.Game;

/// <summary>A button with its name below the icon, as they stand beside the map's play button.</summary>
public sealed class StackButton : ChunkyButton
{
    public StackButton(string term, string icon, ButtonColour colour, (float X, float Y) at = default, Anchor? anchor = null)
        : base(term, colour, (160, 112), at, anchor)
    {
        Icon = new Icon(icon, Lumaren.Game.Icon.OnButton, at: (0, 14));
        Face.Add(Icon);
        Face.Add(new Caption(term, Lettering.Tab, (132, 34), at: (0, -30)));
    }

    public Icon Icon { get; }
}
