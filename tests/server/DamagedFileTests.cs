using System.Collections.Concurrent;

namespace Tessaroon.Server.Tests;

public sealed class DamagedFileTests : ServerTest
{
    private const int PageSize = 4096, JournalHeadSize = 32, FrameHeadSize = 24;

    [Fact]
    public void Timers_that_cannot_be_read_are_one_line_in_the_log_and_the_server_goes_on()
    {
        Server.Restart(meanwhile: () => Server.Execute(
            "DROP TABLE timers; CREATE TABLE timers (rest); CREATE INDEX timers_by_time ON timers (rest)"));

        Assert.Equal("nobody", Server.Local.Command("who"));
        Assert.Contains("the timers in server.db cannot be read", Server.TakeLogLine());
    }

    [Fact]
    public async Task A_broken_version_file_is_named_and_the_settings_are_still_served()
    {
        var packaged = Directory.CreateDirectory(Path.Combine(Server.Folder, "packaged"));
        File.WriteAllText(Path.Combine(packaged.FullName, "VersionData.txt"), "{\"GameVer");

        Assert.Contains("vesionId", await Web.GetStringAsync($"{Server.Site}/setting_android.xml"));
        Assert.Contains("VersionData.txt cannot be read", Server.TakeLogLine());
    }

    [Theory]
    [InlineData("")]
    [InlineData("This was a city once, until something wrote over it.")]
    public void A_file_that_is_no_database_is_told_and_kept(string content)
    {
        var folder = Directory.CreateDirectory(Path.Combine(Server.Folder, "other")).FullName;
        File.WriteAllText(Path.Combine(folder, "server.db"), content);

        var error = Assert.Throws<StorageException>(() => new LocalServer(new ServerOptions(folder)));

        Assert.Equal(StorageTrouble.Damaged, error.Trouble);
        Assert.Equal(content, File.ReadAllText(error.File));
    }

    [Theory]
    [InlineData("slices", PageSize)]
    [InlineData("timers_by_time", PageSize)]
    [InlineData("sqlite_autoindex_slices_1", 1)]
    public void A_damaged_page_is_told_at_every_try_even_if_one_bit_of_an_index_would_hide_a_single_record(string name, int bytes) =>
        Server.Restart(meanwhile: () =>
        {
            var city = File.ReadAllBytes(FilePath);
            Spoil(PageOf(name), bytes);
            var damaged = File.ReadAllBytes(FilePath);

            for (var attempt = 0; attempt < 2; attempt++) Assert.Equal(StorageTrouble.Damaged, FailToOpen().Trouble);

            Assert.Equal(damaged, File.ReadAllBytes(FilePath));
            File.WriteAllBytes(FilePath, city);
        });

    [Fact]
    public void A_file_of_an_impossible_format_is_not_taken_for_a_write_protected_one() => Server.Restart(meanwhile: () =>
    {
        const int FormatOfSchema = 47;
        var city = File.ReadAllBytes(FilePath);
        byte[] damaged = [.. city];
        damaged[FormatOfSchema] ^= 1;
        File.WriteAllBytes(FilePath, damaged);

        Assert.Equal(StorageTrouble.Damaged, FailToOpen().Trouble);

        File.WriteAllBytes(FilePath, city);
    });

    [Theory]
    [InlineData("crashed.db", 150)]
    [InlineData("older.db", 100)]
    [InlineData("older.db", 100, true)]
    public void After_a_crash_the_city_opens_with_its_journal_and_an_older_copy_without_it(string copy, int gems, bool isLinked = false)
    {
        Server.Restart(meanwhile: () => Keep("server.db", "older.db"));
        Server.Command("give ada gems 50");
        Keep("server.db", "crashed.db");
        Keep("server.db-wal", "journal");

        Server.Restart(meanwhile: () =>
        {
            Keep(copy, "server.db");
            Keep("journal", "server.db-wal");
            if (copy == "crashed.db") return;

            var error = FailToOpen(isLinked ? LinkToFile() : Server.Folder);
            Assert.Equal(StorageTrouble.ForeignJournal, error.Trouble);
            Assert.Equal(File.ReadAllBytes(Path.Combine(Server.Folder, "journal")), File.ReadAllBytes(error.File));
            Assert.Equal(File.ReadAllBytes(Path.Combine(Server.Folder, copy)), File.ReadAllBytes(FilePath));
        });

        Assert.Equal(gems, LogInAgain().Human.diamond);
    }

    [Fact]
    public void A_city_opens_after_a_crash_that_left_its_journal_half_copied()
    {
        Server.AwaitNeighbours();
        Server.Command("give ada gems 50");
        Keep("server.db", "crashed.db");
        Keep("server.db-wal", "journal");
        var size = new FileInfo(FilePath).Length;

        Server.Restart(meanwhile: () =>
        {
            Keep("crashed.db", "server.db");
            Keep("journal", "server.db-wal");
            Server.Execute("PRAGMA wal_checkpoint");

            // The first page is copied first, and counts pages that the file does not have yet.
            using (var file = File.OpenWrite(FilePath)) file.SetLength(size);
            Keep("journal", "server.db-wal");
        });

        Assert.Equal(150, LogInAgain().Human.diamond);
    }

    [Fact]
    public void Where_only_the_journal_is_left_that_is_told_and_the_file_finds_it_when_it_is_put_back()
    {
        Server.Command("give ada gems 50");
        Keep("server.db", "crashed.db");
        Keep("server.db-wal", "journal");

        Server.Restart(meanwhile: () =>
        {
            File.Delete(FilePath);
            Keep("journal", "server.db-wal");
            Assert.Equal(StorageTrouble.MissingFile, FailToOpen().Trouble);

            // The next try begins a new city, which has nothing to do with that journal.
            new LocalServer(new ServerOptions(Server.Folder)).Dispose();
            Keep("crashed.db", "server.db");
        });

        Assert.Equal(150, LogInAgain().Human.diamond);
    }

    [Theory]
    [InlineData(0, JournalHeadSize)]
    [InlineData(JournalHeadSize, FrameHeadSize)]
    [InlineData(JournalHeadSize + FrameHeadSize + PageSize, FrameHeadSize)]
    [InlineData(100, 1)]
    public void A_journal_that_is_damaged_is_kept_and_the_log_says_what_is_missing(int place, int bytes)
    {
        Server.Restart();
        Server.Command("give ada gems 50", "give ada gems 50");
        byte[] journal = [];
        Crash(() =>
        {
            journal = File.ReadAllBytes(FilePath + "-wal");
            foreach (ref var each in journal.AsSpan(place, bytes)) each ^= 1;
            File.WriteAllBytes(FilePath + "-wal", journal);
        });

        Assert.Contains("the latest changes are missing", Server.TakeLogLine());
        Assert.Equal(journal, File.ReadAllBytes(Assert.Single(Directory.GetFiles(Server.Folder, "*.damaged"))));
        Assert.Equal(100, LogInAgain().Human.diamond);
    }

    /// <summary>What the first has left lies behind the few changes of the second.</summary>
    [Fact]
    public void After_two_crashes_the_old_part_of_the_journal_is_not_taken_for_damage()
    {
        Server.AwaitNeighbours();
        Crash();
        Server.Command("give ada gems 50");
        Crash();

        Assert.Equal(150, LogInAgain().Human.diamond);
    }

    /// <summary>Linux cannot read the first page of this file, as if the disk had lost it.</summary>
    [Fact]
    public void A_file_whose_first_sector_cannot_be_read_is_damaged()
    {
        if (!OperatingSystem.IsLinux()) return;

        var folder = Directory.CreateDirectory(Path.Combine(Server.Folder, "other")).FullName;
        File.CreateSymbolicLink(Path.Combine(folder, "server.db"), "/proc/self/mem");
        Assert.Equal(StorageTrouble.Damaged, FailToOpen(folder).Trouble);
    }

    [Fact]
    public void Of_two_first_starts_at_once_one_founds_the_city_even_if_another_was_killed_before()
    {
        var folder = Directory.CreateDirectory(Path.Combine(Server.Folder, "other")).FullName;
        File.WriteAllText(Path.Combine(folder, "server.db.new"), "");
        var servers = new ConcurrentBag<LocalServer>();
        var troubles = new ConcurrentBag<StorageTrouble>();

        Parallel.For(0, 2, _ =>
        {
            try
            {
                servers.Add(new LocalServer(new ServerOptions(folder)));
            }
            catch (StorageException error)
            {
                troubles.Add(error.Trouble);
            }
        });

        Assert.Single(servers).Dispose();
        Assert.Equal([StorageTrouble.InUse], troubles);
    }

    /// <summary>Only Windows refuses to rename a file that a virus scanner holds. A folder in its place is refused everywhere.</summary>
    [Fact]
    public async Task A_first_start_waits_for_a_file_that_cannot_have_its_name_for_a_moment()
    {
        var place = Directory.CreateDirectory(Path.Combine(Server.Folder, "other", "server.db"));
        var holder = Task.Run(() =>
        {
            SpinWait.SpinUntil(() => File.Exists(place.FullName + ".new"));
            Thread.Sleep(100);
            place.Delete();
        });

        new LocalServer(new ServerOptions(place.Parent!.FullName)).Dispose();

        Assert.True(File.Exists(place.FullName));
        await holder;
    }

    [Fact]
    public void A_start_waits_for_a_virus_scanner_that_reads_the_lock() => Server.Restart(meanwhile: () =>
    {
        var scanner = File.OpenRead(Path.Combine(Server.Folder, "server.lock"));
        Task.Delay(100).ContinueWith(_ => scanner.Dispose());
    });

    [Fact]
    public void A_timer_that_cannot_be_taken_away_does_not_ring_and_is_told_once()
    {
        Server.Do("ada", player => player.SetTimer(new Alarm(), player.Now + 1000));
        Server.Restart(meanwhile: () => Server.Execute("UPDATE timers SET json = CAST(json AS BLOB) WHERE kind LIKE '%Alarm'"));

        Server.Wait(TimeSpan.FromSeconds(1));
        Server.Wait(TimeSpan.FromSeconds(1));

        Assert.Contains("Alarm cannot be taken away", Server.TakeLogLine());
        Assert.Null(Server.Local.StorageError);
    }

    [Fact]
    public void A_city_whose_time_cannot_be_read_goes_by_the_computer_s_clock()
    {
        Server.Restart(meanwhile: () => Server.Execute("UPDATE slices SET json = '{' WHERE owner = 0 AND name = 'latest'"));

        Assert.Contains("latest cannot be read", Server.TakeLogLine());
        Assert.Equal(100, LogInAgain().Human.diamond);
    }

    [Fact]
    public void A_second_server_learns_that_the_file_is_in_use() => Assert.Equal(
        StorageTrouble.InUse, FailToOpen().Trouble);

    /// <summary>A Mac refuses to read a file that SQLite has locked. Elsewhere only another .NET program does that.</summary>
    [Fact]
    public void A_file_that_cannot_be_read_for_a_lock_is_in_use() => Server.Restart(meanwhile: () =>
    {
        using var holder = File.Open(FilePath, FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        Assert.Equal(StorageTrouble.InUse, FailToOpen().Trouble);
    });

    [Fact]
    public void Other_users_cannot_read_the_file_or_its_journal()
    {
        foreach (var file in Directory.GetFiles(Server.Folder, "server.db*"))
        {
            Assert.True(OperatingSystem.IsWindows() || File.GetUnixFileMode(file) == (UnixFileMode.UserRead | UnixFileMode.UserWrite));
        }
    }

    [Fact]
    public void A_city_that_cannot_be_read_refuses_the_login_and_is_named_once()
    {
        Server.Restart(meanwhile: () => Server.Execute("UPDATE slices SET json = substr(json, 1, 40) WHERE name LIKE '%.City'"));

        LogInInVain();
        Assert.Single(Server.TakeLog(), line => line.Contains("City cannot be read"));

        Server.LogIn("bob");
        Assert.Null(Server.Local.StorageError);
    }

    [Fact]
    public void An_alliance_that_cannot_be_read_is_not_taken_for_a_damaged_city()
    {
        Server.FoundAlliance(Ada, "Early Birds");
        Server.Restart(meanwhile: () => Server.Execute("UPDATE slices SET json = '{' WHERE name LIKE '%.Alliance %'"));

        Server.LogIn();

        Assert.Null(Server.Local.StorageError);

        // While it runs, it goes on finding the damage.
        Server.Local.Dispose();
        Assert.Contains(Server.TakeLog(), line => line.Contains("Alliance 1 cannot be read"));
    }

    [Fact]
    public void A_page_that_goes_bad_while_the_server_runs_is_told_and_nobody_is_called_unknown()
    {
        var page = 0L;
        Server.Restart(meanwhile: () =>
        {
            page = PageOf("accounts");
            OutgrowMemory(Server);
        });
        Spoil(page, PageSize);

        Assert.Equal(-4, Server.Connect().ExchangeKeys().LogInAccount("bob"));
        Assert.Equal(StorageTrouble.DamagedRecord, Server.Local.StorageError?.Trouble);
        Assert.Contains("server.db cannot be used", Server.TakeLog()[0]);
    }

    [Fact]
    public void A_write_protected_file_is_not_taken_for_a_full_disk() => Server.Restart(meanwhile: () =>
    {
        if (!OperatingSystem.IsLinux()) return;
        File.SetUnixFileMode(FilePath, UnixFileMode.UserRead);
        Server.WithoutRoot(() => Assert.Equal(StorageTrouble.ReadOnly, FailToOpen().Trouble));
        foreach (var file in Directory.GetFiles(Server.Folder, "server.db*"))
        {
            File.SetUnixFileMode(file, UnixFileMode.UserRead | UnixFileMode.UserWrite);
        }
    });

    [Fact]
    public void A_record_on_a_page_that_goes_bad_keeps_nobody_out()
    {
        using var server = new TestServer(options => options with { ObeysPlayers = true });
        server.LogIn();
        server.Restart(meanwhile: () =>
        {
            server.Execute($"UPDATE slices SET json = json || printf('%{5 * PageSize}s', '') WHERE name LIKE '%.MissionBook'");
            OutgrowMemory(server);
        });

        // The blanks fill pages of their own, each of which begins with the number of the next.
        using (var file = OpenShared(Path.Combine(server.Folder, "server.db")))
        {
            var content = new byte[file.Length];
            file.ReadExactly(content);
            var pages = Enumerable.Range(0, content.Length / PageSize).Select(page => page * PageSize);
            file.Position = pages.First(start => content.AsSpan(start + 4, PageSize - 4).IndexOfAnyExcept((byte)' ') < 0);
            file.Write([0x7f, 0xff, 0xff, 0xff]);
        }

        server.LogIn();
        Assert.Contains("server.db cannot be used", server.TakeLog()[0]);
    }

    private string FilePath => Path.Combine(Server.Folder, "server.db");

    private void LogInInVain()
    {
        var ada = Server.Connect().ExchangeKeys();
        ada.LogInAccount("ada");
        ada.Send(new CSCharacterLogin { token = ada.Token });

        Assert.Equal(-4, ada.Expect<SCCharacterLoginResult>().resultCode);
        Assert.Equal(StorageTrouble.DamagedRecord, Server.Local.StorageError?.Trouble);
    }

    /// <summary>Leaves the files as they are now, and opens them again.</summary>
    private void Crash(Action? meanwhile = null)
    {
        Keep("server.db", "crashed.db");
        Keep("server.db-wal", "journal");
        Server.Restart(meanwhile: () =>
        {
            Keep("crashed.db", "server.db");
            Keep("journal", "server.db-wal");
            meanwhile?.Invoke();
        });
    }

    private StorageException FailToOpen(string? folder = null) =>
        Assert.Throws<StorageException>(() => new LocalServer(new ServerOptions(folder ?? Server.Folder)));

    /// <summary>A folder in which server.db only leads to the server's own.</summary>
    private string LinkToFile()
    {
        var folder = Directory.CreateDirectory(Path.Combine(Server.Folder, "linked")).FullName;

        // Windows lets only administrators make links.
        if (OperatingSystem.IsWindows()) return Server.Folder;
        File.CreateSymbolicLink(Path.Combine(folder, "server.db"), FilePath);
        return folder;
    }

    private void Keep(string file, string name) =>
        File.Copy(Path.Combine(Server.Folder, file), Path.Combine(Server.Folder, name), overwrite: true);

    private long PageOf(string name) => (long)Server.Execute($"SELECT rootpage FROM sqlite_master WHERE name = '{name}'")!;

    /// <summary>Adds so much that no page stays in memory.</summary>
    private static void OutgrowMemory(TestServer server) => server.Execute(
        "WITH RECURSIVE n(i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM n WHERE i < 2000) " +
        "INSERT INTO slices SELECT -i, '', hex(randomblob(2000)) FROM n");

    /// <summary>Flips a bit in each of the last bytes of a page.</summary>
    private void Spoil(long page, int bytes)
    {
        using var file = OpenShared(FilePath);
        var content = new byte[bytes];
        file.Position = (page * PageSize) - bytes;
        file.ReadExactly(content);
        foreach (ref var each in content.AsSpan()) each ^= 1;

        file.Position -= bytes;
        file.Write(content);
    }

    /// <summary>Windows opens the file of a running server only for those who let it go on writing.</summary>
    private static FileStream OpenShared(string file) => File.Open(file, FileMode.Open, FileAccess.ReadWrite, FileShare.ReadWrite);

    private sealed record Alarm;
}
