namespace Lumaren.Server.Mails;

/// <summary>When the server writes by itself, and what it sends along.</summary>
internal sealed class Occasion
{
    /// <summary>Begins the terms of the letter.</summary>
    public string Name = "";

    /// <summary>The term of whoever signs it.</summary>
    public string SentBy = "";

    /// <summary>Sent when the player reaches this hospital.</summary>
    public int Hospital;

    /// <summary>Sent each year from this day on, "12-24".</summary>
    public string Day = "";

    /// <summary>For so many days.</summary>
    public int Days = 1;

    /// <summary>Kinds of gifts, and how many of each.</summary>
    public List<int> ListID = [];
    public List<int> ListReward = [];
}
