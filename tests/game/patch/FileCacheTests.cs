using DownloadFileFromServer;

namespace Tessaroon.Game.Tests;

public sealed class FileCacheTests : GameTest
{
    private static DownloadCacheFileManager Cache => DownloadCacheFileManager.Instance;

    [Fact]
    public void Files_of_one_name_stay_apart_and_come_again_only_with_another_length()
    {
        var ada = Offer("ada", width: 1);
        var bob = Offer("bob", width: 2);
        Assert.Equal([1, 2], Widths(ada, bob));
        Player.RestartGame();

        // The same length with other bytes shows that the stored file is used.
        Player.Web.Spoil("ada/face.png", answer => new(200, new byte[answer.Body.Length]));
        Offer("bob", width: 900);

        Assert.Equal([1, 900], Widths(ada, bob));
    }

    [Fact]
    public void An_address_that_keeps_failing_is_asked_three_times_and_gives_no_asset()
    {
        var gone = Offer("gone", width: 1);
        Player.Web.Spoil("face.png", _ => new(404, "gone"));

        Assert.Equal([null], Widths(gone));
        Assert.Equal([null], Widths(gone));

        Assert.Equal(3, Player.Web.Count("face.png"));
        Assert.Equal(3, Player.TakeErrors().Length);
    }

    [Fact]
    public void The_plain_downloaders_fetch_a_file_and_answer_when_there_is_no_host()
    {
        var bodies = new List<int>();
        Download.Instance.DownFile("http://127.0.0.1:1/nobody", bytes => bodies.Add(bytes.Length));
        Player.Until(() => bodies.Count == 1);
        var task = new DownloadTask { url = Offer("ada", width: 1), savePath = Path.Combine(Player.Host.DataFolder, "face.png") };
        Player.Web.Spoil("face.png", _ => new(200, "the same to HEAD and to GET"));
        var loader = new DownLoader(Player.Host);

        loader.Load(task);
        RunTimer.Instance.OnUpdate += loader.OnUpdate;
        Player.Until(() => task.HasEnded);

        Assert.Equal((0, DownloadState.Succeed), (bodies[0], task.state));
    }

    [Fact]
    public void A_patch_reaches_a_server_on_this_machine_whatever_proxy_is_set()
    {
        var content = "fresh bread"u8.ToArray();
        var address = Offer("ada", width: 1);
        Player.Web.Spoil("face.png", _ => new(200, content));
        var proxy = HttpClient.DefaultProxy;
        HttpClient.DefaultProxy = new System.Net.WebProxy("127.0.0.1", 1);
        try
        {
            var md5 = Convert.ToHexString(System.Security.Cryptography.MD5.HashData(content));
            Assert.True(new LoadCache().DownloadFile(address, Path.Combine(Player.Host.DataFolder, "bread"), md5));
        }
        finally
        {
            HttpClient.DefaultProxy = proxy;
        }
    }

    private string Offer(string folder, int width)
    {
        var file = Path.Combine(Player.Server.Folder, "packaged", AssetNames.ContainerFolder, folder, "face.png");
        SafeFile.Write(file, PictureCodec.EncodePng(width, 1, System.Security.Cryptography.RandomNumberGenerator.GetBytes(width * 4)));
        return $"http://{LocalServer.Host}:{Player.Web.Port}/cdn/1/android/assetbundles/{folder}/face.png";
    }

    private int?[] Widths(params string[] addresses)
    {
        var isReady = false;
        Cache.ReadyAssets(addresses, new CacheAssetType[addresses.Length], () => isReady = true);
        Player.Until(() => isReady);
        return [.. addresses.Select(address => Cache.GetCacheAsset<Sprite>(address)?.PixelWidth)];
    }
}
