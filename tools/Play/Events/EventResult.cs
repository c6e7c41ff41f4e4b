namespace Lumaren.Play.Events;

/// <summary>What two weeks of events have brought to somebody.</summary>
internal sealed record EventResult
{
    /// <summary>His place in the race, 0 without one.</summary>
    public int RacePlace { get; set; }

    /// <summary>The milestones that he has passed.</summary>
    public int Milestones { get; set; }

    /// <summary>Days from the first midnight of the race until the last one.</summary>
    public double? LastMilestone { get; set; }

    /// <summary>His places in the rush, by the best run and by all runs together.</summary>
    public int BestPlace { get; set; }
    public int TotalPlace { get; set; }

    /// <summary>The steps of each mission that he has reached.</summary>
    public int[] Steps { get; init; } = [0, 0];

    /// <summary>How many days before its end he had reached all of them; nothing if he never did.</summary>
    public double?[] DaysLeft { get; init; } = [null, null];

    /// <summary>Which kind of work each of them was about.</summary>
    public int[] Missions { get; init; } = [0, 0];

    /// <summary>What gifts were worth, and what levels have paid, in coins.</summary>
    public double Gifts { get; set; }
    public double Pay { get; set; }

    /// <summary>Minutes that he has played on after what he wanted to do anyway: on days of the race, of the rush, and on others.</summary>
    public List<double> OnRaceDays { get; init; } = [];
    public List<double> OnRushDays { get; init; } = [];
    public List<double> Otherwise { get; init; } = [];

    /// <summary>The points of all villagers at the end of each contest.</summary>
    public Dictionary<int, string> Village { get; init; } = [];

    /// <summary>The race from hour to hour.</summary>
    public List<string> Hours { get; init; } = [];

    public List<string> Faults { get; init; } = [];
}
