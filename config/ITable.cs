namespace Tessaroon.Config;

/// <summary>One of the game's tables, whatever its row class.</summary>
public interface ITable
{
    /// <summary>The row class's name without "Conf"; also the stem of the table's files.</summary>
    string Name { get; }

    /// <summary>The table is spread over a chain of files: Key.bytes, Key1.bytes and so on.</summary>
    bool IsSegmented { get; }

    Type RowType { get; }

    IReadOnlyList<Column> Columns { get; }

    IReadOnlyList<IConfRow> Rows { get; }

    bool resLoaded { get; }

    /// <summary>Loads the table unless it is loaded. Damaged files are logged and never raise an error.</summary>
    void Init();

    /// <summary>The long part of <see cref="Init"/>, for any thread.</summary>
    /// <returns>The short one, for the main thread: it puts the rows in place unless others have come meanwhile.</returns>
    Action ReadFiles();

    /// <summary>Reads the files again. Unlike <see cref="Clear"/> and <see cref="Init"/>, it keeps the rows if that fails.</summary>
    void Reload();

    void Clear();

    /// <summary>Takes these rows in place of its files and counts as loaded: for scenes and tests.</summary>
    void Fill(IEnumerable<IConfRow> rows);

    /// <summary>Reads one row in this table's layout without storing it.</summary>
    IConfRow ReadRow(ReadStream rs);
}
