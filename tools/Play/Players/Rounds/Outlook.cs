namespace Lumaren.Play.Players.Rounds;

/// <summary>What will be when the nurse has made some more visits.</summary>
internal record struct Outlook
{
    /// <summary>Seconds from now.</summary>
    public float Time;

    /// <summary>The point of the room where she is.</summary>
    public int Point;

    /// <summary>What she carries, and what lies ready for her.</summary>
    public Things Tray;
    public Things Stock;

    /// <summary>Free places on the tray.</summary>
    public int Room;

    /// <summary>The wishes that are fulfilled and the beds that are clean, a bit for each.</summary>
    public uint Fulfilled;
    public uint Cleaned;

    /// <summary>The sterilisers: what each holds or will hold, and until when it works.</summary>
    public Cleaner First;
    public Cleaner Second;

    public Mill Mill;

    public bool IsCold;

    public void Take(int item)
    {
        Room--;
        Tray = Tray.With(item, 1);
    }

    public void Give(int item)
    {
        Room++;
        Tray = Tray.With(item, -1);
    }
}
