using System.Runtime.InteropServices;

namespace Tessaroon.Server.Tests;

public sealed class DamagedFileTests : ServerTest
{
    private const int PageSize = 4096, Nobody = 65534;

    [Fact]
    public void Timers_that_cannot_be_read_are_one_line_in_the_log_and_the_server_goes_on()
    {
        Server.Restart(meanwhile: () => Overwrite("timers_by_time"));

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

    [Fact]
    public void A_file_with_a_damaged_page_is_told_at_every_try() => Server.Restart(meanwhile: () =>
    {
        var city = File.ReadAllBytes(FilePath);
        Overwrite("sqlite_autoindex_slices_1");

        for (var attempt = 0; attempt < 2; attempt++)
        {
            var error = Assert.Throws<StorageException>(() => new LocalServer(new ServerOptions(Server.Folder)));
            Assert.Equal(StorageTrouble.Damaged, error.Trouble);
        }

        File.WriteAllBytes(FilePath, city);
    });

    [Fact]
    public void A_second_server_learns_that_the_file_is_in_use() => Assert.Equal(
        StorageTrouble.InUse, Assert.Throws<StorageException>(() => new LocalServer(new ServerOptions(Server.Folder))).Trouble);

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
        Assert.Null(Server.Local.Trouble);
    }

    [Fact]
    public void A_page_found_damaged_at_the_login_is_told_as_one_of_a_file_that_is_held_open()
    {
        Server.Restart(meanwhile: () => Overwrite("slices"));

        LogInInVain();
        Assert.Contains("server.db cannot be used", Server.TakeLog()[0]);
    }

    [Fact]
    public void A_write_protected_file_is_not_taken_for_a_full_disk() => Server.Restart(meanwhile: () =>
    {
        if (!OperatingSystem.IsLinux()) return;
        File.SetUnixFileMode(FilePath, UnixFileMode.UserRead);
        _ = Give(Server.Folder, Nobody, Nobody);
        _ = Give(FilePath, Nobody, Nobody);

        // Root may write to anything, so it gives the file away and opens it as its owner. For other users these calls do nothing.
        var user = SetFileUser(Nobody);
        try
        {
            var error = Assert.Throws<StorageException>(() => new LocalServer(new ServerOptions(Server.Folder)));
            Assert.Equal(StorageTrouble.ReadOnly, error.Trouble);
        }
        finally
        {
            _ = SetFileUser(user);
        }

        foreach (var file in Directory.GetFiles(Server.Folder, "server.db*"))
        {
            File.SetUnixFileMode(file, UnixFileMode.UserRead | UnixFileMode.UserWrite);
        }
    });

    private string FilePath => Path.Combine(Server.Folder, "server.db");

    [DllImport("libc", EntryPoint = "setfsuid")]
    private static extern int SetFileUser(int user);

    [DllImport("libc", EntryPoint = "chown", BestFitMapping = false)]
    private static extern int Give([MarshalAs(UnmanagedType.LPUTF8Str)] string path, int user, int group);

    private void LogInInVain()
    {
        var ada = Server.Connect().ExchangeKeys();
        ada.LogInAccount("ada");
        ada.Send(new CSCharacterLogin { token = ada.Token });

        Assert.Equal(-4, ada.Expect<SCCharacterLoginResult>().resultCode);
        Assert.Equal(StorageTrouble.DamagedRecord, Server.Local.Trouble?.Trouble);
    }

    private void Overwrite(string name)
    {
        var page = (long)Server.Execute($"SELECT rootpage FROM sqlite_master WHERE name = '{name}'")!;
        using var file = File.OpenWrite(FilePath);
        file.Position = (page - 1) * PageSize;
        file.Write(new byte[PageSize]);
    }
}
