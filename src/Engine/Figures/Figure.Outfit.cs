namespace Lumaren.Engine;

// What the figure wears, and what the game shows in its slots.
public sealed partial class Figure
{
    /// <summary>The skins that it wears, one over the other.</summary>
    public IReadOnlyList<string> Worn { get; private set; } = [];

    /// <summary>Puts on these skins, one over the other; those from before are taken off.</summary>
    public void Wear(params ReadOnlySpan<string> skins)
    {
        Worn = [.. skins];
        _outfit.Wear(skins);
        _posed = false;
    }

    /// <summary>Shows another part in a slot, whatever animations say, until <see cref="ShowAsWorn"/>.</summary>
    public void Show(string slot, string part)
    {
        if (Model.FindPart(part) is >= 0 and var number)
        {
            Fill(slot, number);
        }
        else
        {
            Log.Error($"The figure {Model.Name} has no part \"{part}\".");
        }
    }

    /// <summary>Shows any picture in a slot: something on the tray, something in a hand.</summary>
    public void Show(string slot, Picture picture)
    {
        if (Fill(slot, Held) is >= 0 and var number)
        {
            _held[number] = picture;
        }
    }

    /// <summary>Shows nothing in a slot, until <see cref="ShowAsWorn"/>.</summary>
    public void Hide(string slot) => Fill(slot, FigureOutfit.Empty);

    /// <summary>The slot shows again what skins and animations say.</summary>
    public void ShowAsWorn(string slot) => Fill(slot, AsWorn);

    private int Fill(string slot, int part)
    {
        var number = Model.FindSlot(slot);
        if (number >= 0)
        {
            _swapped[number] = part;
        }
        else
        {
            Log.Error($"The figure {Model.Name} has no slot \"{slot}\".");
        }
        return number;
    }
}
