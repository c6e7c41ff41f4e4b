namespace Lumaren.Game;

/// <summary>A sign above a station that has to be seen to. A tap on it is one on the station.</summary>
public sealed class StationSign : WorldCanvas
{
    /// <param name="icon">What it is about.</param>
    /// <param name="place">Its middle, in units from the station's place.</param>
    public StationSign(Devices station, Icon icon, Vector2 place) : base("Notice", (84, 84), (place.X, place.Y), layer: Layer.Gameplay)
    {
        Add(new Frame("ui/tip", (80, 80)));
        Add(icon);
        Add(new TapArea { Of = station.Shape });
    }
}
