namespace Lumaren.Game;

/// <summary>What the server says of this week's pharmacy.</summary>
public sealed class EventPharmacy
{
    public int id;
    public int status;
    public string time_from = "";
    public string time_to = "";
}
