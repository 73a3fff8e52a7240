namespace Tessaroon.Config;

/// <summary>One attempt to read a table's file, or chain of files, in small steps.</summary>
internal sealed class TableReading : IDisposable
{
    private const int BytesPerStep = 16 * 1024;

    private readonly ITable table;
    private readonly int columnCount;
    private readonly bool packagedOnly;
    private readonly Action<ReadStream> addRow;
    private readonly IEnumerator<LoadStep> steps;
    private int loadedFileIndex;
    private bool inDownloadedCopy;

    public TableReading(ITable table, int columnCount, bool packagedOnly, Action<ReadStream> addRow)
    {
        this.table = table;
        this.columnCount = columnCount;
        this.packagedOnly = packagedOnly;
        this.addRow = addRow;
        steps = LoadRes().GetEnumerator();
    }

    public bool Failed { get; private set; }

    public bool UsedDownloadedCopy { get; private set; }

    private string FileName => TableFile.NameOf(table.Name, loadedFileIndex);

    /// <summary>Does the next piece of work; false when there is none left or the attempt has <see cref="Failed"/>.</summary>
    public bool Advance()
    {
        try
        {
            return steps.MoveNext();
        }
        catch (Exception error) when (TableFile.IsFileError(error))
        {
            ConfigUtil.ReportFileError(FileName, inDownloadedCopy, error);
            UsedDownloadedCopy |= inDownloadedCopy;
            Failed = true;
            return false;
        }
    }

    public void Dispose() => steps.Dispose();

    private IEnumerable<LoadStep> LoadRes()
    {
        do
        {
            using var file = Open();
            if (file is null)
            {
                if (loadedFileIndex > 0) yield break;

                ConfigUtil.LogError($"table file {FileName} is missing; the table stays empty");
                ConfigUtil.PackageDamaged(FileName);
                yield break;
            }

            using var inflation = new Inflation(file);
            while (inflation.Advance()) yield return default;

            foreach (var step in OnLoadFile(inflation.Read())) yield return step;

            ConfigUtil.RemoveAsset(FileName);
            loadedFileIndex++;
        }
        while (table.IsSegmented);
    }

    private Stream? Open()
    {
        inDownloadedCopy = !packagedOnly;
        if (inDownloadedCopy && ConfigUtil.OpenDownloaded(FileName) is { } downloaded)
        {
            UsedDownloadedCopy = true;
            return downloaded;
        }

        inDownloadedCopy = false;
        return ConfigUtil.OpenPackaged(FileName);
    }

    private IEnumerable<LoadStep> OnLoadFile(ReadStream rs)
    {
        var header = TableHeader.Read(rs);
        header.Expect(TableFile.FlagOf(table.Name, loadedFileIndex), columnCount);
        var paused = rs.pos;
        for (var row = 0; row < header.RowCount; row++)
        {
            addRow(rs);
            if (rs.pos - paused >= BytesPerStep)
            {
                paused = rs.pos;
                yield return default;
            }
        }
    }
}
