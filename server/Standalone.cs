using System.Globalization;
using System.Net.Sockets;
using System.Runtime.InteropServices;
using System.Text;

namespace Tessaroon.Server;

/// <summary>The server as a program of its own, with its console on standard input.</summary>
internal static class Standalone
{
    private const string Usage =
        "usage: server [--port 8780] [--chat 8781] [--web 8700] [--data FOLDER] [--content FOLDER] [--tutorial on|off] [--copy NAME]";

    public static async Task<int> Run(string[] args)
    {
        Console.OutputEncoding = Encoding.UTF8;
        if (Parse(args) is not { } options)
        {
            Console.Error.WriteLine(Usage);
            return 2;
        }

        TellCopies(new WorldCopies(Database.PathIn(options.DataFolder)));
        try
        {
            using var server = new LocalServer(options);
            await Serve(server);
            return 0;
        }
        catch (SocketException error)
        {
            Console.Error.WriteLine($"The server cannot run: {error.Message}. Choose other ports with --port (game), --chat and --web.");
            return 1;
        }
        catch (StorageException error) when (error.Trouble == StorageTrouble.InUse)
        {
            Console.Error.WriteLine($"The server cannot run: a game or another server has {error.File} open. Close that first.");
            return 1;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"The server cannot run: {error.Message}");
            return 1;
        }
    }

    private static void TellCopies(WorldCopies copies)
    {
        try
        {
            foreach (var copy in copies.All) Console.WriteLine($"There is a copy of the world: --copy {copy.Name} plays on with it.");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"The copies of the world cannot be listed: {error.Message}");
        }
    }

    private static async Task Serve(LocalServer server)
    {
        var stop = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
        Console.WriteLine($"game {server.GamePort}, chat {server.ChatPort}, web {server.WebPort} on {LocalServer.Host}; try \"help\"");

        // The end of the input is no reason to stop: a server in the background has none.
        new Thread(() => ReadCommands(server)) { IsBackground = true }.Start();
        await stop.Task;

        void Stop(PosixSignalContext signal)
        {
            signal.Cancel = true;
            stop.TrySetResult();
        }
    }

    private static void ReadCommands(LocalServer server)
    {
        try
        {
            while (Console.ReadLine() is { } line) ServerOptions.WriteTo(Console.Out, server.Command(line));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Under nohup there is an input, but one that cannot be read. Later the terminal itself may be gone.
        }
    }

    private static ServerOptions? Parse(string[] args)
    {
        var home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create);
        var options = new ServerOptions(Path.Combine(home, "Tessaroon")) { GamePort = 8780, ChatPort = 8781, WebPort = 8700 };
        foreach (var option in args.Chunk(2))
        {
            options = option switch
            {
                ["--port", var text] when IsPort(text, out var port) => options with { GamePort = port },
                ["--chat", var text] when IsPort(text, out var port) => options with { ChatPort = port },
                ["--web", var text] when IsPort(text, out var port) => options with { WebPort = port },
                ["--data", { Length: > 0 } folder] => options with { DataFolder = folder },
                ["--content", { Length: > 0 } folder] => options with { ContentFolder = folder },
                ["--copy", { Length: > 0 } name] => options with { Copy = name },
                ["--tutorial", "on" or "off"] => options with { HasTutorial = option[1] == "on" },
                _ => null,
            };
            if (options is null) break;
        }

        return options;
    }

    private static bool IsPort(string text, out ushort port) => ushort.TryParse(text, CultureInfo.InvariantCulture, out port);
}
