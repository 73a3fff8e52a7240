namespace Tessaroon.Config;

/// <summary>The state of one table. Its rows are replaced as a whole, and only after all of its files were read to their end.</summary>
internal sealed class Table<TRow, TKey> : ITable
    where TRow : class, IKeyedRow<TRow, TKey>
    where TKey : notnull
{
    /// <summary>The place in the chain of the file that <see cref="OnLoadFile"/> takes next.</summary>
    private int fileIndex;

    public string Name { get; } = ConfFact.NameOf(typeof(TRow));

    public bool IsSegmented => ConfFact.segmentList.Contains(Name);

    public Type RowType => typeof(TRow);

    public IReadOnlyList<Column> Columns => field ??= Column.AllOf(typeof(TRow));

    public IReadOnlyList<IConfRow> Rows => Content.InOrder;

    public TableContent<TRow, TKey> Content { get; private set; } = new();

    public bool resLoaded { get; private set; }

    public void Init() => ReadFiles()();

    public Action ReadFiles()
    {
        if (resLoaded) return () => { };

        // A chain falls back as a whole: files of two versions need not divide the rows alike.
        foreach (var packagedOnly in new[] { false, true })
        {
            var content = new TableContent<TRow, TKey>();
            var reading = new TableReading(this, TRow.ColumnCount, packagedOnly, rs => content.Add_Item(TRow.Read(rs)));
            if (reading.Succeeds()) return () => Take(content);
            if (!reading.UsedDownloadedCopy) break;
        }

        return () => { };
    }

    public void Reload()
    {
        resLoaded = false;
        Init();
    }

    /// <summary>Adds the rows of one file, and then those of the files behind it in a chain. A damaged file adds none.</summary>
    public void OnLoadFile(string name, byte[]? data, long retCode)
    {
        var expected = TableFile.NameOf(Name, fileIndex);
        if (name != expected)
        {
            ConfigUtil.LogWarning($"invalid file: {name}, need: {expected}");
            return;
        }

        if (data is null && retCode != ConfigUtil.NotFound) ConfigUtil.LogError("text asset is null");
        var isRead = data is null || AddRows(data);
        if (isRead && data is not null && IsSegmented)
        {
            fileIndex++;
            ConfigUtil.LoadRes(TableFile.NameOf(Name, fileIndex), OnLoadFile);
            return;
        }

        fileIndex = 0;
        resLoaded = isRead;
    }

    public void Clear()
    {
        Content = new();
        resLoaded = false;
    }

    public void Fill(IEnumerable<IConfRow> rows)
    {
        var content = new TableContent<TRow, TKey>();
        foreach (var row in rows) content.Add_Item((TRow)row);

        Content = content;
        resLoaded = true;
    }

    public IConfRow ReadRow(ReadStream rs) => TRow.Read(rs);

    private void Take(TableContent<TRow, TKey> content)
    {
        if (resLoaded) return;
        Content = content;
        resLoaded = true;
    }

    private bool AddRows(byte[] data)
    {
        try
        {
            var rs = new ReadStream(data);
            var header = TableHeader.Read(rs);
            header.Expect(TableFile.FlagOf(Name, fileIndex), TRow.ColumnCount);
            var rows = new List<TRow>();
            while (rows.Count < header.RowCount) rows.Add(TRow.Read(rs));

            rows.ForEach(Content.Add_Item);
            return true;
        }
        catch (InvalidDataException error)
        {
            ConfigUtil.LogWarning(error.Message);
            return false;
        }
    }
}
