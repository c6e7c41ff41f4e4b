/*
 * Sets the runner to its highest rank, loads its scene and taps "Drive", after which each Step
 * advances the world and lets the driver react to it.
 */
using Lumaren.Play.MiniGames;
using Lumaren.Play.Players;
using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Benchmarks;

/// <summary>The runner at its highest rank, driven by somebody who sees everything.</summary>
internal sealed class SledgeRun : MiniGameAttempt
{
    /// <summary>
    /// The fixed seed gives the driver the same random numbers in each attempt.
    /// </summary>
    private readonly RunnerDriver _driver = new(Habits.Perfect, new Random(1));

    public SledgeRun(GraphicsDevice device) : base(device)
    {
        GameSetting.RankMinigameRun = GameConfigManager.Instance.tableLevelMinigameRun.datas[0].maxRank;
        World.Scenes.Load(SceneName.SCENE_RUNNER);
        Game.Run(1.5);
        Game.Tap("Drive");
    }

    protected override float Fullest => 20;

    protected override void Step(double seconds)
    {
        World.Step(seconds);
        // Without a decision nothing is tapped. Otherwise the lane's place in the world is
        // converted to window coordinates.
        if (_driver.Decide((float)seconds) is { } lane)
        {
            Game.TapAt(World.Camera.ToWindow(new(0, RunnerRoad.Lane(lane))));
        }
    }
}
