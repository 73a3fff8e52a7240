namespace Tessaroon.Game.Tests;

/// <summary>A test of the way up to the lobby's answer, which starts the game itself.</summary>
public abstract class StartTest() : GameTest(enters: false)
{
    protected const string SettingsFile = WebProxy.SettingsFile, Lobby = WebProxy.Lobby;
    protected const string NoAnswer = "reconnect_message_sign_error_desc";

    protected static InitializeState State => GlobalConstants.initializeState;

    protected Host Host => Player.Host;
    protected TestServer Server => Player.Server;
    protected WebProxy Web => Player.Web;

    protected static void Put(string file, byte[] content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, content);
    }

    /// <returns>The uid that the lobby gave.</returns>
    protected string AwaitLobby()
    {
        Player.Until(() => State == InitializeState.LobbyLoginSucceed);
        return PlayerModel.Instance.Uid!;
    }
}
