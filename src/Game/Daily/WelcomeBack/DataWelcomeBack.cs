using System.Globalization;

namespace Lumaren.Game;

/// <summary>How far a player who came back is with the quest of three days, and the bonuses that came with the welcome.</summary>
public sealed class DataWelcomeBack : DataManagerBase
{
    public override string StorageKeyPrefix => "WelcomeBack";

    /// <summary>The player was away for long, and shall be welcomed.</summary>
    public bool OpenWelComeBack
    {
        get => GetInt("OpenWelcomeBack") != 0;
        set => SetInt("OpenWelcomeBack", value ? 1 : 0);
    }

    /// <summary>The gifts of the welcome were taken. From then on points count.</summary>
    public bool ClaimRewardWCB
    {
        get => GetInt("ClaimRewardWCB") != 0;
        set => SetInt("ClaimRewardWCB", value ? 1 : 0);
    }

    /// <summary>When the quest was seen for the first time, as a date; empty before that.</summary>
    public string TimeOpen
    {
        get => GetString("TimeOpen");
        set => SetString("TimeOpen", value);
    }

    /// <summary>Until when a day of the quest lasts. The next one begins then.</summary>
    public OfferTime TimeClose(int day) => new(Key("TimeCloseD", day), this);

    /// <summary>Until when a bonus lasts.</summary>
    public OfferTime TimeExtra(int number) => new(Key("Time_Extra_", number), this);

    /// <summary>How much a bonus brings, in per cent.</summary>
    public int GetExtra(int number) => GetInt(Key("Wcb_Extra_", number));

    public void SetExtra(int number, int percent) => SetInt(Key("Wcb_Extra_", number), percent);

    /// <summary>The task of a day, 0 before it was drawn.</summary>
    public int GetTask(int day) => GetInt(Key("IDTask", day));

    public void SetTask(int day, int task) => SetInt(Key("IDTask", day), task);

    /// <summary>The reward of a day was taken.</summary>
    public bool IsClaimed(int day) => GetInt(Key("ClaimRewardTask", day)) != 0;

    public void Claim(int day) => SetInt(Key("ClaimRewardTask", day), 1);

    /// <summary>What has been done of a task since a day began.</summary>
    public int GetPoints(int task, int day) => GetInt(PointKey(task, day));

    public void AddPoints(int task, int day, int points) => SetInt(PointKey(task, day), Amount.Plus(GetPoints(task, day), points));

    /// <summary>The second task of the last day has always been kept under a name that is out of line.</summary>
    private static string PointKey(int task, int day) =>
        (task, day) == (2, 3) ? "PointTask2_D4" : string.Create(CultureInfo.InvariantCulture, $"PointTask{task}_D{day}");

    private static string Key(string name, int number) => name + number.ToString(CultureInfo.InvariantCulture);
}
