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

    [Fact]
    public void A_city_that_cannot_be_loaded_is_told_in_the_servers_words()
    {
        Player.Enter();
        AppServices.Instance.OwnServer = new Troubled("A page is torn out.");

        Player.Command("""send me SCCharacterLoginResult {"resultCode":-4}""");

        Assert.True(Player.Sees("A page is torn out."));
        Assert.Single(Player.TakeErrors());
    }

    private sealed record Troubled(string? Trouble) : IOwnServer
    {
        public string Remedy => "storage_try_again";

        public void TryAgain() { }
    }
}
