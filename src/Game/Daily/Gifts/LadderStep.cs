namespace Lumaren.Game;

/// <summary>A step of the day's ladder: its number on the way, and below it what it gives.</summary>
public sealed class LadderStep : Box
{
    /// <summary>From one step to the next.</summary>
    public const float Way = 178;

    private const float Height = 88;

    /// <summary>So much of each way lies below the badges at its ends.</summary>
    private const float Hidden = 24;

    private readonly int _place;
    private readonly PrizeTile _prize;
    private readonly ProgressBar _way = new(Way - 2 * Hidden, at: (Way / 2, Height));
    private readonly Icon _badge = new("missions/step-locked", 76, at: (0, Height));

    /// <param name="place">How many steps lie before it.</param>
    /// <param name="number">What stands on its badge.</param>
    /// <param name="prize">What it gives.</param>
    /// <param name="isLast">No way leads on from it.</param>
    public LadderStep(int place, string number, PrizeTile prize, bool isLast = false) : base("Step", (Way, 0), at: (Way * place, 0), anchor: Anchor.AlongLeft)
    {
        (_place, _prize) = (place, prize);
        prize.At = new(0, -36);
        _way.Active = !isLast;
        Add(_way);
        Add(_badge);
        Add(new Caption(number, Lettering.Tab, (56, 46), at: (0, Height + 1)));
        Add(prize);
    }

    /// <summary>Shows it as it looks for whoever has taken so many steps.</summary>
    public void Show(int taken)
    {
        (_prize.IsTaken, _prize.IsNext) = (_place < taken, _place == taken);
        _way.Value = _place < taken - 1 ? 1 : 0;
        _badge.LocalScale = new(_place == taken ? 1.2f : 1);
        _badge.Image.Picture = Pictures.Get(_place < taken ? "missions/step-done" : _place == taken ? "missions/step-now" : "missions/step-locked");
    }
}
