namespace Lumaren.Server.Teams;

/// <summary>How much members can help each other, as games know it too.</summary>
internal sealed class HelpTable(ContentStore content)
{
    private Row Table => content.Table<Row>("Social_config") ?? new();

    /// <summary>What one help with coins brings.</summary>
    public int Coins => Table.helpCoinAmount;

    /// <summary>What an ad takes off the wait for coins.</summary>
    public TimeSpan Step => TimeSpan.FromSeconds(Table.speedUpRequestTimeCoin);

    public int Helpers(LineKind kind) => kind == LineKind.Lives ? Table.helpHeartTimes : Table.helpCoinTimes;

    /// <summary>How long somebody waits who has asked.</summary>
    public TimeSpan Wait(LineKind kind) => TimeSpan.FromSeconds(kind == LineKind.Lives ? Table.waitHeart : Table.waitCoin);

    private sealed class Row
    {
        public int helpCoinAmount = 100;
        public int helpHeartTimes = 3;
        public int helpCoinTimes = 3;
        public int speedUpRequestTimeCoin = 14400;
        public int waitHeart = 4 * 3600;
        public int waitCoin = 8 * 3600;
    }
}
