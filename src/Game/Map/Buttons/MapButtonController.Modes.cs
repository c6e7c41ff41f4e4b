namespace Lumaren.Game;

// The levels of events: the player's own level, or the last one of the hospital, with the event's goals.
public sealed partial class MapButtonController
{
    /// <summary>Prepares an endless run of mini-games. The caller opens the next screen.</summary>
    public void LoadDBMinigameEndless()
    {
        LoadLevelOf(PlayKind.Survival);
        ConnectDB.LoadInfoMiniGameEndless(GameSetting.IDHospital);
        GameSetting.Rules = GameSetting.SurvivalRow with { };
    }

    /// <summary>Prepares the emergency rush, as hard as the player has left it or harder.</summary>
    public void LoadDBEmergencyRush()
    {
        LoadLevelOf(PlayKind.Rush);
        var hospital = GameSetting.IDHospital;
        ConnectDB.LoadInfoEmergencyRush(hospital);
        (GameSetting.Mode, GameSetting.Type) = (GameSetting.Event_Mode, GameSetting.Event_Type);
        (GameSetting.Condition1, GameSetting.Condition2) = (GameSetting.Event_Condition1, GameSetting.Event_Condition2);
        GameSetting.ControlPlus = 0;
        var reached = DataManager.GetDataModel().tableEndLess.GetInt("Difficulty_EndLess" + hospital, GameSetting.Difficulty);
        GameSetting.Difficulty = Math.Max(GameSetting.Difficulty, reached);
    }

    private static void LoadLevelOf(int mode)
    {
        GameSetting.ModeGameplay = mode;
        var hospital = GameSetting.IDHospital;
        ConnectDB.LoadInfoLevel(Math.Min(GameData.OnGetLevel(), GameSetting.TotalLevelHos(hospital)));
        ConnectDB.LoadOffers(hospital);
    }
}
