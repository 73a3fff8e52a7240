namespace Tessaroon.Server;

/// <summary>Runs console lines: its own few about the whole server, and those that features have registered about a player.</summary>
internal sealed class ServerConsole(World world)
{
    private const string Done = "ok";

    public string Run(string line)
    {
        lock (world.Gate)
        {
            try
            {
                var arguments = new Arguments(line);
                return arguments.Rest.Length == 0 ? "" : Run(arguments.Word(), arguments);
            }
            catch (Refusal refusal)
            {
                return $"Refused ({refusal.Message}): {GameRows.Shipped.Get<ConfKey>(refusal.Message)?.English}";
            }
            catch (Exception error)
            {
                return error is FormatException or MessageFormatException or StorageException ? error.Message : error.ToString();
            }
        }
    }

    private string Run(string name, Arguments arguments)
    {
        world.RunDueTimers();
        switch (name)
        {
            case "help":
                return Help();
            case "who":
                return Who();
            case "skip":
                Skip(arguments.Time());
                return Done;
        }

        var command = world.Registry.Commands.GetValueOrDefault(name)
            ?? throw new FormatException($"There is no \"{name}\"; try \"help\".");
        var players = Players(arguments.Rest.Length > 0 ? arguments.Word() : throw new FormatException($"usage: {command.Usage}"));
        world.Transact(change => players.ForEach(id => command.Run(change.Player(id), new Arguments(arguments.Rest))));
        return Done;
    }

    private List<long> Players(string word)
    {
        List<long> ids = word == "*" ? [.. world.InGame.Keys] : [world.Accounts.Find(word)];
        return ids switch
        {
            [] => throw new FormatException("Nobody is online."),
            [0] => throw new FormatException($"There is no player \"{word}\". Take an id from \"who\", or * for everybody online."),
            _ => ids,
        };
    }

    private string Help()
    {
        (string Usage, string Help)[] lines =
        [
            ("who", "lists who is online"),
            ("skip TIME", "moves the clock ahead by 10s, 5m, 3h or 2d"),
            .. world.Registry.Commands.Values.Select(command => (command.Usage, command.Help)).Order(),
        ];
        var column = lines.Max(line => line.Usage.Length) + 2;
        return string.Join('\n', lines.Select(line => line.Usage.PadRight(column) + line.Help)) +
            "\nPLAYER is an id, as \"who\" lists it, an account's uid, or * for everybody online.";
    }

    private string Who()
    {
        var lines = new List<string>();
        world.Transact(change => lines.AddRange(change.InGame.Select(player => $"{player.Id} {player.Get<Profile>().Name}")));
        return lines.Count > 0 ? string.Join('\n', lines) : "nobody";
    }

    private void Skip(TimeSpan time)
    {
        world.Clock.Skip(time);
        world.Transact(_ => world.Clock.Store());
        world.RunDueTimers();
    }
}
