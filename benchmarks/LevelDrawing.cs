using Microsoft.Xna.Framework.Graphics;

namespace Lumaren.Benchmarks;

/// <summary>A busy level in the window: what its frames cost beyond drawing the pictures, and whether its garbage ever halts it.</summary>
/// <param name="hospital">Whose ward is measured.</param>
internal sealed class LevelDrawing(int hospital) : IBenchmark
{
    private const float BusySince = 60;
    private const double Frame = 1 / 60.0;

    public string Name => $"level{hospital}";

    public IEnumerable<Figure> Measure()
    {
        var (collections, pushes) = (0, 0);
        using var window = new DrawingWindow(device =>
        {
            (collections, pushes) = PlayWholeLevel(device);
            var ward = new BusyWard(device, hospital, BusySince);
            return (ward, new BarePictures(device, ward));
        });
        window.Run();
        var (engine, bare) = (window.EngineFrames.Median(), window.BareFrames.Median());
        yield return new("Pushes to the server during a level", pushes);
        yield return new("Collections of the oldest generation during a level", collections, Limit: 0);
        yield return new("A frame of a busy level, milliseconds", engine);
        yield return new("Its pictures by a bare sprite batch, milliseconds", bare);
        yield return new("Busy level / bare sprite batch", engine / bare, Limit: 1.3);
    }

    /// <summary>Counts collections and pushes. The level is drawn on a small target, since the number of its pixels makes no garbage.</summary>
    private (int Collections, int Pushes) PlayWholeLevel(GraphicsDevice device)
    {
        using var target = new RenderTarget2D(device, 16, 9);
        using var ward = new BusyWard(device, hospital);
        device.SetRenderTarget(target);
        ward.Draw(Frame);
        LoadingController.ClearAway();
        var before = GC.CollectionCount(GC.MaxGeneration);
        while (!ward.IsOver)
        {
            ward.Draw(Frame);
        }
        device.SetRenderTarget(null);
        return (GC.CollectionCount(GC.MaxGeneration) - before, ward.Pushes);
    }
}
