namespace Tessaroon.Benchmarks;

/// <summary>A named set of measurements; every implementation in this project is found by itself, so set up in <see cref="Run"/>.</summary>
public interface IBenchmark
{
    string Name { get; }

    IEnumerable<Figure> Run();
}
