/*
 * Plays a level for real, then lets LevelReplay bring the same result to a game prepared in the
 * same way, and compares what the player has afterwards. Look takes the level, coins, keys and
 * achievement scores after each of the two. The game keeps these in shared objects, so the played
 * game has to be closed before the second one is prepared.
 */
using Lumaren.Game;
using Lumaren.Play.Balancing;
using Lumaren.Play.Lives;
using Lumaren.Play.Players;

namespace Lumaren.Play.Tests.Lives;

public sealed class LevelReplayTests
{
    /// <summary>The longest time without a break for the nurse, and the seconds that were played.</summary>
    private static readonly int[] s_aboutTime = [10, 20];

    [Theory]
    [InlineData(1, 12)]
    [InlineData(2, 50)]
    public void A_level_that_happens_again_counts_and_pays_as_when_it_was_played(int hospital, int level)
    {
        // The list has an entry for each earlier level of the hospital: 12 - 1 = 11 in the first,
        // and 50 - 41 = 9 in the second.
        var run = new LevelRun(hospital, level, Seed: 1, Habits.Perfect, [.. Enumerable.Repeat(2_000, hospital == 1 ? level - 1 : level - 41)]);
        PlayedLevel played;
        string[] expected;
        using (var real = new LevelGame(run))
        {
            while (!real.IsOver)
            {
                real.Step();
            }
            played = PlayedLevel.Of(run, real.Result());
            // Has to be read before the block ends, while the data are still those of the played
            // game.
            expected = Look();
        }
        Assert.True(played.IsWon);

        using var life = new Life(seed: 1, new DateTimeOffset(2026, 1, 5, 0, 0, 0, TimeSpan.Zero), new([], new Dictionary<int, PlayedLevel[]>()));
        using (LevelGame.Prepare(run))
        {
            UIController.LoadLevel();
            LevelReplay.Live(played, life);
            Assert.Equal(expected, Look());
        }
    }

    /// <summary>
    /// Gives one line of text for each count, so that a failure names the achievement that differs.
    /// The two in s_aboutTime are left out.
    /// </summary>
    private static string[] Look()
    {
        var player = DataManager.GetDataModel();
        var map = DataManager.Instance.GetDataWorldmap(1);
        return
        [
            $"level {map.Level}, {map.CurrentCoin} coins, {map.TotalKeys} keys",
            .. GameConfigManager.Instance.tableAchievement.datas.Where(static row => !s_aboutTime.Contains(row.ID))
                .Select(row => $"{row.ID}: {player.achievement.GetAchievementData(row.ID).Score}"),
        ];
    }
}
