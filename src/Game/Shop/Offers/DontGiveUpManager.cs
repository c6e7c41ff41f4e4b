namespace Lumaren.Game;

/// <summary>Cheers up whoever has lost some levels: a pack with something for the way in which he lost.</summary>
public static class DontGiveUpManager
{
    private const string Showed = "DontGiveUp_showed";

    public static readonly OfferTime Time = new("DontGiveUp_time");

    public static readonly TimedOffer Offer = new("DontGiveUp")
    {
        Item = Item,
        CanShowButton = CanShowButton,
        CanAutoShowPopup = CanAutoShowPopup,
        SecondsLeft = static () => Time.SecondsLeft,
        SaveData = static _ => SaveData(),
        Purchase = static item => new(item, "DontGiveUp", "Buy_DontGive", "Buy_DontGive"),
    };

    /// <summary>The bonus for the way in which the last level was lost, counted from 0.</summary>
    private static int Bonus => GameSetting.TypeGameLose switch
    {
        LoseKind.ThingThrownAway => 4,
        LoseKind.PatientLeft => 5,
        LoseKind.TooFewPatients => GameSetting.Mode == LevelMode.AgainstTheClock ? 3 : 1,
        _ => GameSetting.Mode == LevelMode.AgainstTheClock ? 2 : 0,
    };

    private static DataIAP Store => DataManager.GetDataModel().iap;

    private static bool IsOpen => Products.Count > 0 && GameUtils.CheckUnlockFeature(GameConfigManager.Instance.tableLevelUnlockFeature.Level_unlock_DontGiveUp);

    private static List<StoreItemData> Products => GameConfigManager.Instance.tableStore.DontGiveUp;

    /// <summary>Whether it stands. What is kept as no date begins anew, so that it ends some time.</summary>
    public static bool CanShowButton()
    {
        if (IsOpen && Time is { IsSet: true, IsDate: false })
        {
            Time.Start(Products[0].Time);
        }
        return IsOpen && Time.IsRunning;
    }

    /// <summary>
    /// It comes after the very first loss, and again when one level was lost twice or three in a row were lost. With that the
    /// losses are forgotten.
    /// </summary>
    public static bool CanAutoShowPopup()
    {
        var isFirst = GameSetting.streakLoseDontGiveUp1 == 1 && Store.GetInt(Showed) == 0;
        if (!IsOpen || !isFirst && GameSetting.streakLoseDontGiveUp1 < 2 && GameSetting.streakLoseDontGiveUp2 < 3)
        {
            return false;
        }
        if (isFirst)
        {
            Store.SetInt(Showed, 1);
        }
        Time.Start(Products[0].Time);
        GameSetting.streakLoseDontGiveUp1 = GameSetting.streakLoseDontGiveUp2 = 0;
        MapButtonController.Instance?.ShowFeature("DontGiveUp");
        return true;
    }

    /// <summary>It has been sold, and is over.</summary>
    public static void SaveData()
    {
        Store.SetInt("DontGiveUp_purchased", 1);
        Time.Start(0);
    }

    /// <summary>The pack, with what helps against the last loss.</summary>
    private static StoreItemData? Item()
    {
        var bonuses = GameConfigManager.Instance.tableRewardDontGiveUp.datas;
        return Products is not [var item, ..] ? null
            : bonuses.ElementAtOrDefault(Bonus) is not { } bonus ? item
            : item with { ListRewardID = [.. item.ListRewardID, .. bonus.ListIDReward], ListReward = [.. item.ListReward, .. bonus.NumReward] };
    }
}
