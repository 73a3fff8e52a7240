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

    /// <summary>Numbers a message and keeps it. Without a session there is nobody to keep it for, and the number is 0.</summary>
    public int Keep(long playerId, int messageId, byte[] body)
    {
        var sequence = database.Write(
            "UPDATE sessions SET sequence = sequence + 1 WHERE player = $1 RETURNING sequence", row => row.GetInt32(0), playerId);
        if (sequence is not [var number])
        {
            return 0;
        }

        database.Write("INSERT INTO sent VALUES ($1, $2, $3, $4)", playerId, number, messageId, body);
        database.Write("DELETE FROM sent WHERE player = $1 AND sequence <= $2", playerId, number - KeptMessages);
        return number;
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
