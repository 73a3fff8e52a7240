using System.Security.Cryptography;
using System.Text.Json;

namespace Tessaroon.Game.Tests;

/// <summary>The server's content holds the second map back, and two bundles that nothing in the game asks for.</summary>
public sealed class OptionalContentTests : GameTest
{
    private const string Map = "assets/gameassets/views/worldmap/screen_worldmaps2";
    private const string FirstMap = "assets/gameassets/views/worldmap/screen_worldmap";
    private const string MapBundle = "assets/gameassets_add/map2.pack", Later = "assets/gameassets_add/later.pack";
    private const string Sharp = "assets/gameassets_add/sharp.pack", List = "filelist_add.xml";

    public OptionalContentTests() : base(enters: false)
    {
        using var packaged = AssetContainer.Open(Path.Combine(ContentFolders.Data, AssetNames.ContainerFolder), $"{Map}.pack")!;
        Offer(MapBundle, new AssetContainerWriter().Add("assets/gameassets_add/map2.xml", packaged.Read($"{Map}.xml")!).ToBytes());
        Offer(Later, RandomNumberGenerator.GetBytes(1000));
        Offer(Sharp, new AssetContainerWriter().Add("assets/gameassets_add/sharp.bytes", "crisp").ToBytes());
        OfferList(version: 2);
    }

    private static RemoteResourcesManager Remote => RemoteResourcesManager.Instance;

    [Fact]
    public void The_player_gets_the_first_map_until_the_second_has_arrived()
    {
        Player.Web.Spoil(MapBundle, _ => new(404, "not yet"));
        Player.Enter();
        Player.Command("reach me 1210");
        Settings.Set($"WorldMapSeason_{Player.Id}", 2);
        Player.Tap("Dock/Map");
        Player.Until(() => ScreenManager.IsOpen(ScreenType.SELECT_GATE));

        Player.Web.Mend();
        Player.RestartGame();
        Player.Until(() => !JumpManager.Instance.S2ResourceNeedDownLoad());
        Player.Do(() => JumpManager.Instance.EnterMapS2Screen(isMask: false, 0, isEffect: false));

        Player.Until(() => ScreenManager.IsOpen(ScreenType.SELECT_GATE_S2));
    }

    [Fact]
    public void A_template_that_has_to_be_fetched_first_is_counted_on_the_way_into_the_city()
    {
        OfferList(version: 2, late: FirstMap);
        Player.Web.Spoil(MapBundle, answer => answer with { Stalls = true });
        Player.Start();
        Player.Hurry(() => Player.Shows("DownloadTip"));

        Assert.Equal("(0/1)", Player.Text("DownloadTip/Text2"));
    }

    [Fact]
    public void Groups_come_in_their_order_and_a_sharp_bundle_only_when_it_is_loaded()
    {
        Player.Enter();
        Player.Until(() => Remote.SingleRemoteAbFileIsInLocal(Later));
        Assert.Equal([MapBundle, Later], Fetched());

        var load = ResourcesManager.instance.AsyncLoadResource<TextFile>("assets/sharp", ".bytes", LoadPriority.eLow);
        Player.Until(() => load.isDone);

        Assert.Equal("crisp", ((TextFile)load.asset!).Text);
        Player.RestartGame();
        Assert.Equal([MapBundle, Later, Sharp], Fetched());
        Assert.Equal(1, Player.Web.Count(List));
    }

    [Fact]
    public void A_download_that_is_cut_half_way_is_fetched_anew_after_a_restart()
    {
        Player.Web.Spoil(Later, answer => answer with { Stalls = true });
        Player.Start();
        Player.Until(() => Player.Web.Count(Later) > 0 && DownloadManager.Instance.GetCurrentDownloadSize() > 0);
        Player.Quit();
        Assert.False(File.Exists(OnDevice(Later)));

        Player.Web.Mend();
        Player.Enter();
        Player.Until(() => Remote.SingleRemoteAbFileIsInLocal(Later));

        Assert.Equal(File.ReadAllBytes(Offered(Later)), File.ReadAllBytes(OnDevice(Later)));
    }

    [Fact]
    public void A_bundle_with_a_wrong_sum_is_fetched_four_times_and_then_its_request_fails()
    {
        Player.Web.Spoil(Sharp, answer => new(200, [.. answer.Body, 0]));
        Player.Enter();

        var request = Remote.DownLoadFile("Assets/Sharp", ".bytes", typeof(TextFile))!;
        Assert.Same(request, Remote.DownLoadFile("assets/sharp", ".bytes", typeof(TextFile)));
        Player.Until(() => request.isDone);

        Assert.Equal((DownloadState.Fail, 4), (request.m_state, Player.Web.Count(Sharp)));
        Assert.Contains("over max retry times", Assert.Single(Player.TakeErrors()));
        Assert.Empty(Directory.GetFiles(Path.GetDirectoryName(OnDevice(Sharp))!, "sharp*"));
    }

    [Theory]
    [InlineData("assets/gameassets_add/later.pack", "../../later.pack")]
    [InlineData("<fileToMd5>", "<fileToMd5><cut")]
    [InlineData("A2>", "AZ>")]
    public void A_bad_list_leaves_the_stored_one_and_its_bundles(string good, string bad)
    {
        Player.Enter();
        Player.Until(() => Remote.SingleRemoteAbFileIsInLocal(Later));
        OfferList(version: 3);
        Player.Web.Replace(List, good, bad);

        Player.RestartGame();

        Assert.Equal((2, true), (GlobalConstants.FileListVersion, Remote.IsInLocal("later.bytes")));
    }

    [Fact]
    public void A_new_list_replaces_the_bundle_whose_sum_has_changed()
    {
        Player.Enter();
        Player.Until(() => Remote.SingleRemoteAbFileIsInLocal(Later));
        Offer(Later, [1, 2, 3]);
        OfferList(version: 3);

        Player.RestartGame();
        Player.Until(() => Remote.SingleRemoteAbFileIsInLocal(Later));

        Assert.Equal([1, 2, 3], File.ReadAllBytes(OnDevice(Later)));
        Assert.Equal([MapBundle, Later, Later], Fetched());
    }

    private static string OnDevice(string bundle) => $"{CPathManager.Instance.outerResourcesPath}/{bundle}";

    private string[] Fetched() =>
        [.. Player.Web.Asked.Where(path => path.Contains("gameassets_add")).Select(path => path[path.IndexOf("assets/gameassets_add")..])];

    private string Offered(string file) => Path.Combine(Player.Server.Folder, "packaged", AssetNames.ContainerFolder, file);

    private void Offer(string file, byte[] bytes) => SafeFile.Write(Offered(file), bytes);

    private void OfferList(int version, string late = Map)
    {
        var sums = new[] { MapBundle, Later, Sharp }.Select(file => $"""<f file="{file}" md5="{Md5Util.Md5SumFile(Offered(file))}"/>""");
        File.WriteAllText(Offered($"assets/{List}"), $"""
            <r>
              <HD><e relativeFile="assets/sharp.bytes" remoteFile="assets/gameassets_add/sharp.bytes"><d ab="{Sharp}"/></e></HD>
              <ADD>
                <A2><e relativeFile="assets/later.bytes" remoteFile="later.bytes"><d ab="{Later}"/><d ab="{MapBundle}"/></e></A2>
                <B1><e relativeFile="{late}.xml" remoteFile="assets/gameassets_add/map2.xml"><d ab="{MapBundle}"/></e></B1>
              </ADD>
              <fileToMd5>{string.Concat(sums)}</fileToMd5>
            </r>
            """);
        var versions = JsonSerializer.Serialize(new VersionData("1.0.9.2", 1, 1, version));
        File.WriteAllText(Path.Combine(Player.Server.Folder, "packaged", GameUpdateManager.GameVersionTxt), versions);
    }
}
