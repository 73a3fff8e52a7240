using Tessaroon.Config;
using Tessaroon.Rows;

namespace Tessaroon.Builder;

/// <summary>Writes the files of all tables into the packaged folder.</summary>
public sealed class TableStep : IBuildStep
{
    public IEnumerable<Job> Jobs(string sources) => [new("tables", Write)];

    private static void Write(Output output)
    {
        foreach (var file in GameRows.Shipped.Files()) output.Save($"{TableFile.Folder}/{file.Name}", file.Bytes);
    }
}
