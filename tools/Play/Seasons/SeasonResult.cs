namespace Lumaren.Play.Seasons;

/// <summary>What a season has brought to somebody.</summary>
internal sealed record SeasonResult
{
    /// <summary>The step that he has reached, counted from 1.</summary>
    public int Steps { get; set; }

    /// <summary>How many days before the end he stood on the last one; nothing if he never did.</summary>
    public double? DaysLeft { get; set; }

    /// <summary>The day of the month on which he bought the gold pass, 0 without one.</summary>
    public int PassBought { get; set; }

    /// <summary>The quests of each day.</summary>
    public List<QuestRecord> Quests { get; init; } = [];

    /// <summary>Coins that the gifts for everybody are worth, without clothes.</summary>
    public double FreeWorth { get; set; }

    /// <summary>Coins that the gifts of the gold pass are worth.</summary>
    public double GoldWorth { get; set; }

    /// <summary>Steps whose gifts he has not taken.</summary>
    public int Unclaimed { get; set; }

    /// <summary>The same for those of the gold pass.</summary>
    public int GoldLeft { get; set; }

    /// <summary>Parts of the season's outfit that he owns.</summary>
    public int Clothes { get; set; }

    /// <summary>Gifts of the fashion week that he has taken.</summary>
    public int Tiers { get; set; }

    /// <summary>How many days before the end of the week he had reached the last one; nothing if he never did.</summary>
    public double? WeekLeft { get; set; }

    /// <summary>Coins that those gifts are worth, without clothes.</summary>
    public double WeekWorth { get; set; }

    /// <summary>Packs of the week that showed themselves.</summary>
    public int Packs { get; set; }

    public List<string> Faults { get; init; } = [];
}
