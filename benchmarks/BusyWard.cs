using Lumaren.Play.Balancing;
using Lumaren.Play.Players;
using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Benchmarks;

/// <summary>The last level of a hospital with everything bought, played by a quick player and drawn by the game's engine.</summary>
internal sealed class BusyWard : GamePainter
{
    /// <summary>How many levels each hospital has.</summary>
    private static readonly int[] s_levels = [40, 60, 60, 60];

    private readonly LevelGame _level;

    public BusyWard(GraphicsDevice device, int hospital, float after = 0) : base(device)
    {
        _level = new(new LevelRun(hospital, s_levels.Take(hospital).Sum(), Seed: 1, Habits.Perfect, [.. Enumerable.Repeat(10_000, s_levels[hospital - 1] - 1)]));
        World.Resize(Crowd.Width, Crowd.Height);
        while (_level.Seconds < after)
        {
            _level.Step();
        }
    }

    public bool IsOver => _level.IsOver;

    protected override World World => _level.Game.World;

    public override void Dispose()
    {
        base.Dispose();
        _level.Dispose();
    }

    protected override void Step(double seconds) => _level.Step();
}
