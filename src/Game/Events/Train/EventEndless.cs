namespace Lumaren.Game;

/// <summary>What the server would say of the treasure train.</summary>
public sealed class EventEndless
{
    public int id;

    /// <summary>0 when there is none.</summary>
    public int status;

    public string time_from = "";
    public string time_to = "";
}
