/*
 * Opens, inflates and parses a table's files in turn, calling addRow once per row. Succeeds runs
 * LoadRes, and the index and copy flag that LoadRes and Open keep tell its catch which file
 * failed. An instance serves one attempt, as the index is never reset; Table makes a second,
 * packaged-only one if UsedDownloadedCopy is true.
 */
namespace Tessaroon.Config;

/// <summary>One attempt to read a table's file, or chain of files.</summary>
internal sealed class TableReading(ITable table, int columnCount, bool packagedOnly, Action<ReadStream> addRow)
{
    private int loadedFileIndex;
    private bool inDownloadedCopy;

    public bool UsedDownloadedCopy { get; private set; }

    private string FileName => TableFile.NameOf(table.Name, loadedFileIndex);

    /// <summary>False, with a line in the log, when a file is damaged.</summary>
    public bool Succeeds()
    {
        try
        {
            LoadRes();
            return true;
        }
        catch (Exception error) when (TableFile.IsFileError(error))
        {
            ConfigUtil.ReportFileError(FileName, inDownloadedCopy, error);
            UsedDownloadedCopy |= inDownloadedCopy;
            return false;
        }
    }

    private void LoadRes()
    {
        do
        {
            using var file = Open();
            if (file is null)
            {
                // A missing later file is the normal end of a chain; a missing first file also
                // returns normally, so Succeeds gives true with no rows.
                if (loadedFileIndex > 0) return;

                ConfigUtil.LogError($"table file {FileName} is missing; the table stays empty");
                ConfigUtil.PackageDamaged(FileName);
                return;
            }

            using var inflation = new Inflation(file);
            OnLoadFile(inflation.Read());
            ConfigUtil.RemoveAsset(FileName);
            loadedFileIndex++;
        }
        while (table.IsSegmented);
    }

    private Stream? Open()
    {
        // Set before opening, so that an error thrown by OpenDownloaded itself still counts
        // against the downloaded copy.
        inDownloadedCopy = !packagedOnly;
        if (inDownloadedCopy && ConfigUtil.OpenDownloaded(FileName) is { } downloaded)
        {
            UsedDownloadedCopy = true;
            return downloaded;
        }

        inDownloadedCopy = false;
        return ConfigUtil.OpenPackaged(FileName);
    }

    private void OnLoadFile(ReadStream rs)
    {
        var header = TableHeader.Read(rs);
        header.Expect(TableFile.FlagOf(table.Name, loadedFileIndex), columnCount);
        for (var row = 0; row < header.RowCount; row++) addRow(rs);
    }
}
