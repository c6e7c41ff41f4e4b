namespace Lumaren.Game;

/// <summary>How far somebody has come, in a few numbers that can be compared.</summary>
public sealed class StorageData
{
    /// <summary>In levels.</summary>
    private const int Evening = 10;

    public string playerName = "";
    public string deviceName = "";

    /// <summary>When the player has last done something there.</summary>
    public string lastTimeSync = "";

    /// <summary>That date is only the one on which the copy has reached the server: an older game or server has told no other.</summary>
    public bool isArrival;

    public int playerGem;
    public int levelId;
    public int mapId;
    public int coins;
    public int countUpgrade;
    public int NewestHos;

    /// <summary>Whoever has won no level yet has nothing to lose. A letter may have led him back to the first one, but not his hospital.</summary>
    public bool HasWon => levelId > 1 || countUpgrade > 0;

    /// <summary>The first difference decides; whoever has as much is not richer.</summary>
    public bool IsRicherThan(StorageData other) => Wealth().CompareTo(other.Wealth()) > 0;

    /// <summary>An evening doesn't bring it as far as the other one, or it hasn't come half as far.</summary>
    public bool IsFarBehind(StorageData other) => levelId + Evening < other.levelId || 2 * levelId < other.levelId;

    private (int, int, int, int, int) Wealth() => (mapId, levelId, countUpgrade, playerGem, coins);
}
