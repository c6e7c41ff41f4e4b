namespace Lumaren.Game;

/// <summary>What belongs to a level and is missing when somebody did not get there by playing.</summary>
public static class LevelJump
{
    public static void CountLevels()
    {
        // What returns some levels after its end must not wait for one that lies far ahead now.
        var level = GameData.OnGetLevel();
        PiggyBankManager.LevelPiggy = Math.Min(PiggyBankManager.LevelPiggy, level);
        PickOneOfferManager.LevelBuyPickOne = Math.Min(PickOneOfferManager.LevelBuyPickOne, level);
        if (GameSetting.IDWorldMap == 1)
        {
            var player = DataManager.GetDataModel().currency;
            player.TotalLevelNormal = level;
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
