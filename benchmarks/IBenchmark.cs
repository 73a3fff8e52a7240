namespace Tessaroon.Benchmarks;

/// <summary>A named set of measurements; every implementation in this project is found by itself, so set up in <see cref="Run"/>.</summary>
public interface IBenchmark
{
    string Name { get; }

    /// <summary>It opens a window, or starts a program that does.</summary>
    bool NeedsScreen => false;

    IEnumerable<Figure> Run();
}
