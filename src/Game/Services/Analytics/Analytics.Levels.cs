namespace Lumaren.Game;

// How levels go.
public static partial class Analytics
{
    /// <summary>The level begins.</summary>
    public static void TrackLevelBegun() => TrackLevel("Started", "LevelWhenOpenEvent");

    /// <summary>It is won. So far the other service alone hears how levels end.</summary>
    public static void TrackLevelComplete() => TrackLevel("Completed", "LevelCompletedWhenEventOpen", ("TypeLevel", Words.Digits(GameSetting.Type)));

    /// <inheritdoc cref="TrackLevelComplete"/>
    public static void TrackLevelFail() => TrackLevel("Failed", "LevelFailedWhenEventOpen");

    /// <summary>A mini-game is won.</summary>
    public static void TrackLevelMiniComplete() => CustomEventTracking("LevelMinigame",
        ("LevelMinigame", Words.Digits(DataManager.GetDataModel().currency.TotalLevelMiniGamePullPin)), ("WorldMap", Words.Digits(GameSetting.IDWorldMap)), ("StateLevel", "Completed"));

    /// <summary>Something of a run for survival, by its name: "CoinEarn", "GemEarn", "NumPlay", "lose".</summary>
    public static void TrackEventMinigameTimeUp(string name, string value) => CustomEventTracking("Minigame_TimeUp",
        [.. ((string[])["GemEarn", "CoinEarn", "Gempent", "Boost", "NumPlay", "NumPlayGem", "lose", "win"]).Select(each => (each, each == name ? value : ""))]);

    /// <summary>Somebody wants to buy the next rank of something, or has bought it.</summary>
    public static void TrackUpgrade(bool isComplete, params ReadOnlySpan<(string Name, string Value)> parameters) => Send(
        (isComplete ? "ClickUpgradeHos" : "UpgradeHos") + Words.Digits(GameSetting.IDHospital),
        [
            .. parameters,
            ("CurrentCoins", Words.Digits(DataManager.Instance.GetWorldmapCoin(GameSetting.IDWorldMap))),
            ("CurrentGems", Words.Digits(DataManager.GetDataModel().currency.CurrentGem)),
        ]);

    /// <summary>Something was given its next rank while there is a mission of the week.</summary>
    public static void TrackUpgradeInEventWeekly(int item, int rank) =>
        CustomEventTracking("UpgradeInEventWeekly", ThisWeek, ("IDItem", Words.Digits(item)), ("LevelUpgrade", Words.Digits(rank)));

    /// <summary>The last level of a hospital is won.</summary>
    public static void TrackCompeteHos(int hospital) => Send("CompleteHos" + Words.Digits(hospital));

    /// <summary>A patient comes, is healed, or goes away.</summary>
    public static void TrackPatients(string eventName, params ReadOnlySpan<(string Name, string Value)> more) => Send(eventName, more);

    private static void TrackLevel(string state, string duringRace, params ReadOnlySpan<(string, string)> more)
    {
        CustomEventTracking("Progression",
            ("Status", state), ("Environment", "Gym_Id" + Words.Digits(GameSetting.IDHospital)), ("Stage", "Level" + Words.Digits(GameSetting.Num_Levels)));
        PostTwice("Level", duringRace, Place.Played, [("ModeLevel", GameSetting.Mode == LevelMode.Patients ? "ModeCus" : "ModeTimes"), .. more, ("StateLevel", state)]);
    }
}
