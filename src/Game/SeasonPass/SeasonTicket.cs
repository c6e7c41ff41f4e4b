namespace Lumaren.Game;

/// <summary>The gold pass: a ticket with the season's medal on it.</summary>
public sealed class SeasonTicket : Box
{
    public SeasonTicket(float size, (float X, float Y) at = default) : base("Ticket", (196, 120), at)
    {
        Add(new Image("season/ticket") { DrawnFor = new(196, 120) });
        Add(new LightUI());
        Add(new Icon(SeasonPassManager.LoadObject("medal"), 52, at: (16, 2)));
        LocalScale = new(size);
    }
}
