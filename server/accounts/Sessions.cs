namespace Tessaroon.Server;

/// <summary>The session of each player with the messages lately sent in it, so that a reconnect can repeat the missed ones.</summary>
internal sealed class Sessions(Database database)
{
    private const int KeptMessages = 1000;

    // The client takes note only of numbers above this one.
    private const int BeforeFirst = 1;

    public void Open(Session session)
    {
        End(session.PlayerId);
        database.Write(
            "INSERT INTO sessions VALUES ($1, $2, $3, $4, $5)",
            session.PlayerId, Secret.Hash(session.Id), Secret.Hash(session.Token), Secret.Veil(session.Key, session.Token), BeforeFirst);
    }

    public void End(long playerId) => database.Write("DELETE FROM sessions WHERE player = $1", playerId);

    public Session? Find(string? id, string? token) => id is null || token is null ? null : database.Read(
        "SELECT player, key FROM sessions WHERE id = $1 AND token = $2",
        row => new Session(row.GetInt64(0), id, token, Secret.Veil((byte[])row[1], token)),
        Secret.Hash(id), Secret.Hash(token)).SingleOrDefault();

    public bool HasToken(long playerId, string? token) =>
        database.Number("SELECT 1 FROM sessions WHERE player = $1 AND token = $2", playerId, Secret.Hash(token)) == 1;

    /// <summary>Numbers messages and keeps them. Gives the first number, or null if there is no session to keep them for.</summary>
    public int? Keep(long playerId, IReadOnlyList<(int MessageId, byte[] Body)> messages)
    {
        var sequence = database.Write(
            "UPDATE sessions SET sequence = sequence + $2 WHERE player = $1 RETURNING sequence",
            row => row.GetInt32(0), playerId, messages.Count);
        if (sequence is not [var last]) return null;

        var first = last - messages.Count + 1;
        foreach (var (index, (messageId, body)) in messages.Index())
        {
            database.Write("INSERT INTO sent VALUES ($1, $2, $3, $4)", playerId, first + index, messageId, body);
        }

        database.Write("DELETE FROM sent WHERE player = $1 AND sequence <= $2", playerId, last - KeptMessages);
        return first;
    }

    /// <summary>What a client has missed; null when that is no longer known, so that only a new login can make it whole.</summary>
    public List<(int MessageId, int Sequence, byte[] Body)>? SentAfter(long playerId, int received)
    {
        var missed = database.Read(
            "SELECT message, sequence, body FROM sent WHERE player = $1 AND sequence > $2 ORDER BY sequence",
            row => (row.GetInt32(0), row.GetInt32(1), (byte[])row[2]),
            playerId, received);
        var last = database.Number("SELECT sequence FROM sessions WHERE player = $1", playerId);
        return missed.Count == last - Math.Max(received, BeforeFirst) ? missed : null;
    }

    /// <summary>Notes that a request was carried out, by the vector that only its frame has. False when it had been before.</summary>
    public bool MarkDone(long playerId, byte[] vector) =>
        database.Write("INSERT OR IGNORE INTO done VALUES ($1, $2) RETURNING 1", _ => true, playerId, vector).Count == 1;
}
