using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Benchmarks;

/// <summary>A mini-game at its fullest: what its frames cost beyond drawing the pictures, and whether its garbage ever halts it.</summary>
/// <param name="name">What it is called on the command line.</param>
/// <param name="game">What it is called in the table.</param>
/// <param name="begin">Starts an attempt.</param>
internal sealed class MiniGameDrawing(string name, string game, Func<GraphicsDevice, MiniGameAttempt> begin) : IBenchmark
{
    private const double Frame = 1 / 60.0;

    public string Name => name;

    public IEnumerable<Figure> Measure()
    {
        var collections = 0;
        using var window = new DrawingWindow(device =>
        {
            // Whoever comes from the map has seen the nurse and most letters before.
            PlayToTheEnd(device);
            collections = PlayToTheEnd(device);
            var attempt = begin(device);
            attempt.GoToTheFullestMoment();
            return (attempt, new BarePictures(device, attempt));
        });
        window.Run();
        var (engine, bare) = (window.EngineFrames.Median(), window.BareFrames.Median());
        yield return new("Collections of the oldest generation during an attempt", collections, Limit: 0);
        yield return new($"A frame of {game}, milliseconds", engine);
        yield return new("Its pictures by a bare sprite batch, milliseconds", bare);
        yield return new("Mini-game / bare sprite batch", engine / bare, Limit: 1.3);
    }

    /// <summary>The attempt is drawn on a small target, since the number of its pixels makes no garbage.</summary>
    private int PlayToTheEnd(GraphicsDevice device)
    {
        using var target = new RenderTarget2D(device, 16, 9);
        using var attempt = begin(device);
        device.SetRenderTarget(target);
        attempt.Draw(Frame);
        // As the game does behind the curtain.
        LoadingController.ClearAway();
        var before = GC.CollectionCount(GC.MaxGeneration);
        while (!attempt.IsOver)
        {
            attempt.Draw(Frame);
        }
        device.SetRenderTarget(null);
        return GC.CollectionCount(GC.MaxGeneration) - before;
    }
}
