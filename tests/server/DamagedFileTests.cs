using System.Runtime.InteropServices;
using Microsoft.Data.Sqlite;

namespace Tessaroon.Server.Tests;

public sealed class DamagedFileTests : IDisposable
{
    private const int PageSize = 4096, Nobody = 65534;

    private readonly TestServer server = new();

    [Fact]
    public void Timers_that_cannot_be_read_are_one_line_in_the_log_and_the_server_goes_on()
    {
        server.Restart(meanwhile: () => Overwrite("timers_by_time"));

        Assert.Contains("the timers in server.db cannot be read", server.OnlyLogLine());
        Assert.Equal("nobody", server.Local.Command("who"));
        Assert.Single(server.Log);
    }

    [Fact]
    public async Task A_broken_version_file_is_named_and_the_settings_are_still_served()
    {
        var packaged = Directory.CreateDirectory(Path.Combine(server.Folder, "packaged"));
        File.WriteAllText(Path.Combine(packaged.FullName, "VersionData.txt"), "{\"GameVer");
        using var http = new HttpClient();

        Assert.Contains("vesionId", await http.GetStringAsync($"http://{LocalServer.Host}:{server.Local.WebPort}/setting_android.xml"));
        Assert.Contains("VersionData.txt cannot be read", server.OnlyLogLine());
    }

    [Theory]
    [InlineData("")]
    [InlineData("This was a city once, until something wrote over it.")]
    public void A_file_that_is_no_database_is_told_and_kept(string content)
    {
        var folder = Directory.CreateDirectory(Path.Combine(server.Folder, "other")).FullName;
        File.WriteAllText(Path.Combine(folder, "server.db"), content);

        var error = Assert.Throws<StorageException>(() => new LocalServer(new ServerOptions(folder)));

        Assert.Equal(StorageTrouble.Damaged, error.Trouble);
        Assert.Equal(content, File.ReadAllText(error.File));
    }

    [Fact]
    public void A_second_server_learns_that_the_file_is_in_use() => Assert.Equal(
        StorageTrouble.InUse, Assert.Throws<StorageException>(() => new LocalServer(new ServerOptions(server.Folder))).Trouble);

    [Fact]
    public void Other_users_cannot_read_the_file_or_its_journal()
    {
        server.LogIn();

        foreach (var file in Directory.GetFiles(server.Folder, "server.db*"))
        {
            Assert.True(OperatingSystem.IsWindows() || File.GetUnixFileMode(file) == (UnixFileMode.UserRead | UnixFileMode.UserWrite));
        }
    }

    [Fact]
    public void A_city_that_cannot_be_read_refuses_the_login_and_is_named_once()
    {
        server.LogIn();
        server.Restart(meanwhile: () => Execute("UPDATE slices SET json = substr(json, 1, 40) WHERE name LIKE '%.City'"));

        var ada = server.Connect().ExchangeKeys();
        ada.LogInAccount("ada");

        Assert.Equal(-4, ada.Ask<SCCharacterLoginResult>(new CSCharacterLogin { token = ada.Token }).resultCode);
        Assert.Equal(StorageTrouble.DamagedRecord, server.Local.Trouble?.Trouble);
        Assert.Single(server.Log, line => line.Contains("City cannot be read"));

        server.LogIn("bob");
        Assert.Null(server.Local.Trouble);
    }

    [Fact]
    public void A_write_protected_file_is_not_taken_for_a_full_disk() => server.Restart(meanwhile: () =>
    {
        if (!OperatingSystem.IsLinux()) return;
        File.SetUnixFileMode(FilePath, UnixFileMode.UserRead);
        _ = Give(server.Folder, Nobody, Nobody);
        _ = Give(FilePath, Nobody, Nobody);

        // Root may write to anything, so it gives the file away and opens it as its owner. For other users these calls do nothing.
        var user = SetFileUser(Nobody);
        try
        {
            var error = Assert.Throws<StorageException>(() => new LocalServer(new ServerOptions(server.Folder)));
            Assert.Equal(StorageTrouble.ReadOnly, error.Trouble);
        }
        finally
        {
            _ = SetFileUser(user);
        }

        foreach (var file in Directory.GetFiles(server.Folder, "server.db*"))
        {
            File.SetUnixFileMode(file, UnixFileMode.UserRead | UnixFileMode.UserWrite);
        }
    });

    public void Dispose() => server.Dispose();

    private string FilePath => Path.Combine(server.Folder, "server.db");

    [DllImport("libc", EntryPoint = "setfsuid")]
    private static extern int SetFileUser(int user);

    [DllImport("libc", EntryPoint = "chown", BestFitMapping = false)]
    private static extern int Give([MarshalAs(UnmanagedType.LPUTF8Str)] string path, int user, int group);

    private object? Execute(string sql)
    {
        using var database = new SqliteConnection($"Data Source={FilePath};Pooling=false");
        database.Open();
        using var command = new SqliteCommand(sql, database);
        return command.ExecuteScalar();
    }

    private void Overwrite(string index)
    {
        var page = (long)Execute($"SELECT rootpage FROM sqlite_master WHERE name = '{index}'")!;
        using var file = File.OpenWrite(FilePath);
        file.Position = (page - 1) * PageSize;
        file.Write(new byte[PageSize]);
    }
}
