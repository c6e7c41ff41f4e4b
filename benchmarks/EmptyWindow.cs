using Microsoft.Xna.Framework;

namespace Lumaren.Benchmarks;

/// <summary>What any MonoGame program needs until its first picture: nothing but a window, which then closes.</summary>
internal sealed class EmptyWindow : Game
{
    public const string Shown = "The empty window is shown.";

    public EmptyWindow() => _ = new GraphicsDeviceManager(this) { PreferredBackBufferWidth = 1600, PreferredBackBufferHeight = 900 };

    protected override void Draw(GameTime gameTime) => GraphicsDevice.Clear(Color.Black);

    protected override void EndDraw()
    {
        base.EndDraw();
        Console.WriteLine(Shown);
        Exit();
    }
}
