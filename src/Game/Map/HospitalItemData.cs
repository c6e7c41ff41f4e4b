namespace Lumaren.Game;

/// <summary>A hospital of the world map: its levels, its pay, and where its art comes from.</summary>
public sealed class HospitalItemData
{
    public int ID;
    public string Name = "";

    /// <summary>Levels played before its first one.</summary>
    public int UnlockLevel;

    public int TotalLevel;

    public int FirstLevel => UnlockLevel + 1;

    /// <summary>1 for the row that only announces what comes next.</summary>
    public int ComingSoon;

    public int[] IDReward = [];
    public int[] Reward = [];
    public float CoinCusFinishBed;
    public float CoinBed;
    public float SpeedDoctor;
    public float SpeedDoctorNPC;
    public int convert_GemToCoin;

    /// <summary>The version of its art; empty when it is built in.</summary>
    public string flagDownload = "";

    public int flagUser;
    public int[] ListUser = [];
    public string Link1And = "";
    public string Link2And = "";
    public string Link3And = "";
    public int TimeOut;

    /// <summary>The gifts for opening the next hospital.</summary>
    public List<GameRewardItem> Rewards => GameRewardItem.Pair(IDReward, Reward);
}
