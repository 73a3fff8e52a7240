using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace Tessaroon.Server;

/// <summary>
/// Copies the server's file after each start, and once a day while the server runs. The file is read in moments between two changes; only
/// then is the copy looked through and written, so that nobody waits for the disk.
/// </summary>
internal sealed class Copier : IDisposable
{
    private const int PagesAtOnce = 100;

    private readonly World world;
    private readonly WorldCopies copies;
    private readonly PeriodicTimer looks = new(TimeSpan.FromMinutes(10));
    private readonly Task work;
    private string? told;

    public Copier(World world)
    {
        this.world = world;
        copies = new WorldCopies(world.Database.FilePath);
        work = Task.Run(Run);
    }

    private DateTime Now => world.Options.Clock.GetLocalNow().DateTime;

    /// <summary>Lets a copy that has begun be finished.</summary>
    public void Dispose()
    {
        looks.Dispose();
        work.Wait();
    }

    private async Task Run()
    {
        Copy(isStart: true);
        while (await looks.WaitForNextTickAsync()) Copy(isStart: false);
    }

    private void Copy(bool isStart)
    {
        try
        {
            // By the date, because a computer that sleeps at night never runs for a whole day. A city that is new has no copy yet.
            if (!isStart && copies.All.Exists(copy => copy.Time.Date == Now.Date)) return;

            using var copy = new SqliteConnection("Data Source=:memory:");
            copy.Open();
            if (!Read(copy)) return;

            if (Inspection.FindDamage(copy) is { } damage) Tell(damage);
            else copies.Add(copy, Now);
        }
        catch (Exception error) when (error is SqliteException or IOException or UnauthorizedAccessException)
        {
            Tell(error.Message);
        }
    }

    /// <summary>Once, because the next tries soon find the same.</summary>
    private void Tell(string reason)
    {
        if (reason != told) world.Options.Log($"{Database.FileName} is not copied: {reason}");

        told = reason;
    }

    /// <summary>False when there is nothing worth a copy.</summary>
    private bool Read(SqliteConnection copy)
    {
        sqlite3_backup backup;
        lock (world.Gate)
        {
            if (world.Accounts.AllIds() is [] || world.WriteError is not null) return false;

            backup = world.Database.BeginBackup(copy);
        }

        var result = raw.SQLITE_OK;
        while (result == raw.SQLITE_OK)
        {
            // The others come first.
            Thread.Sleep(1);
            lock (world.Gate) result = raw.sqlite3_backup_step(backup, PagesAtOnce);
        }

        lock (world.Gate) raw.sqlite3_backup_finish(backup);
        if (result != raw.SQLITE_DONE) SqliteException.ThrowExceptionForRC(result, copy.Handle);

        Database.NumberCopy(copy);
        return true;
    }
}
