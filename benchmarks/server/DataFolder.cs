namespace Tessaroon.Benchmarks;

/// <summary>An empty folder for a server's data, which goes with the measurement.</summary>
internal sealed class DataFolder : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("tessaroon-benchmark-");

    public string Path => folder.FullName;

    public void Dispose() => folder.Delete(recursive: true);
}
