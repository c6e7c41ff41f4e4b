using Lumaren.Game;

namespace Lumaren.Desktop.Tests;

/// <summary>Somebody who has come as far as a level, and has had today's gifts.</summary>
internal static class KnownPlayer
{
    /// <summary>Starts the game for him, without a window.</summary>
    public static HeadlessGame Start((int Width, int Height) size, int level, PreferenceStore? progress = null)
    {
        var game = HeadlessGame.Start(progress: progress, date: static () => DateTimeOffset.UtcNow);
        game.World.Resize(size.Width, size.Height);
        var map = DataManager.Instance.GetDataWorldmap(1);
        (map.Level, map.TotalCard) = (level, 0);
        DailyBonusManager.SaveDailyBonusState();
        DailyRewardManager.MarkShown();
        DataManager.GetDataModel().common.SetInt("FS_Piggy", 1);
        GameSetting.GetCurrentSceneMap();
        return game;
    }
}
