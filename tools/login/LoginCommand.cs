using System.Text;
using Tessaroon.Client;

namespace Tessaroon.Tools;

/// <summary>Plays from a terminal, through the client's own connections.</summary>
public sealed class LoginCommand : ICommand
{
    public string Name => "login";

    public string Usage => """
        login HOST:PORT --chat HOST:PORT --uid NAME
            logs in with a developer account and prints each message that comes; it outlives a restart of the server
            a line "NAME JSON" on standard input is sent as that request, any other line as chat; the end of the input ends it
        """;

    public int Run(string[] arguments)
    {
        var (game, chat, uid) = arguments switch
        {
            [var first, "--chat", var second, "--uid", var name] => (HostAndPort.Parse(first), HostAndPort.Parse(second), name),
            [var first, "--uid", var name, "--chat", var second] => (HostAndPort.Parse(first), HostAndPort.Parse(second), name),
            _ => (null, null, ""),
        };
        if (game is null || chat is null || uid == "") return 2;

        Console.OutputEncoding = new UTF8Encoding(encoderShouldEmitUTF8Identifier: false);
        using var terminal = new Terminal(game, chat, uid);
        return terminal.Play(new StreamReader(Console.OpenStandardInput(), Encoding.UTF8)) ? 0 : 1;
    }
}
