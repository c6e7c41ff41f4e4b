using Lumaren.Play.Lives;

namespace Lumaren.Play.Events;

/// <summary>The gifts of events that somebody has taken, each once.</summary>
internal sealed class EventGifts
{
    private static readonly string[] s_sources = ["EventWeekly", "EventRacing", "EventEmergencyRush"];

    private readonly Dictionary<string, List<GameRewardItem>> _taken = [];
    private readonly List<string> _came = [];

    public int Count => _taken.Count;

    /// <summary>All that lay in them.</summary>
    public IEnumerable<GameRewardItem> Taken => _taken.Values.SelectMany(static gifts => gifts);

    /// <summary>What they are worth in coins.</summary>
    public double Worth => Taken.Sum(static gift => Ledger.InCoins((REWARD_TYPE)gift.type, gift.quantity));

    /// <summary>What the marks of the progress say that he has. The game does not report lives.</summary>
    public string Promised => List(Taken.Where(static gift => gift.type != (int)REWARD_TYPE.INFINITY_HEART).Select(static gift => Write((REWARD_TYPE)gift.type, gift.quantity)));

    /// <summary>What has really come.</summary>
    public string Came => List(_came);

    public static bool IsGift(string source) => s_sources.Any(each => source.Contains(each, StringComparison.Ordinal));

    public static string Write(REWARD_TYPE reward, int quantity) => $"{reward}:{quantity}";

    /// <summary>In an order that does not depend on when they came.</summary>
    public static string List(IEnumerable<string> gifts) => string.Join(' ', gifts.Order(StringComparer.Ordinal));

    /// <summary>Something has come.</summary>
    public void Hear(string source, REWARD_TYPE reward, int quantity)
    {
        if (IsGift(source))
        {
            _came.Add(Write(reward, quantity));
        }
    }

    /// <summary>Looks which marks the progress has.</summary>
    public void Look()
    {
        foreach (var step in EventWeekLyManager.Steps.Where(EventWeekLyManager.IsTaken))
        {
            Add($"mission {EventWeekLyManager.Event.ID}, step {step.Level}", step.Rewards);
        }
        foreach (var milestone in Enumerable.Range(0, EventRacingManager.ClaimState))
        {
            Add($"race {EventRacingManager.ID}, milestone {milestone}", EventRacingManager.GetRewardMilestonesData()[milestone].Rewards);
        }
        if (EventRacingManager.ClaimBoxRankTop == 1 && EventRacingManager.RankFinal is > 0 and var place)
        {
            Add($"race {EventRacingManager.ID}, prize", EventRacingManager.GetRewardTopBoxData()[place - 1].Rewards);
        }
        var rush = EventEmergencyRushManager.Record;
        if (rush.ClaimRewardBest == 1)
        {
            Add($"rush {rush.ID}, best run", EventEmergencyRushManager.PrizeOf(rush.RankBestScore, isBest: true));
            Add($"rush {rush.ID}, all runs", EventEmergencyRushManager.PrizeOf(rush.RankScoreTotal, isBest: false));
        }
    }

    private void Add(string name, List<GameRewardItem> gifts) => _taken.TryAdd(name, gifts);
}
