namespace Lumaren.Play.Events;

/// <summary>How somebody lives through events.</summary>
internal enum Contestant
{
    /// <summary>Wins three levels every other day, and takes his time in the rush.</summary>
    Guest,

    /// <summary>Wins seven levels a day in two sittings.</summary>
    Regular,

    /// <summary>Wins fifteen in four sittings, plans ahead and has quick hands.</summary>
    Strong,
}
