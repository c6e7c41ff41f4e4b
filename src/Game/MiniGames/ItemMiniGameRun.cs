namespace Lumaren.Game;

/// <summary>The running mini-game: its pace, and what lies on the road.</summary>
public sealed class ItemMiniGameRun
{
    public int maxRank;
    public float speedBackground;
    public float speedWay;
    public float speedItem;

    /// <summary>Seconds from one thing on the road to the next.</summary>
    public float durationSpawnItem;

    /// <summary>Per cent by which each rank makes the run longer.</summary>
    public float percentDifficultType1;

    /// <summary>Per cent by which each rank lets things come faster.</summary>
    public float percentDifficultType2;

    /// <summary>Most obstacles in a row.</summary>
    public int maxItemDie;

    /// <summary>Most other things in a row.</summary>
    public int maxItemReward;

    public int rewardCoin;

    /// <summary>Seconds without losing lives.</summary>
    public int rewardHeart;

    // Shares of the road in per cent.
    public float percentDie;
    public float percentPoint;
    public float percentGem;
    public float percentCoin;
    public float percentBoostGP;
    public float percentBoostMiniGame;

    /// <summary>Seconds that a shield lasts.</summary>
    public float timeBoost;

    /// <summary>Seconds of the first run.</summary>
    public float totalTime;

    public int gemRetry;
    public int rewardPointLose;

    /// <summary>Somebody can arrive. Faster than this, things would leap over the sledge.</summary>
    public bool LeadsSomewhere => speedItem is > 1 and < 60 && totalTime > 0 && maxRank >= 0 && gemRetry >= 0;
}
