using System.Collections.Concurrent;
using System.Globalization;

namespace Tessaroon.Server.Tests;

public sealed class WorldCopyTests : IDisposable
{
    private static readonly TimeSpan Day = TimeSpan.FromDays(1), Patience = TimeSpan.FromSeconds(30);

    private readonly TestServer server = new(options => options with { KeepsCopies = true, ObeysPlayers = true });

    public WorldCopyTests()
    {
        // As in Hebrew. The servers that are started from now on go by it.
        CultureInfo.CurrentCulture = new("") { NumberFormat = { NegativeSign = "\u200E-" } };
        Give(50);
    }

    private string FilePath => Path.Combine(server.Folder, "server.db");

    /// <summary>The names begin with a number and the time. The latest comes first.</summary>
    private List<string[]> Copies => !Directory.Exists(FilePath + ".copies") ? [] :
    [
        .. Directory.GetFiles(FilePath + ".copies", "*.db").Select(file => Path.GetFileNameWithoutExtension(file).Split('_'))
            .OrderByDescending(NumberOf),
    ];

    public void Dispose() => server.Dispose();

    [Theory]
    [InlineData("cut", StorageTrouble.Damaged)]
    [InlineData("emptied", StorageTrouble.Damaged)]
    [InlineData("zeroed", StorageTrouble.Damaged)]
    [InlineData("gone", StorageTrouble.MissingFile)]
    public void A_damaged_file_gives_way_to_the_copy_of_the_last_start_and_is_kept(string damage, StorageTrouble trouble)
    {
        RestartAndCopy(Day);
        var start = server.Now;
        Give(50);
        WorldCopy? copy = null;
        byte[]? damaged = null;
        server.Restart(Day, () =>
        {
            Spoil(damage);
            damaged = File.Exists(FilePath) ? File.ReadAllBytes(FilePath) : null;
            var error = Assert.Throws<StorageException>(() => new LocalServer(new ServerOptions(server.Folder)));
            Assert.Equal(trouble, error.Trouble);
            copy = error.Copy;
        }, () => copy?.Name);

        Assert.Equal(150, server.LogIn().Human.diamond);
        Assert.Equal(DateTimeOffset.FromUnixTimeMilliseconds(start).LocalDateTime, copy?.Time);
        Assert.Equal(damaged, Directory.GetFiles(server.Folder, "*.replaced").Select(File.ReadAllBytes).SingleOrDefault());
    }

    [Fact]
    public void Of_two_starts_at_once_with_a_copy_one_has_the_city()
    {
        RestartAndCopy(Day);
        var name = string.Join('_', Copies[0]);
        var troubles = new ConcurrentBag<StorageTrouble>();
        server.Restart(meanwhile: () =>
        {
            var servers = new ConcurrentBag<LocalServer>();
            var options = new ServerOptions(server.Folder) { Copy = name, KeepsCopies = false, Log = _ => { } };
            Parallel.For(0, 4, _ =>
            {
                try
                {
                    servers.Add(new LocalServer(options));
                }
                catch (StorageException error)
                {
                    troubles.Add(error.Trouble);
                }
            });
            Assert.Single(servers).Dispose();
        });

        Assert.Equal(Enumerable.Repeat(StorageTrouble.InUse, 3), troubles);
        Assert.Single(Directory.GetFiles(server.Folder, "*.replaced"));
    }

    [Fact]
    public void Three_days_stay_wherever_the_clock_jumps_and_a_damaged_city_pushes_none_of_them_out()
    {
        foreach (var days in new[] { 0, 1, 1, -400, 400, -400, 400 })
        {
            RestartAndCopy(Day * days);
            Give(1);
        }

        var copies = Copies;
        Assert.Equal([0, 1, 5], copies.Select(name => NumberOf(copies[0]) - NumberOf(name)));

        // SQLite finds nothing wrong with it.
        server.Restart(Day, () => server.Execute("""UPDATE slices SET json = replace(json, '"2":', '"r":') WHERE name LIKE '%.Wallet'"""));
        server.Restart(Day, copy: () => string.Join('_', Copies[0]));

        Assert.Equal(copies[1..], Copies[^2..]);
        Assert.Contains("Wallet", Assert.Single(server.TakeLog(), line => line.Contains("not copied")));
        Assert.Equal(156, server.LogIn().Human.diamond);
    }

    [Fact]
    public void Who_has_lost_only_his_bag_is_offered_the_copy_that_still_has_it()
    {
        server.Command("item ada 4001 3");
        RestartAndCopy(Day);
        server.Restart(Day, () => server.Execute("UPDATE slices SET json = '{' WHERE name LIKE '%.Bag+Content'"));

        Assert.ThrowsAny<Exception>(() => server.LogIn());

        Assert.NotNull(server.Local.StorageError?.Copy);
        server.TakeLog();
    }

    [Fact]
    public void A_neighbour_who_cannot_be_read_ends_no_copying()
    {
        server.AwaitNeighbours();
        server.Restart(Day, () => server.Execute("UPDATE slices SET json = '{' WHERE owner = 6 AND name LIKE '%.Roster+Content'"));

        RestartAndCopy(Day);
    }

    [Fact]
    public void An_unreadable_folder_of_copies_does_not_hide_that_the_file_is_damaged() => OpenDamaged(UnixFileMode.None, (error, _) =>
    {
        Assert.Equal(StorageTrouble.Damaged, error.Trouble);
        Assert.Null(error.Copy);
    });

    [Fact]
    public void A_copy_in_a_write_protected_folder_can_be_played_and_stays_as_it_is() =>
        OpenDamaged(UnixFileMode.UserRead | UnixFileMode.UserExecute, (error, options) =>
        {
            var copy = error.Copy!;
            var content = File.ReadAllBytes(copy.File);
            new LocalServer(options with { Copy = copy.Name }).Dispose();

            Assert.Equal(content, File.ReadAllBytes(copy.File));
            Assert.NotEqual(content, File.ReadAllBytes(FilePath));
        });

    /// <param name="rights">Those of the folder of copies.</param>
    private void OpenDamaged(UnixFileMode rights, Action<StorageException, ServerOptions> judge)
    {
        RestartAndCopy(Day);
        server.Restart(meanwhile: () =>
        {
            if (!OperatingSystem.IsLinux()) return;

            var city = File.ReadAllBytes(FilePath);
            Spoil("cut");
            File.SetUnixFileMode(FilePath + ".copies", rights);
            var options = new ServerOptions(server.Folder) { Log = _ => { }, KeepsCopies = false };
            server.WithoutRoot(() => judge(Assert.Throws<StorageException>(() => new LocalServer(options)), options));

            File.SetUnixFileMode(FilePath + ".copies", UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
            File.WriteAllBytes(FilePath, city);
        });
    }

    private static int NumberOf(string[] name) => int.Parse(name[0], CultureInfo.InvariantCulture);

    /// <summary>Returns when the copy is there, because it would hold what is done in the meantime.</summary>
    private void RestartAndCopy(TimeSpan pause)
    {
        string? latest = null;
        server.Restart(pause, () => latest = Copies.FirstOrDefault()?[0]);
        Assert.True(SpinWait.SpinUntil(() => Copies.FirstOrDefault()?[0] != latest, Patience));
    }

    private void Give(int gems)
    {
        server.LogIn();
        server.Command($"give ada gems {gems}");
    }

    private void Spoil(string damage)
    {
        if (damage == "gone")
        {
            File.Delete(FilePath);
            return;
        }

        using var file = File.Open(FilePath, FileMode.Open);
        if (damage != "zeroed") file.SetLength(damage == "cut" ? file.Length / 2 : 0);
        else file.Write(new byte[file.Length]);
    }
}
