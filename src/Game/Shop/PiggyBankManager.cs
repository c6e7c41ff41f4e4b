namespace Lumaren.Game;

/// <summary>The piggy bank: wins fill it with gems, which are had by breaking it.</summary>
public static class PiggyBankManager
{
    public static int Gem
    {
        get => Store.GetInt("PiggyBank_gem", Rules.Free);
        set => Store.SetInt("PiggyBank_gem", value);
    }

    /// <summary>The player's level when the last one was broken or given up.</summary>
    public static int LevelPiggy
    {
        get => Store.GetInt("LevelPiggyBank", 0);
        set => Store.SetInt("LevelPiggyBank", value);
    }

    private static DataIAP Store => DataManager.GetDataModel().iap;

    private static PiggyBankData Rules => GameConfigManager.Instance.tablePiggyBank.data;

    /// <summary>With a new day an empty bank whose time has run out makes room for the next.</summary>
    public static void ResetData()
    {
        var level = GameData.OnGetLevel();
        if (GameSetting.piggyRemote == 0 || Store.GetInt("PiggyBank_purchased", 0) == 1 && level < LevelPiggy + Rules.Level)
        {
            return;
        }
        var end = Store.GetString("PiggyBank_time");
        if (TimeUtils.IsAhead(end))
        {
            return;
        }
        if (DateTimeUtils.TryParseExactFormat(end, out _) && GameSetting.CheckLevel == 0)
        {
            GameSetting.CheckLevel = 1;
            LevelPiggy = level;
            return;
        }
        if (Gem == 0)
        {
            Store.SetString("PiggyBank_time", "");
            GameSetting.CheckLevel = 0;
        }
    }
}
