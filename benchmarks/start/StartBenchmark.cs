/*
 * Hands the built desktop program to SecondStarts, choosing the folder named like the one this
 * program runs from, so that benchmark and game are of the same build.
 */
using Tessaroon.Engine;

namespace Tessaroon.Benchmarks;

/// <summary>How soon the built game is in the city.</summary>
public sealed class StartBenchmark : IBenchmark
{
    public string Name => "start";
    public bool NeedsScreen => true;

    public IEnumerable<Figure> Run()
    {
        var configuration = new DirectoryInfo(AppContext.BaseDirectory).Name;
        var program = Path.Combine(ContentFolders.Repository!, "artifacts", "bin", "Tessaroon.Desktop", configuration, "Tessaroon.dll");
        return SecondStarts.Measure(["dotnet", program], secondsLimit: 3.6);
    }
}
