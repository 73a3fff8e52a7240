using Tessaroon.Config;
using Tessaroon.Engine;

namespace Tessaroon.Benchmarks;

/// <summary>The game's own tables, as players load them.</summary>
public sealed class TableBenchmark : IBenchmark
{
    public string Name => "tables";

    public IEnumerable<Figure> Run() =>
        TableLoad.Measure(ConfigUtil.FilesBelow(ContentFolders.Data), millisecondsLimit: 200, holdLimit: Felt.Frame);
}
