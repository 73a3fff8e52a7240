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

    /// <summary>Keeps what is in <paramref name="world"/>, which must be sound, in place of the copy of the same day or of the oldest.</summary>
    public void Add(SqliteConnection world, DateTime time)
    {
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(Folder);
        else Directory.CreateDirectory(Folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);

        // A kill may have left half a draft.
        var draft = Path.Combine(Folder, "draft");
        File.Delete(draft);
        using (var content = new SqliteConnection($"Data Source={draft};Pooling=false"))
        {
            content.Open();
            world.BackupDatabase(content);
        }

        var older = All;
        var copy = WorldCopy.In(Folder, older is [var latest, ..] ? latest.Number + 1 : 1, time);
        HeldFile.Move(draft, copy.File);

        // A clock that jumps to and fro must not fill all places within an hour.
        var days = older.Where(each => each.Time.Date != time.Date).Take(MostDays - 1);
        foreach (var each in older.Except(days)) File.Delete(each.File);
    }

    /// <summary>Puts a copy in the place of the file, which is kept under another name. The caller has made sure that nobody uses it.</summary>
    /// <returns>Where the former file is now, if there was one.</returns>
    public string? TakeBack(string name, Journal journal)
    {
        var copy = All.Find(each => each.Name == name) ?? throw new FileNotFoundException($"there is no copy {name} in {Folder}");
        if (FindDamage(copy) is { } damage) throw new StorageException(StorageTrouble.Damaged, copy.File, damage);

        // In this order, a kill in between leaves a missing file, and the next start offers the copy again.
        var former = File.Exists(file) ? $"{file}.{DateTime.UtcNow:yyyyMMddHHmmss}.replaced" : null;
        if (former is not null) HeldFile.Move(file, former);
        if (!journal.IsEmpty) journal.PutAside();
        HeldFile.Move(copy.File, file);
        return former;
    }

    private static string? FindDamage(WorldCopy copy)
    {
        try
        {
            // A file that nothing may write to is read without a journal and an index beside it.
            using var content = new SqliteConnection($"Data Source=file:{Uri.EscapeDataString(copy.File)}?immutable=1;Mode=ReadOnly;Pooling=false");
            content.Open();
            return Inspection.FindDamage(content);
        }
        catch (SqliteException error)
        {
            return error.Message;
        }
    }
}
