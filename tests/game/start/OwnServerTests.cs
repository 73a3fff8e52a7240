using System.Text;
using Microsoft.Data.Sqlite;
using Tessaroon.Desktop;

namespace Tessaroon.Game.Tests;

public sealed class OwnServerTests() : GameTest(enters: false)
{
    [Fact]
    public void A_damaged_file_is_named_and_the_retry_starts_the_server_once_it_is_gone()
    {
        var file = Path.Combine(Host.Current.DataFolder, "server.db");
        SafeFile.Write(file, "This was a city once."u8.ToArray());
        using var server = new OwnServer(Host.Current);
        Player.Start();
        Player.AwaitText("The file of your city is damaged");
        Assert.True(Player.Sees(file));
        Assert.Contains("cannot start", Assert.Single(Player.TakeErrors()));

        File.Delete(file);
        Player.ConfirmDialog();

        Player.Until(() => GlobalConstants.initializeState >= InitializeState.UpdateComplete);
        Assert.Null(server.Trouble);
    }

    /// <param name="spoil">Run on the city's file. The second leaves sound JSON that the server cannot read.</param>
    [Theory]
    [InlineData("PRAGMA writable_schema = ON; UPDATE sqlite_master SET rootpage = 9999 WHERE name = 'slices'", "is damaged")]
    [InlineData("""UPDATE slices SET json = replace(json, '"2":', '"r":') WHERE name LIKE '%.Wallet'""", "cannot be read")]
    public void One_tap_leads_from_a_damaged_city_into_its_copy(string spoil, string words)
    {
        using (new OwnServer(Host.Current)) Player.Enter();
        Player.Quit();

        // It is copied at the next start.
        new OwnServer(Host.Current).Dispose();
        var file = $"Data Source={Path.Combine(Host.Current.DataFolder, "server.db")};Pooling=false";
        using (var city = new SqliteConnection(file))
        {
            city.Open();
            using var command = new SqliteCommand(spoil, city);
            command.ExecuteNonQuery();
        }

        // The damaged city gets another key, which its copy does not know.
        LoseKeys();
        using var server = new OwnServer(Host.Current);
        Player.Start();
        Player.AwaitText(words);
        Player.TakeErrors();
        Player.TapText("Play on");

        Player.AwaitCity();
        Assert.False(Player.Received.OfType<SCCharacterLoginResult>().Last().human!.isNewUser);
    }

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("""{"Tokens":["of another city"],"Current":"of another city"}""")]
    public void The_only_city_opens_without_its_key(string? keys)
    {
        long city;
        using (new OwnServer(Host.Current))
        {
            Player.Start();
            city = Player.AwaitCity();
            Player.Quit();
        }

        LoseKeys();
        if (keys is not null) SafeFile.Write(Path.Combine(Host.Current.DataFolder, "platform", "accounts.json"), Encoding.UTF8.GetBytes(keys));
        using var server = new OwnServer(Host.Current);
        Player.Start();

        Assert.Equal(city, Player.AwaitCity());
    }

    [Fact]
    public void A_city_that_cannot_be_loaded_is_told_in_the_servers_words()
    {
        Player.Enter();
        AppServices.Instance.OwnServer = new Troubled("A page is torn out.");

        Player.Command("""send me SCCharacterLoginResult {"resultCode":-4}""");

        Assert.True(Player.Sees("A page is torn out."));
        Assert.Single(Player.TakeErrors());
    }

    [Fact]
    public void A_server_in_trouble_is_told_at_the_first_answer_that_is_missing()
    {
        AppServices.Instance.OwnServer = new Troubled("A page is torn out.");
        Player.Web.Spoil(WebProxy.SettingsFile, _ => new(404, ""));
        Player.Start();

        Player.AwaitText("A page is torn out.");
        Assert.Equal(1, Player.Web.Count(WebProxy.SettingsFile));
    }

    private static void LoseKeys()
    {
        foreach (var folder in (string[])["platform", "platform.copy"])
            Directory.Delete(Path.Combine(Host.Current.DataFolder, folder), recursive: true);
    }

    private sealed record Troubled(string? Trouble) : IOwnServer
    {
        public string Remedy => "storage_try_again";

        public void TryAgain() { }

        public bool HandOver(string key, IEnumerable<string> known) => false;
    }
}
