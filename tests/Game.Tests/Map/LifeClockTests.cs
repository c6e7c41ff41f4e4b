/*
 * Checks how lives return with time, in a running game and across two runs that share one
 * PreferenceStore. The test owns the clock: Start hands the game a delegate that reads _now, and
 * Pass moves _now on before it runs a few frames. Start has to come before Lives or Wait is read,
 * since both go through the instance of the top bar.
 */
namespace Lumaren.Game.Tests.Map;

public sealed class LifeClockTests
{
    private static readonly DateTimeOffset s_noon = new(2026, 3, 1, 12, 0, 0, TimeSpan.Zero);

    private DateTimeOffset _now = s_noon;

    private static Counter Lives => TopbarMapController.Instance!.groupHeart;

    private static string Wait => ((Note)Lives.Find("Note")!).Label.Text;

    [Fact]
    public void Lives_come_back_while_the_game_runs_and_while_it_is_closed()
    {
        var progress = new PreferenceStore();
        using (var game = Start(progress))
        {
            Assert.Equal(("5", "full"), (Lives.Label.Text, Wait));
            for (var i = 0; i < 4; i++)
            {
                HeartController.MinusHeart(true);
            }
            // Four of 5 lives are gone. A life takes 1800 s, so after 1799 s one second is
            // missing, and the next brings 2/5 and a full half-hour again.
            Pass(game, 1799);
            Assert.Equal(("1/5", "+1 in 00:01"), (Lives.Label.Text, Wait));
            Pass(game, 1);
            Assert.Equal(("2/5", "+1 in 30:00"), (Lives.Label.Text, Wait));
        }
        // What is left of a half-hour does not count.
        _now = _now.AddSeconds(2 * 1800 + 1400);
        using (var game = Start(progress))
        {
            // The 5000 s hold two whole half-hours, so 2 + 2 = 4 lives.
            Assert.Equal(("4/5", "+1 in 30:00"), (Lives.Label.Text, Wait));
            HeartController.AddTimeSecondsInfinity(5400, true);
            HeartController.MinusHeart(true);
            Assert.Equal(("", "1h 30m"), (Lives.Label.Text, Wait));
            // One second more than the endless 5400 s, which is also long enough for the missing
            // life.
            Pass(game, 5401);
            Assert.Equal(("5", "full"), (Lives.Label.Text, Wait));
        }
    }

    private HeadlessGame Start(PreferenceStore progress)
    {
        var game = HeadlessGame.Start(progress: progress, date: () => _now);
        (GameConfigManager.Instance.tableGameConfig.MaxHeart, GameConfigManager.Instance.tableGameConfig.RestoreTime) = (5, 1800);
        TopbarManager.Instance.ShowTopbarMap();
        return game;
    }

    private void Pass(HeadlessGame game, int seconds)
    {
        _now = _now.AddSeconds(seconds);
        // Game time moves by 1.1 s however many seconds the clock has jumped.
        game.Run(1.1);
    }
}
