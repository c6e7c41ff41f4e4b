/*
 * Builds a button of 76 by 83 on ChunkyButton and puts its icon on the inherited Face, where Icon
 * keeps it reachable.
 */
namespace Lumaren.Game;

/// <summary>A round button with an icon.</summary>
public sealed class RoundButton : ChunkyButton
{
    public RoundButton(
        string icon, ButtonColour colour = ButtonColour.Blue, (float X, float Y) at = default, Anchor? anchor = null)
        : base(icon, colour, (76, 83), at, anchor)
    {
        Icon = new Icon(icon, Lumaren.Game.Icon.OnButton);
        Face.Add(Icon);
    }

    public Icon Icon { get; }
}
