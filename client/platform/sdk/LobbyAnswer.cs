/*
 * Turns the lobby's JSON into an object that is complete or not there at all: Read gives null
 * unless token, uid and the addresses of game and chat are present and valid. The backup addresses
 * are optional and stay null when they are unusable.
 */
using System.Text.Json.Nodes;
using Address = (string Host, int Port);

namespace Tessaroon.Client;

/// <summary>What the lobby says to an account that it lets in.</summary>
internal sealed class LobbyAnswer
{
    public required string Token { get; init; }
    public required string Uid { get; init; }
    public Address Game { get; init; }
    public Address Chat { get; init; }
    public Address? BackupGame { get; init; }
    public Address? BackupChat { get; init; }

    /// <summary>Null when something is missing that the login needs.</summary>
    public static LobbyAnswer? Read(JsonNode? body)
    {
        if (Json.Text(body, "token") is not { Length: > 0 } token || Json.Text(body, "uid") is not { Length: > 0 } uid) return null;
        if (AddressIn(body, "serverHost", "serverPort") is not { } game) return null;
        if (AddressIn(body, "chatServerHost", "chatServerPort") is not { } chat) return null;
        var backupGame = First("backupHosts");
        var backupChat = First("chatBackupHosts");
        return new() { Token = token, Uid = uid, Game = game, Chat = chat, BackupGame = backupGame, BackupChat = backupChat };

        // The body cannot be null here, since a token was read from it. Only the first entry of a
        // list is tried.
        Address? First(string list) => AddressIn((body![list] as JsonArray)?.FirstOrDefault(), "outHost", "port");
    }

    /// <summary>
    /// A port may come as 8080 or "8080", because Json.Number reads both; 0 and 70000 are out of
    /// range and give null.
    /// </summary>
    private static Address? AddressIn(JsonNode? record, string hostField, string portField) =>
        (Json.Text(record, hostField), Json.Number(record, portField)) is ({ Length: > 0 } host, > 0 and <= ushort.MaxValue and long port)
            ? (host, (int)port)
            : null;
}
