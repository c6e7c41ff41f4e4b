namespace Lumaren.Game;

/// <summary>The offer to pick one of three packs, or all.</summary>
public static class PickOneOfferManager
{
    /// <summary>The player's level when a pack was bought or the offer ended.</summary>
    public static int LevelBuyPickOne
    {
        get => Store.GetInt("LvBuyPickOne", 0);
        set => Store.SetInt("LvBuyPickOne", value);
    }

    private static DataIAP Store => DataManager.GetDataModel().iap;

    /// <summary>With a new day the offer may begin anew, once the player has gone on some levels.</summary>
    public static void ResetData()
    {
        Store.SetInt("AutoShowPickOne", 0);
        var level = GameData.OnGetLevel();
        var end = Store.GetString("TimePickOne");
        if (level < LevelBuyPickOne + GameConfigManager.Instance.tableGameConfig.TimeShowPickOneAgain || TimeUtils.IsAhead(end))
        {
            return;
        }
        if (DateTimeUtils.TryParseExactFormat(end, out _) && GameSetting.CheckLevel == 0)
        {
            GameSetting.CheckLevel = 1;
            LevelBuyPickOne = level;
            return;
        }
        GameSetting.CheckLevel = 0;
        Store.SetString("TimePickOne", "");
        foreach (var mark in (ReadOnlySpan<string>)["AutoShowPickOneLV", "BuyPickOne1", "BuyPickOne2", "BuyPickOne3", "BuyPickOneAll"])
        {
            Store.SetInt(mark, 0);
        }
    }
}
