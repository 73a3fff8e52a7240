using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Tessaroon.Server;

/// <summary>The server's one file. The first write opens a transaction, which stays open until it is committed or rolled back.</summary>
internal sealed class Database : IDisposable
{
    public const string FileName = "server.db";

    private const string Schema = """
        PRAGMA synchronous = NORMAL;
        PRAGMA journal_mode = WAL;
        BEGIN IMMEDIATE;
        CREATE TABLE IF NOT EXISTS accounts (
            id INTEGER PRIMARY KEY, uid TEXT NOT NULL UNIQUE, sdk_token BLOB UNIQUE, lobby_token BLOB UNIQUE);
        CREATE TABLE IF NOT EXISTS slices (owner INTEGER, name TEXT, json TEXT NOT NULL, PRIMARY KEY (owner, name));
        CREATE TABLE IF NOT EXISTS timers (player INTEGER, kind TEXT, json TEXT, due INTEGER NOT NULL, PRIMARY KEY (player, kind, json));
        CREATE INDEX IF NOT EXISTS timers_by_time ON timers (due);
        CREATE TABLE IF NOT EXISTS sessions (player INTEGER PRIMARY KEY, id BLOB UNIQUE, token BLOB, key BLOB, sequence INTEGER);
        CREATE TABLE IF NOT EXISTS sent (
            player INTEGER REFERENCES sessions ON DELETE CASCADE, sequence INTEGER, message INTEGER, body BLOB,
            PRIMARY KEY (player, sequence)) WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS done (
            player INTEGER REFERENCES sessions ON DELETE CASCADE, vector BLOB, PRIMARY KEY (player, vector)) WITHOUT ROWID;
        PRAGMA user_version = 1;
        COMMIT;
        """;

    private readonly SqliteConnection connection;
    private readonly Dictionary<string, SqliteCommand> prepared = [];

    // See NumberChange.
    private int latestChange = Random.Shared.Next();

    /// <exception cref="StorageException">The file is left as it was found.</exception>
    public Database(ServerOptions options)
    {
        FilePath = PathIn(options.DataFolder);
        connection = Connection(FilePath);
        try
        {
            Directory.CreateDirectory(options.DataFolder);

            // Until SQLite has locked the file, another start could rename it for a copy.
            using var turn = HeldFile.Claim(Path.Combine(options.DataFolder, "server.lock"));
            var journal = new Journal(FilePath);
            if (options.Copy is { } copy) ReplaceFile(copy, journal, options.Log);
            if (!File.Exists(FilePath))
            {
                RefuseIfMissed(journal, options.Log);
                CreateFile();
            }

            // SQLite would take an empty file for a new one, and the player would find a new city without a word. To look into the file
            // later would be too late: when this process closes it, SQLite loses its lock on it.
            var inFile = Journal.ChangeNumberOf(FilePath)
                ?? throw new StorageException(StorageTrouble.Damaged, FilePath, "the file is no database");
            journal.Return(inFile);
            connection.Open();
            KeepPrivate();
            Execute(connection, "PRAGMA locking_mode = EXCLUSIVE");
            Examine(journal, inFile, options.Log);

            // One by one, because the library passes over what goes wrong behind the first statement of a command.
            foreach (var statement in Schema.Split(';', StringSplitOptions.RemoveEmptyEntries)) Execute(connection, statement);

            // The file itself has to know its number before anybody copies it.
            NumberChange(connection, latestChange);
            Execute(connection, "PRAGMA wal_checkpoint");
        }
        catch (StorageException)
        {
            Dispose();
            throw;
        }
        catch (Exception error) when (error is SqliteException or IOException or UnauthorizedAccessException)
        {
            Dispose();

            // These statements are never wrong themselves, only the file that they meet.
            var unknown = error is SqliteException ? StorageTrouble.Damaged : StorageTrouble.ReadOnly;
            throw new StorageException(StorageException.TroubleIn(error) ?? unknown, FilePath, error.Message);
        }
    }

    public string FilePath { get; }

    public bool HasWritten => raw.sqlite3_get_autocommit(connection.Handle) == 0;

    /// <summary>What belongs to the file lies beside it, not beside a link that leads to it: SQLite does so with the journal.</summary>
    public static string PathIn(string folder)
    {
        var path = Path.Combine(Path.GetFullPath(folder), FileName);
        return new FileInfo(path) is { LinkTarget: not null } link ? link.ResolveLinkTarget(returnFinalTarget: true)!.FullName : path;
    }

    public static SqliteConnection Connection(string file) => new(new SqliteConnectionStringBuilder
    {
        DataSource = file, Pooling = false, ForeignKeys = true, DefaultTimeout = 1,
    }.ConnectionString);

    /// <summary>Gives a copy a number of its own; see <see cref="NumberChange"/>.</summary>
    public static void NumberCopy(SqliteConnection copy) => NumberChange(copy, ~Random.Shared.Next());

    /// <summary>The values stand for $1, $2 and so on.</summary>
    public List<T> Read<T>(string sql, Func<SqliteDataReader, T> read, params ReadOnlySpan<object> values)
    {
        using var row = Command(sql, values).ExecuteReader();
        var rows = new List<T>();
        while (row.Read()) rows.Add(read(row));

        return rows;
    }

    /// <summary>The first number that a query finds, or 0.</summary>
    public long Number(string sql, params ReadOnlySpan<object> values) => Command(sql, values).ExecuteScalar() as long? ?? 0;

    public void Write(string sql, params ReadOnlySpan<object> values) => Write(sql, _ => true, values);

    public List<T> Write<T>(string sql, Func<SqliteDataReader, T> read, params ReadOnlySpan<object> values)
    {
        if (!HasWritten) Command("BEGIN", []).ExecuteNonQuery();

        return Read(sql, read, values);
    }

    public void Commit()
    {
        if (!HasWritten) return;

        NumberChange(connection, latestChange + 1);
        End("COMMIT");
        latestChange++;
    }

    public void RollBack() => End("ROLLBACK");

    /// <summary>What is written before the backup has ended goes into the copy too.</summary>
    public sqlite3_backup BeginBackup(SqliteConnection copy) => raw.sqlite3_backup_init(copy.Handle, "main", connection.Handle, "main");

    public void Dispose() => connection.Dispose();

    private void ReplaceFile(string copy, Journal journal, Action<string> log)
    {
        RefuseIfInUse();
        var former = new WorldCopies(FilePath).PutInPlace(copy, journal);
        log($"{copy} has taken the place of {FilePath}" + (former is null ? "" : $", which is kept as {former}"));
    }

    /// <summary>On most systems a file can be renamed while another server writes to it.</summary>
    private void RefuseIfInUse()
    {
        if (!File.Exists(FilePath)) return;

        using var file = Connection(FilePath);
        try
        {
            file.Open();
            CopyJournalOnClose(file, false);
            Execute(file, "PRAGMA locking_mode = EXCLUSIVE");
            Execute(file, "PRAGMA application_id");
        }
        catch (SqliteException error) when (StorageException.TroubleIn(error) != StorageTrouble.InUse)
        {
            // A damaged file is what the copy is for.
        }
    }

    /// <summary>Somebody who has lost a city must not find a new one without a word.</summary>
    private void RefuseIfMissed(Journal journal, Action<string> log)
    {
        // SQLite would delete a journal without a file, and with it the latest changes of one that was only moved away.
        var hasJournal = !journal.IsEmpty;
        if (hasJournal) log($"the journal of {FilePath} is kept as {journal.PutAside()}, and used again when the file is back");

        var copies = new WorldCopies(FilePath);
        var hasCopy = copies.LatestSound is not null;
        if (!hasJournal && !hasCopy) return;

        var way = hasCopy ? $"go on with a copy; for a new world, move {copies.Folder} away" : "start again for a new world";
        throw new StorageException(StorageTrouble.MissingFile, FilePath, $"the file is gone. Put it back, or {way}");
    }

    /// <summary>The file gets its name when it is more than empty, so that a crash leaves none that looks like a damaged city.</summary>
    private void CreateFile()
    {
        var draft = FilePath + ".new";
        using (var file = Connection(draft))
        {
            file.Open();
            Execute(file, "PRAGMA journal_mode = WAL");
        }

        HeldFile.Move(draft, FilePath);
    }

    /// <summary>Nothing is written before the file has been found sound. If it is not, closing leaves it and its journal as they are.</summary>
    private void Examine(Journal journal, int inFile, Action<string> log)
    {
        CopyJournalOnClose(connection, false);

        // From here on no other server can have the file, and it has been read with the journal, but only in memory.
        var read = (int)Number("PRAGMA application_id");
        if (!journal.Continues(inFile))
        {
            connection.Dispose();
            throw new StorageException(
                StorageTrouble.ForeignJournal, journal.PutAside(), $"the journal of another {FileName} was put aside");
        }

        if (Inspection.FindBadPage(connection) is { } damage)
            throw new StorageException(StorageTrouble.Damaged, FilePath, $"the file is damaged: {damage}");

        if (journal.IsAheadOf(read))
            log($"the journal of {FilePath} is damaged, so the latest changes are missing; it is kept as {journal.Keep()}");

        CopyJournalOnClose(connection, true);
    }

    /// <summary>SQLite copies the journal into the file and deletes it when it closes a file, unless this is off.</summary>
    private static void CopyJournalOnClose(SqliteConnection file, bool isOn) =>
        raw.sqlite3_db_config(file.Handle, raw.SQLITE_DBCONFIG_NO_CKPT_ON_CLOSE, isOn ? 0 : 1, out _);

    /// <summary>
    /// Each change has a number, by which <see cref="Journal"/> tells whether a journal belongs to the file. SQLite itself has none that
    /// every change alters, but it keeps the application_id, which is free for us, at a fixed place of the first page. A change takes the
    /// next number. An opening begins anywhere, so that of two copies that are both played on, neither takes the other's journal. A copy
    /// that the server makes gets a number below zero, which no change has, so that the city's own journal does not fit it.
    /// </summary>
    private static void NumberChange(SqliteConnection file, int number)
    {
        // In some languages a number below zero begins with a sign that SQLite does not know.
        Execute(file, FormattableString.Invariant($"PRAGMA application_id = {number}"));
    }

    private static void Execute(SqliteConnection file, string sql)
    {
        using var command = new SqliteCommand(sql, file);
        command.ExecuteNonQuery();
    }

    /// <summary>The journal beside the file takes over its rights.</summary>
    private void KeepPrivate()
    {
        const UnixFileMode Own = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        if (!OperatingSystem.IsWindows() && File.GetUnixFileMode(FilePath) is var mode && (mode & ~Own) != 0)
        {
            File.SetUnixFileMode(FilePath, mode & Own);
        }
    }

    private void End(string sql)
    {
        if (HasWritten) Command(sql, []).ExecuteNonQuery();
    }

    private SqliteCommand Command(string sql, ReadOnlySpan<object> values)
    {
        if (!prepared.TryGetValue(sql, out var command))
        {
            prepared[sql] = command = connection.CreateCommand();
            command.CommandText = sql;
        }

        for (var i = 0; i < values.Length; i++)
        {
            if (i < command.Parameters.Count) command.Parameters[i].Value = values[i];
            else command.Parameters.AddWithValue($"${i + 1}", values[i]);
        }

        return command;
    }
}
