using System.Globalization;

namespace Tessaroon.Server.Tests;

public sealed class WorldCopyTests : IDisposable
{
    private static readonly TimeSpan Day = TimeSpan.FromDays(1), Patience = TimeSpan.FromSeconds(30);

    private readonly TestServer server = new(options => options with { KeepsCopies = true });

    public WorldCopyTests() => Give(50);

    private string FilePath => Path.Combine(server.Folder, "server.db");

    /// <summary>The names begin with a number and the time. The latest comes first.</summary>
    private List<string[]> Copies => !Directory.Exists(FilePath + ".copies") ? [] :
    [
        .. Directory.GetFiles(FilePath + ".copies", "*.db").Select(file => Path.GetFileNameWithoutExtension(file).Split('_'))
            .OrderByDescending(name => int.Parse(name[0], CultureInfo.InvariantCulture)),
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
    public void Three_days_stay_wherever_the_clock_jumps_and_a_damaged_city_pushes_none_of_them_out()
    {
        foreach (var days in new[] { 0, 1, 1, -400, 400, -400, 400 })
        {
            RestartAndCopy(Day * days);
            Give(1);
        }

        var copies = Copies;
        Assert.Equal(["7", "6", "2"], copies.Select(name => name[0]));

        server.Restart(Day, () => server.Execute("UPDATE slices SET json = substr(json, 1, 40) WHERE name LIKE '%.City'"));
        server.Restart(Day, copy: () => string.Join('_', Copies[0]));

        Assert.Equal(copies[1..], Copies[^2..]);
        Assert.Contains("City", Assert.Single(server.TakeLog(), line => line.Contains("not copied")));
        Assert.Equal(156, server.LogIn().Human.diamond);
    }

    /// <summary>Returns when the copy is there, because it would hold what is done in the meantime.</summary>
    private void RestartAndCopy(TimeSpan pause)
    {
        var latest = Copies.FirstOrDefault()?[0];
        server.Restart(pause);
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
