namespace Lumaren.Play.Players;

/// <summary>How somebody plays.</summary>
/// <param name="ShortestPause">Seconds before a click, at least.</param>
/// <param name="LongestPause">Seconds before a click, at most.</param>
/// <param name="Mistakes">How many of a hundred things are taken from the wrong place.</param>
/// <param name="Ahead">To how many stations the nurse is sent at once.</param>
/// <param name="Plans">Thinks about the way of the nurse and about free doctors.</param>
internal sealed record Habits(float ShortestPause, float LongestPause, int Mistakes, int Ahead, bool Plans)
{
    /// <summary>Sees and clicks like most people.</summary>
    public static readonly Habits Person = new(0.6f, 1, Mistakes: 4, Ahead: 2, Plans: false);

    /// <summary>Looks for each thing, errs often, and thinks of one errand at a time.</summary>
    public static readonly Habits Slow = new(1.6f, 2.6f, Mistakes: 12, Ahead: 1, Plans: false);

    /// <summary>Plans like somebody who never errs, with hands as quick as hands are.</summary>
    public static readonly Habits Strong = new(0.3f, 0.5f, Mistakes: 0, Ahead: 1, Plans: true);

    /// <summary>Sees everything at once and is never wrong.</summary>
    public static readonly Habits Perfect = new(0.05f, 0.05f, Mistakes: 0, Ahead: 1, Plans: true);
}
