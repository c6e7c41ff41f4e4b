namespace Lumaren.Game;

/// <summary>A step of the mission: its number on the way, and below it what it brings.</summary>
public sealed class ItemWeekLy : Box
{
    /// <summary>From one step to the next.</summary>
    public const float Way = 290;

    private const float Height = 109;

    /// <summary>So much of each way lies below the badges at its ends.</summary>
    private const float Hidden = 26;

    /// <param name="step">Which one.</param>
    /// <param name="isLast">No way leads on from it.</param>
    public ItemWeekLy(ItemWeekLyData step, bool isLast) : base("Step" + step.Level, (Way, 0), at: (Way * (step.Level - 1), 0), anchor: Anchor.AlongLeft)
    {
        var isTaken = EventWeekLyManager.IsTaken(step);
        var isNext = step == EventWeekLyManager.Next;
        if (!isLast)
        {
            var way = step.Level == EventWeekLyManager.CurrentRank ? EventWeekLyManager.WayToNext : 1;
            Add(new ProgressBar(Way - 2 * Hidden, at: (Way / 2, Height)) { Value = isTaken ? way : 0 });
        }
        Add(new Icon(isTaken ? "missions/step-done" : isNext ? "missions/step-now" : "missions/step-locked", isNext ? 96 : 80, at: (0, Height)));
        Add(new Caption(Words.Digits(step.Level), isNext ? Lettering.Button : Lettering.Tab, (64, 50), at: (0, Height + 1)));
        Add(Cell(step, isTaken, isNext));
    }

    private static Box Cell(ItemWeekLyData step, bool isTaken, bool isNext)
    {
        // What is taken has no number any more, and the middle for itself, like a present.
        var amount = isTaken ? "" : MissionGift.AmountOf(step.Rewards);
        var middle = amount.Length == 0 ? 0 : 23;
        var gift = new MissionGift(isNext ? 104 : 84, at: (0, middle));
        gift.Show(step.Rewards);
        if (isNext)
        {
            gift.Add(new Liveliness("swing 6 1.2 1.6"));
        }
        return new Box("Cell", isNext ? (254, 238) : (222, 206), at: (0, -73))
        {
            isNext ? new Frame("boards/row-own", (100, 84)) : new Frame("ui/tile", (80, 80)),
            new Halo(isNext ? 130 : 112, at: (0, middle)),
            gift,
            new Caption(amount, Lettering.Number, (200, 44), at: (0, -66)),
            new Icon("boards/tick", 72, at: (14, 14), anchor: Anchor.TopRight) { Active = isTaken },
        };
    }
}
