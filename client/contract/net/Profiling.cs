namespace Tessaroon.Client;

/// <summary>A scope that marks a stretch of code for a profiler, and costs nothing.</summary>
public readonly struct Profiling : IDisposable
{
    public static Profiling Sample(string name) => default;

    public void Dispose() { }
}
