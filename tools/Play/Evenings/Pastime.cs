namespace Lumaren.Play.Evenings;

/// <summary>What somebody's time goes to.</summary>
internal enum Pastime
{
    Ward,
    MiniGame,

    /// <summary>Looks at the map, and decides.</summary>
    Map,

    /// <summary>Reads and answers what has opened, or a lesson.</summary>
    Screens,

    /// <summary>Curtains, flights, ads: nothing can be tapped.</summary>
    Waiting,
}
