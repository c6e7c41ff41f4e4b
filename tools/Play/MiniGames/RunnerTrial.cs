using Lumaren.Play.Lives;
using Lumaren.Play.Players;
using Lumaren.Play.Simulations;

namespace Lumaren.Play.MiniGames;

/// <summary>One run, driven by taps on the lanes.</summary>
/// <param name="Rank">How hard it is.</param>
/// <param name="Seed">The same seed gives the same run.</param>
/// <param name="Habits">How the driver sees and taps.</param>
internal sealed record RunnerTrial(int Rank, int Seed, Habits Habits) : IJob<RunnerResult>
{
    private const float Longest = 200;

    /// <summary>All boosts of the road are known by then.</summary>
    private const int PlayerLevel = 30;

    public IEnumerable<RunnerResult> Do() => [Play()];

    private RunnerResult Play()
    {
        try
        {
            using var game = HeadlessGame.Start(Seed);
            game.World.Resize(1280, 720);
            DataManager.Instance.GetDataWorldmap(1).Level = PlayerLevel;
            (GameSetting.RankMinigameRun, GameSetting.BackGroundMiniGameRunner) = (Rank, 1 + Seed % 2);
            game.World.Scenes.Load(SceneName.SCENE_RUNNER);
            game.Run(1.5);
            game.Tap("Drive");
            return Drive(game, new Random(Seed), Habits);
        }
        catch (Exception failure)
        {
            return new RunnerResult(false, false, 0, 0, 0, 0, failure.ToString());
        }
    }

    /// <summary>Drives the run that has just begun.</summary>
    internal static RunnerResult Drive(HeadlessGame game, Random chance, Habits habits)
    {
        var (driver, hand) = (new RunnerDriver(habits, chance), new Hand(game));
        var (seconds, askAt) = (0f, 5 + 20 * chance.NextSingle());
        while (UIController.Instance.OpenPopups.Count == 0 && seconds < Longest)
        {
            // Whoever sees everything would not be helped by it if his machine hung.
            var frame = chance.Next(8, habits.Plans ? 34 : 60) / 1000f;
            game.World.Step(frame);
            seconds += frame;
            if (TutorialManage.Instance is { isTutorial: true })
            {
                // The lesson of the very first run holds it until it is understood.
                game.Run(1);
                seconds++;
                hand.Tap();
                continue;
            }
            if (driver.Decide(frame) is { } lane)
            {
                game.TapAt(game.World.Camera.ToWindow(new(0, RunnerRoad.Lane(lane))));
            }
            if (seconds > askAt && MiniGameRunController.Instance is { isWin: false, IsStill: false })
            {
                // Somebody comes to the door.
                askAt = float.PositiveInfinity;
                game.Press(Key.Back);
                game.Run(1);
                game.Tap("Level/KeepPlaying");
            }
        }
        var run = MiniGameRunController.Instance!;
        return new RunnerResult(
            NextMinigameRun.Instance is not null, run.totalTimeWin > run.data.totalTime, seconds, run.Catch.Count(REWARD_TYPE.COIN),
            run.Catch.Count(REWARD_TYPE.GEM), run.Catch.Rewards.Count(static reward => reward.type > (int)REWARD_TYPE.GEM), null);
    }
}
