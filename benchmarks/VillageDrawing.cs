/*
 * Compares the median frame of the decorated village with that of a bare sprite batch drawing its
 * pictures, and reports the bytes that a frame allocates.
 */
namespace Lumaren.Benchmarks;

/// <summary>The fully decorated village in the window: what its frames cost beyond drawing the pictures.</summary>
internal sealed class VillageDrawing : IBenchmark
{
    public string Name => "village";

    public IEnumerable<Figure> Measure()
    {
        var garbage = 0.0;
        using var window = new DrawingWindow(device =>
        {
            var village = new FullVillage(device);
            // Measured here because the village exists only once there is a device; the result
            // leaves the callback through the captured variable, which is read after the run.
            garbage = village.MeasureGarbage();
            return (village, new BarePictures(device, village));
        });
        window.Run();
        var (engine, bare) = (window.EngineFrames.Median(), window.BareFrames.Median());
        yield return new("Bytes allocated by a usual frame of the decorated village", garbage, Limit: 0);
        yield return new("A frame of the decorated village, milliseconds", engine);
        yield return new("Its pictures by a bare sprite batch, milliseconds", bare);
        yield return new("Decorated village / bare sprite batch", engine / bare, Limit: 1.3);
    }
}
