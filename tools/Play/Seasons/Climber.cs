namespace Lumaren.Play.Seasons;

/// <summary>How somebody lives through a season.</summary>
internal enum Climber
{
    /// <summary>Wins seven levels a day in two sittings, and takes whatever is there.</summary>
    Regular,

    /// <summary>Wins three, claims his quests, but takes the gifts only on the last evening.</summary>
    Easygoing,

    /// <summary>Plays like the regular, and buys the gold pass as soon as his purse pays it.</summary>
    Golden,
}
