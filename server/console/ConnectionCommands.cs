namespace Tessaroon.Server;

/// <summary>Commands for trying how a client bears an odd server.</summary>
internal sealed class ConnectionCommands : IFeature
{
    public void Register(Registry on)
    {
        on.Command("send", "NAME [JSON]", "sends a message, as in: send * SCInformMsg {\"channel\":2,\"content\":\"hi\"}", Send);
        on.Command("as", "NAME [JSON]", "makes a request in the player's name, as in: as *40 CSSetJoinWar {\"joinWar\":false}", Act);
        on.Command(
            "kick", "CODE", "ends the session with a code from -11 to -15",
            (player, words) => player.Kick((LoginVerdict)words.Number<int>()));
        on.Command("drop", "[chat]", "cuts the game connection, or that of the chat", Drop);
        on.Command("late", "TIME [chat]", "holds back whatever this connection sends; 0 ends that", Late);
    }

    private static void Send(Player player, Arguments words)
    {
        var message = ReadMessage(words);
        if (message._msgid() == 0) throw new FormatException("That is a record, and only messages travel.");

        Action<msg_base> push = message.GetType().Name.StartsWith("SCZChat", StringComparison.Ordinal) ? player.PushChat : player.Push;
        push(message);
    }

    /// <summary>A refusal is shown on the console.</summary>
    private static void Act(Player player, Arguments words)
    {
        var request = ReadMessage(words);
        var registry = player.Change.World.Registry;
        var type = request.GetType();
        var handler = registry.GameRequests.GetValueOrDefault(type) ?? registry.ChatRequests.GetValueOrDefault(type)
            ?? throw new FormatException($"Nothing answers {type.Name}.");
        handler.Answer(player, request);
    }

    private static msg_base ReadMessage(Arguments words) => MessageJson.Read(words.Word(), words.Rest is "" ? "{}" : words.Rest);

    private static void Drop(Player player, Arguments words)
    {
        var connection = ConnectionOf(player, words);
        player.Change.Then(() => connection.Drop());
    }

    private static void Late(Player player, Arguments words)
    {
        var delay = words.Time();
        ConnectionOf(player, words).Outlet.Delay = delay <= TimeSpan.FromHours(1) ? delay : throw new FormatException("An hour at most.");
    }

    private static Connection ConnectionOf(Player player, Arguments words)
    {
        var present = words.Rest switch
        {
            "" => player.Change.World.InGame,
            "chat" => player.Change.World.InChat,
            var other => throw new FormatException($"Say \"chat\" or nothing, not \"{other}\"."),
        };
        return present.GetValueOrDefault(player.Id) ?? throw new FormatException($"Player {player.Id} has no such connection.");
    }
}
