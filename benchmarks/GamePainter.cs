using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Benchmarks;

/// <summary>Lets a part of the game go on and draws it by the game's engine.</summary>
internal abstract class GamePainter(GraphicsDevice device) : IPainter
{
    private readonly Renderer _renderer = new(device);

    /// <summary>How sharp pictures are when they are drawn smaller.</summary>
    public SamplerState Sampler => _renderer.Sampler;

    /// <summary>What was drawn last.</summary>
    public DrawBatch Picture { get; } = new();

    /// <summary>How many frames were drawn.</summary>
    public int Frames { get; private set; }

    /// <summary>The same textures for both ways to draw.</summary>
    public Texture2D TextureOf(int page) => _renderer.TextureOf(page);

    protected abstract World World { get; }

    public void Draw(double seconds)
    {
        Frames++;
        Step(seconds);
        World.Draw(Picture);
        _renderer.Draw(Picture);
    }

    public virtual void Dispose() => _renderer.Dispose();

    /// <summary>Lets a frame pass.</summary>
    protected abstract void Step(double seconds);
}
