using Microsoft.Data.Sqlite;

namespace Tessaroon.Server.Tests;

public sealed class DamagedFileTests : IDisposable
{
    private const int PageSize = 4096;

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

    public void Dispose() => server.Dispose();

    private void Overwrite(string index)
    {
        var path = Path.Combine(server.Folder, "server.db");
        long page;
        using (var database = new SqliteConnection($"Data Source={path};Pooling=false"))
        {
            database.Open();
            using var query = new SqliteCommand($"SELECT rootpage FROM sqlite_master WHERE name = '{index}'", database);
            page = (long)query.ExecuteScalar()!;
        }

        using var file = File.OpenWrite(path);
        file.Position = (page - 1) * PageSize;
        file.Write(new byte[PageSize]);
    }
}
