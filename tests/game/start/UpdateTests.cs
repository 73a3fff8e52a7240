using System.Text.Json;

namespace Tessaroon.Game.Tests;

public sealed class UpdateTests : StartTest
{
    private const string Table = "exceldata/Constants.bytes", Other = "exceldata/Building.bytes", TableList = "filelist_config.xml";
    private const string LateTable = "exceldata/Item.bytes";
    private const string Bundles = "gameassets/android/assetbundles", Manifest = "assetbundles/assetbundles";
    private const string Bundle = "assetbundles/assets/news/news.ab", Failed = "start_download_failed";

    public UpdateTests()
    {
        foreach (var file in new[] { Table, Other, $"{Bundles}/assetbundles" })
            Put(Offered(file), File.ReadAllBytes(Path.Combine(Host.PackagedFolder, file)));
        Put(Offered($"gameassets/android/{Bundle}"), System.Security.Cryptography.RandomNumberGenerator.GetBytes(3 << 20));
    }

    private static VersionData Stored => JsonSerializer.Deserialize<VersionData>(File.ReadAllText(GameUpdateManager.desFile))!;

    [Fact]
    public void New_bundles_and_tables_are_fetched_before_their_versions_are_written_down()
    {
        Offer(assets: 2, tables: 3);
        Player.Start();
        Player.Until(() => ResourcesUpdateManager.Instance.DownloadSumSize > 0);
        Player.Frame(0);
        Assert.EndsWith("/ 3.00MB", Player.Text("Text_State"));
        Assert.Equal(Player.Words("building_more_desc_001"), Player.Text("Tip/Text"));
        Player.Until(() => State == InitializeState.StartUpdateExcelData);
        Assert.Equal((2, 1), (Stored.AssetVersion, Stored.ExcelDataVersion));

        AwaitLobby();
        Assert.False(Player.Shows("Tip/Text"));
        Assert.Equal((3, true, true), (Stored.ExcelDataVersion, GlobalConstants.isCodeReload, GlobalConstants.isExcelReload));
        Assert.Equal([Manifest, Bundle, Other, Table, "filelist_update_config.xml", "filelist_update_inner.xml"], Downloads());
        Assert.Equal(File.ReadAllBytes(Offered($"gameassets/android/{Bundle}")), File.ReadAllBytes(Downloaded(Bundle)));
    }

    [Fact]
    public void A_later_check_fetches_only_changed_tables_drops_withdrawn_ones_and_cannot_take_bundles()
    {
        Offer(tables: 2);
        Player.Start();
        AwaitLobby();

        File.Delete(Offered(Other));
        Put(Offered("exceldata/New.bytes"), [1]);
        Offer(tables: 3);
        NetConnectManager.Instance.ReConnectServer();
        AwaitLobby();
        Assert.Equal([Table, "exceldata/New.bytes", "filelist_update_config.xml"], Downloads());
        Assert.Equal((1, 1f), (Web.Count(Table), ExcelDataUpdateManager.Instance.DownloadProgress));

        Offer(assets: 2, tables: 3);
        NetConnectManager.Instance.ReConnectServer();
        Player.AwaitDialog("system_download_filee_panel_desc_002");
        Player.ConfirmDialog();
        Assert.True(Host.WantsToQuit);
    }

    [Theory]
    [InlineData("")]
    [InlineData("<r><l><f file='../../settings.json' md5='0'/></l></r>")]
    [InlineData("<r><l><f md5='0'/></l></r>")]
    public void A_bad_list_deletes_nothing_and_records_no_version(string list)
    {
        Offer(tables: 2);
        Player.Start();
        AwaitLobby();

        Offer(tables: 3);
        Web.Spoil(TableList, _ => new(200, list));
        NetConnectManager.Instance.ReConnectServer();
        Player.AwaitDialog("start_answer_unreadable");
        Assert.Equal((true, 2), (File.Exists(Downloaded(Table)), Stored.ExcelDataVersion));
    }

    [Fact]
    public void A_foreign_file_in_the_list_keeps_nobody_out()
    {
        Web.Replace(TableList, "<l>", "<l><f file='.DS_Store' md5='0'/>");
        Offer(tables: 2);
        Player.Start();
        AwaitLobby();
        Assert.Equal([Other, Table, "filelist_update_config.xml"], Downloads());
    }

    [Theory]
    [InlineData(Table, "garbled")]
    [InlineData(Table, "missing")]
    [InlineData(Table, "stalled")]
    [InlineData(Manifest, "garbled")]
    public void A_file_that_never_arrives_whole_leaves_no_trace_and_ends_in_a_dialog(string file, string fault)
    {
        Offer(assets: file == Manifest ? 2 : 1, tables: 2);
        Web.Spoil(file, answer => fault switch
        {
            "garbled" => new(200, "garbled"),
            "missing" => new(404, "gone"),
            _ => answer with { Stalls = true },
        });
        Player.Start();
        Player.Until(() => Web.Count(file) > 0);
        if (fault == "stalled") Player.Hurry(() => Player.Dialog is not null);
        Player.AwaitDialog(Failed);
        Assert.DoesNotContain(Downloads(), name => name.StartsWith(file, StringComparison.Ordinal));
        Assert.Equal((1, 1), (Stored.AssetVersion, Stored.ExcelDataVersion));
        Player.TakeErrors();

        Web.Mend();
        Player.ConfirmDialog();
        AwaitLobby();
        Assert.Contains(file, Downloads());
    }

    [Fact]
    public void Downloads_that_are_damaged_later_are_fetched_again_although_their_version_stands()
    {
        Put(Offered(LateTable), File.ReadAllBytes(Path.Combine(Host.PackagedFolder, LateTable)));
        Offer(assets: 2, tables: 2);
        Player.Start();
        AwaitLobby();
        Player.Quit();
        foreach (var file in new[] { Manifest, LateTable }) File.WriteAllText(Downloaded(file), "A page is torn out.");

        Player.Enter();
        Assert.NotEmpty(Player.TakeErrors());
        Player.Quit();
        Player.Start();
        AwaitLobby();

        Assert.Equal(File.ReadAllBytes(Offered($"{Bundles}/assetbundles")), File.ReadAllBytes(Downloaded(Manifest)));
        Assert.Equal(File.ReadAllBytes(Offered(LateTable)), File.ReadAllBytes(Downloaded(LateTable)));
        Assert.Equal((2, 2), (Stored.AssetVersion, Stored.ExcelDataVersion));
    }

    [Theory]
    [InlineData("""{"GameVersion":"1.0.9.2","ExcelDataVersion":7}""", 7)]
    [InlineData("""{"GameVersion":"0.9","ExcelDataVersion":7}""", 1)]
    [InlineData("""{"GameVersion":"1.0""", 1)]
    public void Downloads_outlive_a_restart_but_not_another_client(string versionFile, int tables)
    {
        File.WriteAllText(GameUpdateManager.desFile, versionFile);
        Put(Downloaded(Bundle), [1]);
        Player.Start();
        Player.Frame();

        Assert.Equal((tables, tables), (GlobalConstants.ExcelDataVersion, Stored.ExcelDataVersion));
        Assert.Equal(tables == 7, File.Exists(Downloaded(Bundle)));
        Assert.All(Player.TakeErrors(), error => Assert.Contains(GameUpdateManager.GameVersionTxt, error));
    }

    private string Offered(string file) => Path.Combine(Server.Folder, "packaged", file);

    private string Downloaded(string file) => Path.Combine(Host.DataFolder, "android", file);

    private string[] Downloads() =>
    [
        .. Directory.GetFiles(Downloaded(""), "*", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(Downloaded(""), file).Replace('\\', '/')).Order(StringComparer.Ordinal),
    ];

    private void Offer(int assets = 1, int tables = 1) =>
        Put(Offered(GameUpdateManager.GameVersionTxt), JsonSerializer.SerializeToUtf8Bytes(new VersionData("1.0.9.2", assets, tables)));
}
