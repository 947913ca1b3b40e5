namespace Benchmarks;

/// <summary>Measures one thing. Wants a machine with nothing else to do.</summary>
internal interface IBenchmark
{
    /// <summary>Figures by their name, each a median.</summary>
    IEnumerable<(string Name, double Value)> Measure();
}
