namespace Lumaren.Game;

/// <summary>
/// The pack beside a lost level, which lets the player pass some. Whoever buys it is offered a larger one the next time, and
/// whoever does not comes back to the smaller ones.
/// </summary>
public static class SaveMePackManager
{
    private const int Largest = 3;

    /// <summary>The pack on offer, counted from 1.</summary>
    public static int IDPack
    {
        get => Store.GetInt("IAPackSaveMe", 1);
        set => Store.SetInt("IAPackSaveMe", value);
    }

    /// <summary>How often a larger pack was shown since the last purchase.</summary>
    public static int CountSaveMe
    {
        get => Store.GetInt("CountSaveMe");
        set => Store.SetInt("CountSaveMe", value);
    }

    /// <summary>Nobody can pass more levels than are left.</summary>
    public static StoreItemData? data => GameConfigManager.Instance.tableStore.SaveMePack.Take(IDPack)
        .LastOrDefault(static pack => pack.Rewards.TrueForAll(static reward => reward.type != (int)REWARD_TYPE.SKIP_LEVEL || reward.quantity <= GameSetting.LevelsLeft));

    private static DataIAP Store => DataManager.GetDataModel().iap;

    /// <summary>Whether it is shown now. Each showing of a larger pack counts.</summary>
    public static bool CheckShowIAP()
    {
        if (data is null || Store.GetInt("RewardSkip") > 0 || GameSetting.ModeGameplay != PlayKind.Level)
        {
            return false;
        }
        CountSaveMe += IDPack > 1 ? 1 : 0;
        return true;
    }

    /// <summary>It has been bought.</summary>
    public static void SaveData() => (CountSaveMe, IDPack) = (0, Math.Min(IDPack + 1, Largest));

    /// <summary>It was not bought.</summary>
    public static void StepDown()
    {
        if (IDPack == 2 && CountSaveMe > 4)
        {
            IDPack = 1;
        }
        if (IDPack == Largest && CountSaveMe > 2)
        {
            IDPack = 2;
        }
    }
}
