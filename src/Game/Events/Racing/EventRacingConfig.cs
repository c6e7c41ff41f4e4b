namespace Lumaren.Game;

/// <summary>What the server says of the race.</summary>
public sealed class EventRacingConfig : EventConfig
{
    private const int Kinds = 2;

    public int id;

    /// <summary>What counts: 1 medicines, 2 beds.</summary>
    public int id_event = -1;

    /// <summary>From when on it is spoken of, and until when prizes wait.</summary>
    public string time_show_from = "";
    public string time_show_to = "";

    protected override bool IsThere => id_event is >= 1 and <= Kinds && TimeUtils.HasBegunHere(time_show_from);
}
