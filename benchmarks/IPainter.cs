namespace Lumaren.Benchmarks;

/// <summary>One of two ways to draw the same.</summary>
internal interface IPainter : IDisposable
{
    /// <summary>Lets some time pass and draws what is then seen.</summary>
    void Draw(double seconds);
}
