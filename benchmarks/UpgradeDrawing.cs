/*
 * Compares the median frame of the scrolling upgrades with that of a bare sprite batch drawing the
 * same pictures; both are made in the window's callback, as they need its device, and the medians
 * are read after the run.
 */
namespace Lumaren.Benchmarks;

/// <summary>The list of upgrades while it scrolls: what its frames cost beyond drawing the pictures.</summary>
internal sealed class UpgradeDrawing : IBenchmark
{
    public string Name => "upgrades";

    public IEnumerable<Figure> Measure()
    {
        using var window = new DrawingWindow(static device =>
        {
            var upgrades = new ScrollingUpgrades(device);
            return (upgrades, new BarePictures(device, upgrades));
        });
        window.Run();
        var (engine, bare) = (window.EngineFrames.Median(), window.BareFrames.Median());
        yield return new("A frame of the scrolling upgrades, milliseconds", engine);
        yield return new("Their pictures by a bare sprite batch, milliseconds", bare);
        yield return new("Scrolling upgrades / bare sprite batch", engine / bare, Limit: 1.3);
    }
}
