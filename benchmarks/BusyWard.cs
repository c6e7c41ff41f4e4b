using Lumaren.Play.Balancing;
using Lumaren.Play.Players;
using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Benchmarks;

/// <summary>The last level of the first hospital with everything bought, played by a quick player and drawn by the game's engine.</summary>
internal sealed class BusyWard : GamePainter
{
    private const int Level = 40;

    private readonly LevelGame _level = new(new LevelRun(1, Level, Seed: 1, Habits.Perfect, [.. Enumerable.Repeat(10_000, Level - 1)]));

    public BusyWard(GraphicsDevice device, float after = 0) : base(device)
    {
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
