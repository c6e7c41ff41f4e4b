namespace Lumaren.Benchmarks;

/// <summary>Measures something about the game. Each is a class of its own and stands in the list of Program.cs.</summary>
internal interface IBenchmark
{
    /// <summary>The word that runs this one alone.</summary>
    string Name { get; }

    IEnumerable<Figure> Measure();
}
