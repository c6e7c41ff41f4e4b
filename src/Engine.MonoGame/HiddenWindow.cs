using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Engine.MonoGame;

/// <summary>Draws the game where nobody sees it, to save a picture of it.</summary>
public sealed class HiddenWindow : Game
{
    private const double Frame = 1 / 60.0;

    public HiddenWindow() => _ = new GraphicsDeviceManager(this)
    {
        PreferredDepthStencilFormat = DepthFormat.None,
        GraphicsProfile = GraphicsProfile.HiDef,
    };

    /// <summary>Lets the game run for some seconds of its own time, as fast as it can, and saves what it then shows.</summary>
    public void SavePicture(World world, (int Width, int Height) size, float after, string file)
    {
        var (width, height) = size;
        RunOneFrame();
        world.Resize(width, height);
        var batch = new DrawBatch();
        // What is created in the first frame is in its place after the second.
        for (var frames = Math.Max(2, (int)Math.Ceiling(after / Frame)); frames > 0; frames--)
        {
            world.Step(Frame);
        }
        world.Draw(batch);
        using var picture = new RenderTarget2D(GraphicsDevice, width, height);
        using var renderer = new Renderer(GraphicsDevice);
        GraphicsDevice.SetRenderTarget(picture);
        GraphicsDevice.Clear(Color.Black);
        renderer.Draw(batch);
        GraphicsDevice.SetRenderTarget(null);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        using var stream = File.Create(file);
        picture.SaveAsPng(stream, width, height);
    }
}
