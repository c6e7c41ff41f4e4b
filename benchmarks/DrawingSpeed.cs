namespace Lumaren.Benchmarks;

/// <summary>The same moving sprites and texts, drawn by the game's engine and by bare batches of MonoGame, in turn.</summary>
internal sealed class DrawingSpeed : IBenchmark
{
    public string Name => "drawing";

    public IEnumerable<Figure> Measure()
    {
        using var window = new DrawingWindow(static device =>
        {
            var engine = new EngineCrowd(device);
            return (engine, new BareCrowd(device, engine));
        });
        window.Run();
        var (engine, bare) = (window.EngineFrames.Median(), window.BareFrames.Median());
        yield return new($"{Crowd.Sprites:#,0} sprites and {Crowd.Texts} texts by the engine, milliseconds a frame", engine);
        yield return new("The same by bare batches, milliseconds a frame", bare);
        yield return new("Engine / bare batches", engine / bare, Limit: 1.25);
    }
}
