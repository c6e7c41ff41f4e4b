namespace Lumaren.Game;

/// <summary>Now and then Play leads to a mini-game first, until it is won or skipped.</summary>
public static class MiniGameIntro
{
    private const string Skipped = "SkipMiniLevel";

    private static string Key => Skipped + GameSetting.GetExactFormat(GameData.OnGetLevel());

    /// <summary>The mini-game that waits at the player's level: the next one of the kind that opens there. Nothing if there is none.</summary>
    public static ItemGamePullPin? Next()
    {
        var level = GameData.OnGetLevel();
        if (!ConnectDB.dictUnlockMiniGame.TryGetValue(GameSetting.IDWorldMap, out var plan) || !plan.Level.Contains(level) || WasSkipped())
        {
            return null;
        }
        var rows = GameConfigManager.Instance.tableGamePullPin.datas;
        var opened = rows.Find(row => row.LevelUnlock == level);
        return opened is null || !MiniGameTab.IsOpen(opened.ModePin) ? null : rows.Find(row => row.ModePin == opened.ModePin && ItemPullPin.IsNew(row));
    }

    /// <summary>Play leads to the ward again, as long as the player is at this level.</summary>
    public static void End() => DataManager.Instance.SetTutorial(Key, 1);

    /// <summary>The player would rather go on in the ward.</summary>
    public static void Skip()
    {
        Preferences.SetInt(Key, 1);
        var (common, hospital) = (DataManager.GetDataModel().common, GameSetting.GetExactFormat(GameSetting.IDHospital));
        DataSyncUtils.ByItself(() =>
        {
            common.SetInt("countSkip" + hospital, common.GetInt("countSkip" + hospital, 0) + 1);
            common.SetInt("LevelSkip" + hospital, GameData.OnGetLevel());
        });
    }

    private static bool WasSkipped() => Preferences.GetInt(Key) != 0 || DataManager.Instance.GetTutorial(Key) != 0;
}
