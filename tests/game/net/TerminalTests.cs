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
        using RunningProgram ada = LogIn("ada"), bob = LogIn("bob");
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

        RunningProgram LogIn(string name)
        {
            var tools = typeof(Tools.LoginCommand).Assembly.Location;
            string[] arguments = [tools, "login", $"127.0.0.1:{game.Port}", "--chat", $"localhost:{chat.Port}", "--uid", name];
            return new(new ProcessStartInfo("dotnet", arguments) { RedirectStandardInput = true });
        }
    }
}
