namespace Tessaroon.Server;

/// <summary>One stay of a player, from a login to the next, over any number of connections and server restarts.</summary>
internal sealed class Session(long playerId, string id, string token, byte[] key)
{
    public long PlayerId => playerId;

    public string Id => id;

    public string Token => token;

    public byte[] Key => key;
}
