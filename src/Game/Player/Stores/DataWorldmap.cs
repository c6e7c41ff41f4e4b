namespace Lumaren.Game;

/// <summary>What the player has reached on one world map: coins, level, keys, and how levels have gone.</summary>
public sealed class DataWorldmap : DataManagerBase
{
    public DataWorldmap(int id)
    {
        idWorldmap = id;
        dataDecorate = KeepRecordsOf(new DataDecorateSync());
        SetPrefix("world" + id);
    }

    public int idWorldmap { get; }

    public DataDecorateSync dataDecorate { get; }

    /// <summary>May fall below zero: whoever spends asks first.</summary>
    public int CurrentCoin
    {
        get => GetInt("map_coin", 0);
        set => SetInt("map_coin", value);
    }

    /// <summary>The level that comes next.</summary>
    public int Level
    {
        get => Math.Max(1, GetInt("level", 1));
        set => SetInt("level", value);
    }

    public int HospitalUnlocked
    {
        get => Math.Clamp(GetInt("HospitalUnlocked", 1), 1, GameConstan.totalHos);
        set => SetInt("HospitalUnlocked", value);
    }

    public int CountUpgrade
    {
        get => GetInt("CountUpgrade", 0);
        set => SetInt("CountUpgrade", value);
    }

    public int TotalKeys
    {
        get => Math.Max(0, GetInt("WorldmapKeys", 0));
        set => SetInt("WorldmapKeys", value);
    }

    /// <summary>Cards that buy decorations.</summary>
    public int TotalCard
    {
        get => GetInt("WorldmapCard", 1);
        set => SetInt("WorldmapCard", value);
    }

    /// <summary>Wins that count towards harder goals.</summary>
    public int CountWin
    {
        get => GetInt("CountWin", 0);
        set => SetInt("CountWin", value);
    }

    /// <summary>Losses at successive levels that count towards easier goals.</summary>
    public int CountLose
    {
        get => GetInt("CountLose", 0);
        set => SetInt("CountLose", value);
    }

    /// <summary>Losses since the last win.</summary>
    public int LoseStreak
    {
        get => GetInt("LoseStreak", 0);
        set => SetInt("LoseStreak", value);
    }

    /// <summary>The level of the last loss that counted.</summary>
    public int LevelLoseStreak
    {
        get => GetInt("LevelLoseStreak", 0);
        set => SetInt("LevelLoseStreak", value);
    }

    /// <summary>The level at which a paying player was first seen.</summary>
    public int LevelPurcharse
    {
        get => GetInt("LevelPurcharse", 0);
        set => SetInt("LevelPurcharse", value);
    }

    /// <summary>The set of goals in use.</summary>
    public int TypeDB
    {
        get => GetInt("TypeDB", 0);
        set => SetInt("TypeDB", value);
    }

    public int Goal1
    {
        get => GetInt("Goal1", 0);
        set => SetInt("Goal1", value);
    }

    public int Goal2
    {
        get => GetInt("Goal2", 0);
        set => SetInt("Goal2", value);
    }

    public int Goal3
    {
        get => GetInt("Goal3", 0);
        set => SetInt("Goal3", value);
    }

    public override void SetPrefix(string prefix)
    {
        base.SetPrefix(prefix);
        dataDecorate.SetPrefix("decorate_" + prefix);
    }

    public void AddCoin(int amount, bool raiseEvents) => SetCoin(Amount.Plus(CurrentCoin, amount), raiseEvents);

    public void MinusCoin(int amount, bool raiseEvents) => SetCoin(Amount.Minus(CurrentCoin, amount), raiseEvents);

    public void SetCoin(int amount, bool raiseEvents)
    {
        CurrentCoin = amount;
        if (raiseEvents)
        {
            DataManagerEvent.RaiseCurrencyEvents(REWARD_TYPE.COIN);
        }
    }
}
