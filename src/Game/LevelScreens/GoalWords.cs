using System.Globalization;

namespace Lumaren.Game;

/// <summary>What the loaded level asks for, written the same on every card and screen.</summary>
public static class GoalWords
{
    /// <summary>Coins, patients, smiles, or a time to hold out.</summary>
    public static string Goal => GameSetting.Mode switch
    {
        LevelMode.Survive => Count(GameSetting.Goal3),
        LevelMode.Event => GameSetting.GetExactFormat(GameSetting.Event_Goal[0]),
        _ => Words.Number(GameSetting.Goal1),
    };

    /// <summary>The goal as a request: "Heal 12 patients".</summary>
    public static string GoalInWords => GameSetting.Mode switch
    {
        LevelMode.Survive => Goal,
        // There is no end to it but that of patience.
        LevelMode.Event => I18nExtension.GetTextI18n("EmergencyRush/Goal"),
        _ => I18nExtension.GetTextI18n("Goal" + GameSetting.Type, I18nExtension.Text(Goal)),
    };

    /// <summary>The limit in words: "13 patients are coming".</summary>
    public static string LimitInWords => Limit == "" ? "" : I18nExtension.GetTextI18n(GameSetting.Mode == LevelMode.Patients ? "Goal4" : "Goal5", I18nExtension.Text(Limit));

    /// <summary>So many patients, or so much time; nothing if only the goal ends the level.</summary>
    public static string Limit => GameSetting.Mode switch
    {
        LevelMode.Patients => GameSetting.GetExactFormat(GameSetting.Cus),
        LevelMode.AgainstTheClock => GameUtils.GetTimeString("%m:%ss", (int)GameSetting.Time),
        _ => "",
    };

    /// <summary>What has been reached of a goal; seconds as a clock shows them.</summary>
    public static string Count(int reached) => GameSetting.Mode == LevelMode.Survive
        ? GameUtils.GetTimeString("%m:%ss", reached)
        : reached.ToString(CultureInfo.InvariantCulture);
}
