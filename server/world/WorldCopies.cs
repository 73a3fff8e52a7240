using Microsoft.Data.Sqlite;

namespace Tessaroon.Server;

/// <summary>The folder beside the server's file with a copy of it for each of the last days on which the server ran.</summary>
internal sealed class WorldCopies(string file)
{
    private const int MostDays = 3;

    public string Folder => file + ".copies";

    /// <summary>The latest first.</summary>
    public List<WorldCopy> All => Directory.Exists(Folder)
        ? [.. Directory.GetFiles(Folder).Select(WorldCopy.At).OfType<WorldCopy>().OrderByDescending(copy => copy.Number)]
        : [];

    public WorldCopy? LatestSound => All.Find(copy => FindDamage(copy) is null);

    /// <summary>Keeps a sound <paramref name="world"/> in place of the copy of the same day, or else of the oldest.</summary>
    public void Add(SqliteConnection world, DateTime time)
    {
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(Folder);
        else Directory.CreateDirectory(Folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);

        var older = All;
        var copy = WorldCopy.In(Folder, older is [var latest, ..] ? latest.Number + 1 : 1, time);
        Write(world, copy.File);

        // A clock that jumps to and fro must not fill all places within an hour.
        var days = older.Where(each => each.Time.Date != time.Date).Take(MostDays - 1);
        foreach (var each in older.Except(days)) File.Delete(each.File);
    }

    /// <summary>Puts a copy in the place of the file, which is kept under another name and must not be in use.</summary>
    /// <returns>Where the former file is now, if there was one.</returns>
    public string? PutInPlace(string name, Journal journal)
    {
        var copy = All.Find(each => each.Name == name) ?? throw new FileNotFoundException($"there is no copy {name} in {Folder}");
        if (FindDamage(copy) is { } damage) throw new StorageException(StorageTrouble.Damaged, copy.File, damage);

        // In this order, a kill in between leaves a missing file, and the next start offers the copy again.
        var former = File.Exists(file) ? $"{file}.{DateTime.UtcNow:yyyyMMddHHmmss}.replaced" : null;
        if (former is not null) HeldFile.Move(file, former);
        if (!journal.IsEmpty) journal.PutAside();
        using (var world = Open(copy)) Write(world, file);
        try
        {
            // Another window may offer it too, and would undo what is played from now on.
            File.Delete(copy.File);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // In a write-protected folder it stays, and while a virus scanner reads it.
        }

        return former;
    }

    /// <summary>The file gets its name when it is whole.</summary>
    private static void Write(SqliteConnection world, string path)
    {
        var draft = Path.Combine(Path.GetDirectoryName(path)!, $"{Database.FileName}.draft");
        try
        {
            // A kill may have left half of one.
            File.Delete(draft);
            using (var content = Database.Connection(draft))
            {
                content.Open();
                world.BackupDatabase(content);
            }

            HeldFile.Move(draft, path);
        }
        finally
        {
            // On a full disk, what there is of it takes the last room from the game.
            File.Delete(draft);
        }
    }

    /// <summary>Makes no journal and no index beside the copy, as SQLite otherwise does.</summary>
    private static SqliteConnection Open(WorldCopy copy)
    {
        var content = new SqliteConnection($"Data Source=file:{Uri.EscapeDataString(copy.File)}?immutable=1;Mode=ReadOnly;Pooling=false");
        content.Open();
        return content;
    }

    private static string? FindDamage(WorldCopy copy)
    {
        try
        {
            using var content = Open(copy);
            return Inspection.FindDamage(content);
        }
        catch (SqliteException error)
        {
            return error.Message;
        }
    }
}
