namespace Lumaren.Benchmarks;

/// <summary>A long list while it scrolls: what its frames cost beyond drawing the pictures.</summary>
/// <param name="name">What it is called on the command line.</param>
/// <param name="list">What it is called in the table.</param>
/// <param name="open">Opens its screen.</param>
/// <param name="view">What scrolls there.</param>
internal sealed class ScrollDrawing(string name, string list, Action open, Func<ScrollView> view) : IBenchmark
{
    public string Name => name;

    public IEnumerable<Figure> Measure()
    {
        using var window = new DrawingWindow(device =>
        {
            var screen = new ScrollingScreen(device, open, view);
            return (screen, new BarePictures(device, screen));
        });
        window.Run();
        var (engine, bare) = (window.EngineFrames.Median(), window.BareFrames.Median());
        yield return new($"A frame of {list} while scrolling, milliseconds", engine);
        yield return new("The same pictures by a bare sprite batch, milliseconds", bare);
        yield return new("Scrolling list / bare sprite batch", engine / bare, Limit: 1.3);
    }
}
