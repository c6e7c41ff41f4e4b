using Lumaren.Play.Months;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.Teaching;

/// <summary>The first evening of somebody new, as the map sees it: one thing at a time.</summary>
internal static class Evening
{
    private const int LastLevel = 14;

    /// <summary>Wins level after level, and tells what the map asks for in between.</summary>
    public static void Live(Report report)
    {
        using var game = HeadlessGame.Start(isNewcomer: true);
        ConnectDB.LoadTutorial();
        DataController.SetBuiltInFlags();
        ConnectDB.LoadDataGame();
        // The very first visit has its own order: a star, a decoration, a smile.
        foreach (var lesson in TutorialManage.TutorialMap.Where(static lesson => lesson.Level == 1))
        {
            TutorialManage.SetTutorial(lesson.KeySaveTut, 1);
        }
        var ledger = new Ledger();
        while (GameData.OnGetLevel() < LastLevel)
        {
            Win();
            var visit = new MapVisit(game, Way.Free, ledger);
            visit.Open();
            report.Add([new("evening before level", GameData.OnGetLevel()), new("map asks for", visit.Asked.Count, " things", Most: 1)], string.Join(", ", visit.Asked));
            if (visit.StuckAt is { } place)
            {
                report.AddFault($"Before level {GameData.OnGetLevel()} the map does not go on after {place}.");
            }
        }
    }

    private static void Win()
    {
        UIController.LoadLevel();
        GameSetting.Num_Levels = GameData.OnGetLevel();
        (GameSetting._CoinCusFinish, GameSetting.collectedKey) = (GameSetting.Goal2, 1);
        LevelEnd.Win();
        GameSetting.isGameWin = true;
    }
}
