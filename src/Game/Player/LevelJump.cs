namespace Lumaren.Game;

/// <summary>What belongs to a level and is missing when somebody did not get there by playing.</summary>
public static class LevelJump
{
    public static void CountLevels()
    {
        if (GameSetting.IDWorldMap == 1)
        {
            var player = DataManager.GetDataModel().currency;
            player.TotalLevelNormal = GameData.OnGetLevel();
            player.TotalPoint = player.TotalLevelNormal + player.TotalLevelEndLess;
        }
    }

    /// <summary>Every patient has a photo in the album.</summary>
    public static void MeetPatients()
    {
        var met = PatientData.GetListUnlockedPatient();
        PatientData.SetListUnlockedPatient([.. met.Union(GameConfigManager.Instance.tableIDPatient.datas.Select(static patient => patient.ID))]);
    }
}
