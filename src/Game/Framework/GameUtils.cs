using System.Text.RegularExpressions;

namespace Lumaren.Game;

/// <summary>Helpers that every feature calls: here where the game is, and what the player can afford.</summary>
public static partial class GameUtils
{
    public static string GetCurrentScene() => World.Current.Scenes.Shown;

    public static bool InSceneGameplay() => GetCurrentScene() == SceneName.SCENE_GAMEPLAY;

    public static bool IsSceneMiniGame() => GetCurrentScene() is SceneName.SCENE_MINIGAME or SceneName.SCENE_MINIGAME_RUN or SceneName.SCENE_RUNNER;

    public static bool InSceneMap() => GetCurrentScene() == GameSetting.CurrentSceneMap;

    /// <summary>The window is nearly square, like a tablet.</summary>
    public static bool IsScreenIpad() => World.Current.Camera.Shape == WindowShape.Tablet;

    /// <summary>The window is very wide.</summary>
    public static bool IsScreenMax() => World.Current.Camera.Shape == WindowShape.Long;

    public static bool CheckEnoughCoin(int coinPrice, out int coinInsufficient) =>
        IsEnough(DataManager.Instance.GetWorldmapCoin(GameSetting.IDWorldMap), coinPrice, out coinInsufficient);

    public static bool CheckEnoughGem(int gemPrice, out int gemInsufficient) =>
        IsEnough(DataManager.GetDataModel().currency.CurrentGem, gemPrice, out gemInsufficient);

    public static bool CheckEnoughBoost(BOOST_TYPE boostType) => DataManager.GetDataModel().currency.GetBoost(boostType) > 0;

    public static bool CheckUnlockFeature(int levelUnlock) => GameData.OnGetLevel() >= levelUnlock;

    /// <summary>Tells the server how others see the player. If it does not hear, it is told after the next login.</summary>
    /// <param name="done">Hears whether the server has answered.</param>
    public static Routine? SendProfile(Action<bool>? done = null)
    {
        DataLoginUtils.HasNewProfile = true;
        DataLoginUtils.SyncFullName = PlayerProfile.Name;
        if (!APIServerManager.Instance.Exists())
        {
            return null;
        }
        var profile = PlayerProfile.ToJson();
        return APIServerManager.Instance.Ask<APIResultBase>(
            new Question("user_change_profile", ("new_profile", profile)) { Name = "APIChangeProfile" },
            reply =>
            {
                // A login that was asked before may still bring the old name.
                DataLoginUtils.HasNewProfile &= !reply.IsSucessRequest() || profile != PlayerProfile.ToJson() || APIServerManager.Instance.isDeciding;
                done?.Invoke(reply.status.Length > 0);
            },
            () => done?.Invoke(false));
    }

    /// <summary>Leaves letters, digits, punctuation and blanks: what the game's typefaces can write.</summary>
    public static string RemoveEmoji(string text) => Emoji().Replace(text, "");

    /// <summary>Whether every upgrade of every hospital reached so far is at its highest rank.</summary>
    public static bool CheckFullUpgrade()
    {
        for (var hospital = 1; hospital <= GameSetting.IDHospital; hospital++)
        {
            var table = UpgradeData.Read(hospital);
            if (!IsFull("Nurse", table.Nurse, hospital) || !IsFull("Doctor", table.Doctor, hospital)
                || !IsFull("AutoDevice", table.AutoDevice, hospital) || !IsFull("Device", table.Device, hospital)
                || !IsFull("Revenue", table.Revenue, hospital) || !IsFull("Patience", table.Patience, hospital))
            {
                return false;
            }
        }
        return true;
    }

    private static bool IsFull(string kind, List<UpgradeItemData> items, int hospital) =>
        items.TrueForAll(item => (int)GameData.GetRankUpgrade($"Rank{kind}Item{hospital}{item.ID}", 1, hospital) >= item.MaxRank);

    private static bool IsEnough(int owned, int price, out int missing)
    {
        missing = owned >= price ? 0 : Amount.Minus(price, owned);
        return owned >= price;
    }

    [GeneratedRegex(@"[\p{C}]|[\p{So}]|[\u20E3]")]
    private static partial Regex Emoji();
}
