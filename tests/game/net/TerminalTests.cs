using System.Diagnostics;

namespace Tessaroon.Game.Tests;

public sealed class TerminalTests
{
    [Fact]
    public void Two_terminals_chat_ask_and_outlive_a_restart_of_the_server()
    {
        using var server = new TestServer();
        using var game = new CuttingProxy(() => server.Local.GamePort);
        using var chat = new CuttingProxy(() => server.Local.ChatPort);
        using RunningProgram ada = LogIn("ada", game.Port, chat.Port), bob = LogIn("bob", game.Port, chat.Port);
        Both("SCZChatGainMessage");
        ada.Input.WriteLine("Good morning");
        Both("\"content\":\"Good morning\"");

        server.Restart();
        Both("SCZChatGainMessage");
        bob.Input.WriteLine("CSI {is no request}");
        bob.Input.WriteLine("Still there?");
        Both("\"content\":\"Still there?\"");
        server.Command("give ada gems 5");
        ada.WaitFor(line => line.StartsWith("SCHumanUpdate", StringComparison.Ordinal) && line.Contains("105"));
        ada.Input.WriteLine("CSZChatGainRoomListMessage {}");
        ada.WaitFor(line => line.StartsWith("SCZChatGainRoomListMessage", StringComparison.Ordinal));

        ada.Input.Close();
        bob.Input.Close();
        Assert.Equal((0, 1), (ada.WaitForExit(), bob.WaitForExit()));

        void Both(string text) => Array.ForEach([ada, bob], each => each.WaitFor(line => line.Contains(text)));
    }

    [Fact]
    public void A_terminal_prints_only_messages_and_stays_beyond_the_time_that_a_login_may_take()
    {
        using var server = new TestServer();
        using var ada = LogIn("ada", server.Local.GamePort, server.Local.ChatPort);
        ada.WaitFor(line => line.StartsWith("SCZChatGainMessage", StringComparison.Ordinal));

        server.Command($"late ada {NetConnectManager.SecondsToEnter + 1}");
        server.Command("give ada gems 5");

        ada.WaitFor(line => line.StartsWith("SCHumanUpdate", StringComparison.Ordinal) || !line.StartsWith("SC", StringComparison.Ordinal));
        Assert.All(ada.Output.Split('\n'), line => Assert.StartsWith("SC", line));
    }

    private static RunningProgram LogIn(string name, int gamePort, int chatPort)
    {
        var tools = typeof(Tools.LoginCommand).Assembly.Location;
        string[] arguments = [tools, "login", $"127.0.0.1:{gamePort}", "--chat", $"localhost:{chatPort}", "--uid", name];
        return new(new ProcessStartInfo("dotnet", arguments) { RedirectStandardInput = true });
    }
}
