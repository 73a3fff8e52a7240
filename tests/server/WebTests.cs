using System.Net;
using System.Net.Http.Json;
using System.Text.Json.Nodes;
using System.Xml.Linq;

namespace Tessaroon.Server.Tests;

public sealed class WebTests : ServerTest
{
    [Fact]
    public async Task The_settings_name_the_packaged_version_and_a_notice_that_is_there_once_it_is_written()
    {
        Put("packaged/VersionData.txt", """{"GameVersion":"1.2.3.4","AssetVersion":5,"ExcelDataVersion":6,"FileListVersion":7}""");
        var settings = XElement.Parse(await Web.GetStringAsync($"{Server.Site}/nft/client/setting/setting_android.xml?time=1000"));
        var version = settings.Descendants("v").Single();
        var notice = string.Format(null, (string)settings.Descendants("s").Single().Attribute("noticeUrl")!, "en");

        Assert.Equal(("1.2.3.4", "6"), ((string?)version.Attribute("vesionId"), (string?)version.Attribute("excelDataVersion")));
        Assert.Equal(HttpStatusCode.NotFound, (await Web.GetAsync(notice)).StatusCode);
        Put("notice/notice_en.json", "{}");
        Assert.Equal("{}", await Web.GetStringAsync(notice));
        Assert.Equal("{}", await Web.GetStringAsync(notice.Replace("_en", "_de")));
    }

    [Fact]
    public async Task Each_SDK_account_has_its_own_player_whom_only_its_latest_lobby_token_opens()
    {
        var stale = await CheckIn("device one");
        var other = await CheckIn("device two");
        var latest = await CheckIn("device one");
        Assert.Equal(stale.Uid, latest.Uid);
        Assert.NotEqual(other.Uid, latest.Uid);

        Server.Restart();
        var player = Server.Connect().LogIn(latest.Uid, latest.Token).Human.id;
        Assert.Equal(player, Server.Connect().LogIn("", latest.Token).Human.id);
        Assert.Equal($"Oberhaupt {player + 1}", Server.Connect().LogIn(other.Uid, other.Token, "de").Human.name);
        Assert.All(
            [stale.Token, other.Token, ""], token => Assert.True(Server.Connect().ExchangeKeys().LogInAccount(latest.Uid, token) < 0));
    }

    [Theory]
    [InlineData("Host", "rebound.example", HttpStatusCode.BadRequest)]
    [InlineData("Origin", "https://page.example", HttpStatusCode.BadRequest)]
    [InlineData("Origin", "null", HttpStatusCode.BadRequest)]
    [InlineData("Host", "localhost:8700", HttpStatusCode.OK)]
    public async Task The_lobby_answers_only_under_the_name_of_this_machine(string header, string value, HttpStatusCode status)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, $"{Server.Site}/api?type=login")
        {
            Headers = { { header, value } }, Content = new StringContent("""{"token":"device"}"""),
        };

        Assert.Equal(status, (await Web.SendAsync(request)).StatusCode);
    }

    [Fact]
    public async Task The_lobby_refuses_a_request_without_a_token()
    {
        var answer = await Web.PostAsync($"{Server.Site}/api?type=login", new StringContent("{}"));

        Assert.Equal("""{"ok":1,"respCode":401}""", await answer.Content.ReadAsStringAsync());
    }

    [Theory]
    [InlineData("exceldata", "Key0.bytes", "exceldata/1.0/android/filelist_config.xml", "exceldata/1.0/android/exceldata")]
    [InlineData(
        "gameassets/android/assetbundles", "assets/a b.ab",
        "1.0/android/assetbundles/assets/filelist_inner.xml", "1.0/android/assetbundles")]
    public async Task A_file_is_listed_with_sum_and_size_and_can_be_fetched(string folder, string name, string list, string address)
    {
        Put($"packaged/{folder}/{name}", "abc");
        Put("packaged/gameassets/android/assetbundles/assetbundles", "the manifest, which is never listed");
        Put("packaged/exceldata/Key0.bytes~", "an editor's backup, which is no table");
        var entry = XElement.Parse(await Web.GetStringAsync($"{Server.Site}/cdn/{list}")).Element("l")!.Elements().Single();

        Assert.Equal([name, "900150983CD24FB0D6963F7D28E17F72", "3"], entry.Attributes().Select(attribute => attribute.Value));
        Assert.Equal("abc", await Web.GetStringAsync($"{Server.Site}/cdn/{address}/{name}"));
    }

    [Theory]
    [InlineData("/cdn/exceldata/1/android/exceldata/../../secret.txt")]
    [InlineData("/cdn/exceldata/1/android/exceldata/..%2F..%2Fsecret.txt")]
    [InlineData("/cdn/exceldata/1/android/exceldata/../exceldata-old/secret.txt")]
    [InlineData("/cdn/exceldata/1/android/exceldata/FOLDER/secret.txt")]
    [InlineData("/cdn/exceldata/1/android/exceldata/%00%0A")]
    [InlineData("/notice/..%2Fsecret.txt")]
    public async Task No_address_leads_out_of_its_folder(string path)
    {
        Array.ForEach(["secret.txt", "packaged/exceldata-old/secret.txt", "packaged/exceldata/a", "notice/a"], file => Put(file, "secret"));
        var asWritten = new UriCreationOptions { DangerousDisablePathAndQueryCanonicalization = true };
        var answer = await Web.GetAsync(new Uri(Server.Site + path.Replace("FOLDER", Server.Folder), asWritten));

        Assert.Equal(HttpStatusCode.NotFound, answer.StatusCode);
        Assert.DoesNotContain('\n', Server.TakeLogLine());
    }

    private async Task<(string Uid, string Token)> CheckIn(string token)
    {
        var answer = await Web.PostAsync($"{Server.Site}/api?type=login", new StringContent($$"""{"token":"{{token}}","cpId":"1"}"""));
        var lobby = (await answer.Content.ReadFromJsonAsync<JsonObject>())!;
        Assert.Equal((Server.Local.GamePort, Server.Local.ChatPort), ((int)lobby["serverPort"]!, (int)lobby["chatServerPort"]!));
        return ((string)lobby["uid"]!, (string)lobby["token"]!);
    }

    private void Put(string name, string text)
    {
        var file = new FileInfo(Path.Combine(Server.Folder, name));
        file.Directory!.Create();
        File.WriteAllText(file.FullName, text);
    }
}
