/*
 * Pairs a Toggle with a frame, whose picture the toggle's Look callback swaps to match the state
 * it is given.
 */
namespace Lumaren.Game;

/// <summary>Switches something on and off.</summary>
public sealed class Switch : Box
{
    public Switch(bool value = false, (float X, float Y) at = default, Anchor? anchor = null)
        : base("Switch", (96, 50), at, anchor)
    {
        // Holds the off picture, whatever the starting value, until Look is called.
        var look = new Frame("ui/toggle-off", (96, 50));
        Toggle = new Toggle(value)
        {
            Margin = 15,
            Look = isOn => look.Picture = Pictures.Get(isOn ? "ui/toggle-on" : "ui/toggle-off"),
        }.Grows(this);
        Add(Toggle);
        Add(look);
    }

    public Toggle Toggle { get; }
}
