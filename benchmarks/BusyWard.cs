using Lumaren.Play.Balancing;
using Lumaren.Play.Players;
using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Benchmarks;

/// <summary>The last level of the first hospital with everything bought, played by a quick player and drawn by the game's engine.</summary>
internal sealed class BusyWard : IPainter
{
    private const int Level = 40;

    private readonly LevelGame _level = new(new LevelRun(1, Level, Seed: 1, Habits.Perfect, [.. Enumerable.Repeat(10_000, Level - 1)]));
    private readonly Renderer _renderer;

    public BusyWard(GraphicsDevice device, float after = 0)
    {
        _renderer = new Renderer(device);
        _level.Game.World.Resize(Crowd.Width, Crowd.Height);
        while (_level.Seconds < after)
        {
            _level.Step();
        }
    }

    /// <summary>How sharp pictures are when they are drawn smaller.</summary>
    public SamplerState Sampler => _renderer.Sampler;

    /// <summary>The same textures for both.</summary>
    public Texture2D TextureOf(int page) => _renderer.TextureOf(page);

    public bool IsOver => _level.IsOver;

    /// <summary>What was drawn last.</summary>
    public DrawBatch Picture { get; } = new();

    /// <summary>How many frames were drawn.</summary>
    public int Frames { get; private set; }

    public void Draw(double seconds)
    {
        Frames++;
        _level.Step();
        _level.Game.World.Draw(Picture);
        _renderer.Draw(Picture);
    }

    public void Dispose()
    {
        _renderer.Dispose();
        _level.Dispose();
    }
}
