/*
 * Shows a place as a medal or as a number by switching between two children that both stay in the
 * box.
 */
namespace Lumaren.Game;

/// <summary>The place in a list: medals for the first three, numbers for the others.</summary>
public sealed class PlaceMark : Box
{
    private readonly Icon _medal = new("teams/place-1", 66, at: (0, -5));
    private readonly Label _number = Lettering.Heading.Write("");

    public PlaceMark((float X, float Y) at, Anchor anchor) : base("Place", (84, 80), at, anchor)
    {
        Add(_medal);
        Add(new Box("Number") { _number });
    }

    public void Show(int place)
    {
        _medal.Active = place is >= 1 and <= 3;
        _number.Object.Active = !_medal.Active;
        if (_medal.Active)
        {
            // Inside this branch the place is 1, 2 or 3, so the last arm stands for 3. Places such
            // as 4 or 0 skip it and show the number.
            _medal.Image.Picture = Pictures.Get(place switch { 1 => "teams/place-1", 2 => "teams/place-2", _ => "teams/place-3" });
        }
        _number.Text = Words.Digits(place);
    }
}
