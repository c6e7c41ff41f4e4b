using Microsoft.Xna.Framework;

namespace Lumaren.Benchmarks;

/// <summary>What any MonoGame program needs until its first picture: nothing but a window.</summary>
internal sealed class EmptyWindow : BareGame
{
    /// <summary>Starts this program as an empty window.</summary>
    public const string Word = "empty-window";

    private bool _isShown;

    public EmptyWindow() => _ = new GraphicsDeviceManager(this) { PreferredBackBufferWidth = 1600, PreferredBackBufferHeight = 900 };

    protected override void Draw(GameTime gameTime) => GraphicsDevice.Clear(Color.Black);

    protected override void EndDraw()
    {
        base.EndDraw();
        if (!_isShown)
        {
            _isShown = true;
            Console.WriteLine(StartingTime.Sign);
        }
    }
}
