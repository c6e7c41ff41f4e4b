namespace Lumaren.Game;

/// <summary>How players help each other in teams.</summary>
public sealed class TableSocial
{
    public int GemCreateTeam;
    public int MemberTeam;
    public int SpeedUpCoinTimes;
    public int SpeedUpCoinRate;

    /// <summary>Coins that one answer to a request brings.</summary>
    public int helpCoinAmount = 100;

    /// <summary>Coins after which a request is closed.</summary>
    public int helpCoinAmountTotal = 300;

    public int helpCoinTimes = 3;
    public int helpHeartTimes = 3;
    public int StateChat = 1;

    /// <summary>Seconds between two requests for coins.</summary>
    public int speedUpRequestTimeCoin = 14400;

    /// <summary>Coins for giving a life.</summary>
    public int rewardHelpHeart = 10;

    public static TableSocial LoadLocalCfg() => TableReader.Read<TableSocial>("Social_config");
}
